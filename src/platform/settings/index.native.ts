import Constants from 'expo-constants';
import type { Settings } from './types';

/** Checked and written into the build by `app.config.ts`. */
export const settings: Settings = Constants.expoConfig?.extra?.settings;
