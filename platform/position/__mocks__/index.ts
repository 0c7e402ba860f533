/*
 * Jest mock with location services on and the same position at each reading.
 */
import type { PositionReader } from '../types';

export const position: jest.Mocked<PositionReader> = {
  switchOn: jest.fn(async () => true),
  getCurrent: jest.fn(async () => ({ longitude: 78.4867, latitude: 17.385 })),
};
