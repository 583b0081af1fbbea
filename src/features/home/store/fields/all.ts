import type { RecordOf } from '@/core/state/fields';
import { deviceFields } from './device';
import { homeDataFields } from './homeData';
import { liveFields } from './live';
import { popupFlags } from './popups';
import { runFields } from './run';

/** Every field of the home store. To add one, add a line to its topic in this folder. */
export const homeFields = { ...homeDataFields, ...liveFields, ...deviceFields, ...runFields, ...popupFlags };

export type HomeFields = typeof homeFields;

/** The home as the server sends it. */
export interface HomeRecord extends RecordOf<typeof homeDataFields & typeof liveFields> {}
