/*
 * Imitates the foreground service with one flag, and records its starts, stops and new texts as
 * activities of the simulator.
 */
import { recordActivity } from '../simulator/state';
import type { BackgroundStepsApi } from './types';

let isRunning = false;

export const BackgroundSteps: BackgroundStepsApi = {
  async startService() {
    // A second start in a row leaves no second entry.
    if (!isRunning) recordActivity('service', 'started');
    isRunning = true;
  },
  async stopService() {
    if (isRunning) recordActivity('service', 'stopped');
    isRunning = false;
  },
  async updateNotification(text) {
    if (isRunning) recordActivity('service', text);
  },
};
