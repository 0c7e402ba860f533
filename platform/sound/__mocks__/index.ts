/*
 * Under Jest, `play` makes no sound and only records its calls.
 */
import type { Sound } from '../types';

export const sound: Sound = { play: jest.fn() };
