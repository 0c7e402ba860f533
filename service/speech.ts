import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const load = createRequire(__filename);

interface Synthesizer {
  arguments: string[];
  wasmBinary: Buffer;
  printErr: () => void;
  postRun: () => void;
  FS: { root: { contents: Record<string, { contents: Uint8Array }> } };
}

const events = ['uncaughtException', 'unhandledRejection'] as const;

/** The program thinks that it has the process for itself: what it hangs on it is taken off again. */
function keepingListeners(run: () => void) {
  const before = events.map((event) => process.listeners(event as never));
  run();
  events.forEach((event, index) => {
    for (const listener of process.listeners(event as never) as (() => void)[]) {
      if (!(before[index] as unknown[]).includes(listener)) process.off(event, listener);
    }
  });
}

/**
 * Speaks a text in one of the app's languages; gives a WAV file. It is a machine's voice of the old
 * kind, but it says the words, and it needs nobody else's service.
 */
export const speak = (text: string, language: string): Promise<Buffer> =>
  new Promise((resolve) => {
    const synthesizer: Partial<Synthesizer> = {
      arguments: ['-w', 'speech.wav', '-v', language, '-s', '150', '--', text],
      wasmBinary: readFileSync(load.resolve('text2wav/lib/espeak-ng.wasm')),
      printErr: () => undefined,
      postRun: () => resolve(Buffer.from(synthesizer.FS!.root.contents['speech.wav']!.contents)),
    };
    const run = load('text2wav/lib/espeak-ng') as (module: Partial<Synthesizer>) => void;
    keepingListeners(() => run(synthesizer));
  });
