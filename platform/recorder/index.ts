import type { RecordedCall, Recorder } from './types';

export type * from './types';

const LIMIT = 500;
let recorded: RecordedCall[] = [];

/** Keeps what the app told the outside services whose kits aren't part of this build. */
export const recorder: Recorder = {
  record(service, call, ...args) {
    recorded.push({ service, call, args, at: Date.now() });
    if (recorded.length > LIMIT) {
      recorded.shift();
    }
  },
  calls: (service, call) =>
    recorded.filter(
      (entry) => (!service || entry.service === service) && (!call || entry.call === call),
    ),
  clear() {
    recorded = [];
  },
};
