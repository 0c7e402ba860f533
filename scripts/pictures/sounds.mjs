/** The clap: two short bursts of noise, the second a little softer, as a mono WAV of 16 bits. */
import { Buffer } from 'node:buffer';

/**
 * Makes the sound in memory: noise from a fixed seed, the same on each run, passes through a
 * resonator in four overlapping bursts, which are added up, scaled to their peak and written after
 * a 44-byte header.
 */
const rate = 22050;

export function clap() {
  const length = Math.round(rate * 0.3);
  const samples = new Float32Array(length);
  let seed = 7;
  const noise = () => ((seed = (seed * 16807) % 2147483647) / 2147483647) * 2 - 1;
  for (const [start, loudness] of [
    [0, 0.55],
    [0.011, 0.8],
    [0.13, 0.4],
    [0.141, 0.6],
  ]) {
    // A resonance near 1100 Hz gives the hollow of two palms.
    const turn = 2 * Math.cos((2 * Math.PI * 1100) / rate) * 0.9;
    let last = 0;
    let before = 0;
    for (let i = 0, at = Math.round(start * rate); at < length; i++, at++) {
      // The 0.81 is the square of the 0.9 in turn; together they make the resonance die away, so
      // change both.
      const value = noise() * Math.exp((-i / rate) * 55) + turn * last - 0.81 * before;
      before = last;
      last = value;
      samples[at] += value * loudness * Math.min(1, i / 12);
    }
  }
  const peak = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const file = Buffer.alloc(44 + length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length * 2, 40);
  samples.forEach((value, i) => {
    const fade = Math.min(1, (length - 1 - i) / 400);
    // Dividing by the peak keeps values within 26000, below the 16-bit limit of 32767, and the
    // fade ends on 0.
    file.writeInt16LE(Math.round((value / peak) * fade * 26000), 44 + i * 2);
  });
  return file;
}
