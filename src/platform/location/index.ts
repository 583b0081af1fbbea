import { isPermitted, requestPermission } from '../simulator/permissions';
import { readPhone } from '../simulator/state';
import { type LocationService, PositionError } from './types';

export const locationService: LocationService = {
  async getPermission() {
    const { location } = readPhone().permissions;
    if (location === 'ask') return 'undetermined';
    if (location === 'refused') return 'denied';
    return isPermitted('location') ? 'granted' : 'blocked';
  },
  async requestPermission() {
    const isFirst = readPhone().permissions.location === 'ask';
    if (await requestPermission('location')) return 'granted';
    return isFirst || readPhone().permissions.location === 'closed' ? 'denied' : locationService.getPermission();
  },
  async getCurrentPosition({ timeout }) {
    const { os, permissions, isLocationOn, position } = readPhone();
    if (!isPermitted('location')) throw new PositionError('denied');
    if (!isLocationOn) throw new PositionError(os === 'android' ? 'settingsNotSatisfied' : 'unavailable');
    if (permissions.location === 'unresponsive') {
      await new Promise((resolve) => setTimeout(resolve, timeout));
      throw new PositionError('timeout');
    }
    return { coords: { ...position, accuracy: 12 } };
  },
};
