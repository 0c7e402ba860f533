/**
 * Gives the local service's port: SERVICE_PORT if set, otherwise 8787.
 */
export const servicePort = Number(process.env.SERVICE_PORT || 8787);
