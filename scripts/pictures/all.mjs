import { icons, tiles } from './icons.mjs';
import { media } from './media.mjs';
import { appIcons, scenes } from './scenes.mjs';
import { weather } from './weather.mjs';

/** Every picture by its file name without ending, as the app names it. */
export const app = {
  ...icons,
  ...tiles,
  ...scenes,
  ...appIcons,
  ...Object.fromEntries(
    Object.entries(weather).map(([code, icon]) => [`weathericons/${code}`, icon]),
  ),
};
export { media };
export const everything = { ...app, ...media };
