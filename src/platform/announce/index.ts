/*
 * Records each text as an 'announcement' among the simulator's activities.
 */
import { recordActivity } from '../simulator/state';
import type { Announce } from './types';

export const announce: Announce = (text) => recordActivity('announcement', text);
