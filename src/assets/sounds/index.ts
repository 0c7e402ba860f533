// Written by scripts/pictures/build.mjs.
export const sounds = {
  // Unlike the picture names, this key keeps its file extension.
  get 'clap.wav'(): number {
    return require('./clap.wav');
  },
};

export type SoundName = keyof typeof sounds;
