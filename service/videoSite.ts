/*
 * Imitates a video site with two routes: a page that plays a still picture as if it were a
 * twenty-second film, and the stills themselves. The page takes JSON commands from the window that
 * embeds it and posts each change of state back, going through state 3 for 120 milliseconds before
 * state 1. Its picture address is relative, so it leads to the second route, and both routes must
 * keep sharing one parent path.
 */
import path from 'node:path';

import type { ServiceApp } from './frame';
import { filmPictures } from './state/news';
import { shortFilmPictures } from './state/shortVideos';
import { readBelow } from './static';

const media = path.join(__dirname, 'media');

/** Plays a moving still, and understands what the real player's page is told. */
const playerPage = (id: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<title>Video ${id}</title>
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; background: #1f3d2c }
  img { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: contain; animation: drift 6s ease-in-out infinite alternate paused }
  .playing img { animation-play-state: running }
  i { position: absolute; left: 0; bottom: 0; width: 0; height: 3px; background: #fff }
  @keyframes drift { from { transform: scale(.8) } to { transform: scale(1.1) translateY(-4%) } }
</style>
</head>
<body><img alt="" src="../vi/${id}/hqdefault.jpg"><i></i>
<script>
  const length = 20;
  let state = -1;
  let at = 0;
  const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), '*');
  const change = (next) => {
    if (next === state) return;
    state = next;
    document.body.className = state === 1 ? 'playing' : '';
    tell('onStateChange', state);
  };
  const commands = {
    playVideo: () => { if (state !== 1) { change(3); setTimeout(() => state === 3 && change(1), 120); } },
    pauseVideo: () => { if (state === 1 || state === 3) change(2); },
    seekTo: (seconds) => { at = seconds; if (state === 0) change(1); },
  };
  addEventListener('message', ({ data }) => {
    const { event, func, args = [] } = JSON.parse(data);
    if (event === 'listening') tell('onReady');
    else commands[func]?.(...args);
  });
  setInterval(() => {
    if (state !== 1) return;
    at += .1;
    document.querySelector('i').style.width = (at / length * 100) + '%';
    if (at >= length) change(0);
  }, 100);
</script>
</body>
</html>`;

/** Stands in for the video site, which sample videos aren't on and which needs the network. */
export function serveVideoSite(app: ServiceApp) {
  // Only letters, digits, underscores and hyphens are kept, because the id is written straight
  // into the page's title and picture address.
  app.get('/video-site/embed/:id', (context) =>
    context.html(playerPage(context.req.param('id').replace(/[^\w-]/g, ''))),
  );
  // The size is not read, so every size gets the same PNG, even when the address ends in .jpg.
  app.get('/video-site/vi/:id/:size', async (context) => {
    const id = context.req.param('id');
    // Short films are looked up before news films, and an id in neither map gets the harvesting
    // picture. The names carry no extension.
    const picture = shortFilmPictures.get(id) ?? filmPictures.get(id) ?? 'news/harvesting';
    const file = await readBelow(media, `${picture}.png`);
    if (!file) return context.notFound();
    return context.body(new Uint8Array(file.content), 200, { 'content-type': file.type });
  });
}
