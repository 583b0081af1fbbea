import { recordActivity } from '../simulator/state';
import type { LockOrientation } from './types';

/** The simulated phone cannot turn: it notes the request. */
export const lockOrientation: LockOrientation = (orientation) => recordActivity('orientation', orientation);
