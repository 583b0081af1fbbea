/*
 * Lists how the sweep reaches the account, device-connection and help screens: in which editions,
 * and with which parameters where a screen needs them. The rows are plain data that all.ts merges
 * into the full table.
 */
import type { Visits } from './types';

/**
 * Using satisfies instead of a type annotation keeps the exact keys, which lets the merged table
 * prove that no route is missing. The callbacks given to SET_PERSONAL_DETAILS do nothing and
 * report no error code.
 */
export const accountVisits = {
  CHANGE_SEGMENT: { editions: ['PENDRIX'] },
  CHOOSE_COMPANY: { editions: ['PENDRIX'] },
  TRAINER_DETAILS: { editions: ['SORVIK_LIFE'] },
  CHANGE_EMAIL: { editions: ['SORVIK_LIFE', 'MEROVA'] },
  EDIT_PERSONAL_DETAILS_AVATAR: { editions: ['CORVENA_ORG'] },
  INTERESTS: { editions: ['SORVIK_LIFE'] },
  PERSONAL_DETAILS: { editions: ['SORVIK_LIFE', 'MEROVA'] },
  PERSONAL_DETAILS_CORVENA_ORG: { editions: ['CORVENA_ORG'] },
  PRIVACY: { editions: ['SORVIK_LIFE', 'MEROVA', 'CORVENA_ORG'] },
  SET_PERSONAL_DETAILS: {
    editions: ['SORVIK_LIFE', 'MEROVA'],
    params: { label: 'Height', value: 168, getErrorCode: () => undefined, onChange() {} },
  },
  TERMS: { editions: ['SORVIK_LIFE'] },

  AMAZFIT_LOGIN: { editions: ['MEROVA'] },
  AMAZFIT_LOGIN_CORVENAORG: { editions: ['CORVENA_ORG'] },
  APPLE_WATCH_CONNECT: { editions: ['HALVREN'] },
  FITBIT_SCREEN: { editions: ['HALVREN'] },
  GARMIN_LOGIN: { editions: ['HALVREN'] },
  POLAR_SCREEN: { editions: ['MEROVA'] },
  SCALE_XIAOMI: { editions: ['MEROVA'] },
  SMART_WATCH: { editions: ['HALVREN', 'MEROVA'] },
  SYNC_SMART_SCALE: { editions: ['MEROVA'] },
  SYNC_WATCH: { editions: ['MEROVA'] },
  XIAOMI_AMAZFIT_LOGIN: { editions: ['HALVREN'] },
  XIAOMI_LOGIN: { editions: ['MEROVA'] },

  HELP: { editions: ['PENDRIX', 'MEROVA', 'CORVENA_ORG'] },
  HELP_MEROVA_DREMWELL: { editions: ['MEROVA'] },
} satisfies Partial<Visits>;
