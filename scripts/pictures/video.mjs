// Makes the help guide's sample film from the slides. Needs ffmpeg.
import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * Gives ffmpeg each slide as a looped still of three seconds, centres it on a page of 640 by 480
 * with a short fade-in, and joins the pages in list order, so six slides make 18 seconds.
 */
const media = path.join(path.dirname(fileURLToPath(import.meta.url)), '../../service/media');
const slides = [
  'takePhoto',
  'getDiagnosis',
  'treatCrop',
  'marketPrices',
  'buyInputs',
  'askCommunity',
];
const seconds = 3;

const inputs = slides.flatMap((name) => [
  ...['-loop', '1', '-t', String(seconds), '-i'],
  path.join(media, 'sliders', `${name}.png`),
]);
/**
 * The bare index names the input at that position, so inputs must keep the order of slides.
 */
const frames = slides.map((_, index) =>
  [
    `color=0xf4f8f0:s=640x480:d=${seconds}:r=12[page${index}]`,
    `[${index}]scale=440:440[slide${index}]`,
    `[page${index}][slide${index}]overlay=(W-w)/2:(H-h)/2:shortest=1,setsar=1,fade=in:0:4[v${index}]`,
  ].join(';'),
);
const joined = `${slides.map((_, index) => `[v${index}]`).join('')}concat=n=${slides.length}[v]`;

const { status } = spawnSync(
  'ffmpeg',
  [
    ...['-y', '-loglevel', 'error', ...inputs],
    ...['-filter_complex', [...frames, joined].join(';'), '-map', '[v]', '-r', '12'],
    ...['-c:v', 'libx264', '-pix_fmt', 'yuv420p', '-crf', '30', '-movflags', '+faststart'],
    path.join(media, 'videos/QuorviaAgricultureApp.mp4'),
  ],
  { stdio: 'inherit' },
);
// The status is null when ffmpeg could not be started or was ended by a signal; that counts as
// failure.
process.exit(status ?? 1);
