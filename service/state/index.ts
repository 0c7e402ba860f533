import { createIdentityState } from './identity';
import { createMandiState } from './mandi';
import { createSettings } from './settings';

/** Everything that changes while the service runs; a new one begins at every start. */
export const createState = () => ({
  settings: createSettings(),
  identity: createIdentityState(),
  mandi: createMandiState(),
});

export type ServiceState = ReturnType<typeof createState>;
