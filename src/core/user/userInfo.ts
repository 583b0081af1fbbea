import { namesOf, type RecordOf } from '@/core/state/fields';
import { metricFields } from './fields/metrics';
import { organizationFields } from './fields/organization';
import { phoneFields } from './fields/phone';
import { popupFields } from './fields/popups';
import { profileFields } from './fields/profile';
import { runFields } from './fields/run';
import { switchFields } from './fields/switches';
import { watchFields } from './fields/watches';

/** The fields that a record from the server may write, with their initial values. */
export const serverFields = { ...profileFields, ...organizationFields, ...switchFields, ...watchFields };

/** The fields that are stored but never taken from the server. */
export const deviceFields = { ...phoneFields, ...popupFields, ...metricFields };

/** Every field of the user-info store. To add one, add a line to its topic in `fields/`. */
export const userInfoFields = { ...serverFields, ...deviceFields, ...runFields };

export type UserInfoFields = typeof userInfoFields;

/** A user as the server sends it: with a login, a sign-up or the home data. */
export interface UserInfo extends RecordOf<typeof serverFields> {}

/** The record under `USER_INFO`. */
export type StoredUserInfo = Partial<typeof serverFields & typeof deviceFields>;

export const storedFieldNames = namesOf({ ...serverFields, ...deviceFields });
