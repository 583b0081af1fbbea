import { setup } from '../simulator/setup';
import type { Settings } from './types';

export const settings: Settings = setup.settings;
