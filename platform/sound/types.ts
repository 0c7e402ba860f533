/** What `require('clap.wav')` gives, or an address. */
export type SoundSource = number | string;

export interface Sound {
  /** Plays a short sound once. Calls overlap; a sound that can't be loaded stays silent. */
  play(source: SoundSource): void;
}
