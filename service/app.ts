import { answerUnbuilt, createService } from './frame';
import { serveMedia } from './mediaStore';
import { routes } from './routes';
import { serveSatellite } from './satellite';
import { serveFonts, serveWebApp } from './static';
import { serveVideoSite } from './videoSite';

/** The whole local service; with a folder, the web app built there is served beside it. */
export function createApp({ webAppFolder }: { webAppFolder?: string } = {}) {
  const app = createService(routes);
  serveMedia(app);
  serveFonts(app);
  serveSatellite(app);
  serveVideoSite(app);
  answerUnbuilt(app);
  if (webAppFolder) serveWebApp(app, webAppFolder);
  return app;
}
