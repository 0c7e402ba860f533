/*
 * Jest mock in which each permission is already granted unless a test overrides it.
 */
import type { Permissions } from '../types';

export const permissions: jest.Mocked<Permissions> = {
  check: jest.fn(async (_name) => true),
  request: jest.fn(async (_name) => 'granted' as const),
};
