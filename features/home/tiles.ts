import { appStrings, type StringKey } from '@/core/strings';
import { images } from '@/src/assets/images';

/** A way into one of the app's main features. */
export interface FeatureTile {
  id: number;
  imagePath: number;
  title: string;
  onPressKey: string;
  showBlink: boolean;
  showNewCard: boolean;
}

type Picture = Extract<keyof typeof images, string>;

const tile = (
  id: number,
  onPressKey: string,
  title: StringKey,
  picture: Picture,
  showNewCard = false,
): FeatureTile => ({
  id,
  imagePath: images[picture],
  title: appStrings[title],
  onPressKey,
  showBlink: false,
  showNewCard,
});

/** Two rows of four. Market prices have a tile only while there are no short videos. */
export function getFeatureTiles(hasShortVideos: boolean): FeatureTile[] {
  const base = [
    tile(1, 'quorviaLoans', 'quorvialoans', 'quorviaLoansIcon'),
    tile(2, 'ravkoPranel', 'ravkopranel', 'ravkoPranelTile'),
    tile(3, 'ravkoBazaar', 'ravkobazaar', 'ravkoBazaarTile'),
    tile(4, 'ravkoTivoran', 'ravkotivoran', 'ravkoTivoranTile'),
    tile(5, 'cropDoctor', 'cropdoctor', 'cropDoctorTile'),
    tile(6, 'cropCare', 'cropguide', 'cropCareTile'),
    tile(7, 'pestCare', 'pestguide', 'pestCareTile'),
  ];
  return hasShortVideos
    ? [tile(0, 'ravkoBytes', 'ravkobytes', 'reels', true), ...base]
    : [...base, tile(8, 'mandis', 'mandiprices', 'mandiPriceTile')];
}
