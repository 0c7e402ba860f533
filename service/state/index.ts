import { createIdentityState } from './identity';
import { createSettings } from './settings';

/** Everything that changes while the service runs; a new one begins at every start. */
export const createState = () => ({
  settings: createSettings(),
  identity: createIdentityState(),
});

export type ServiceState = ReturnType<typeof createState>;
