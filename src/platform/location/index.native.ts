import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { UNSEEN_QUESTION_MS } from '../systemQuestion';
import { type LocationPermission, type LocationService, PositionError, type PositionOptions } from './types';

function toPermission({ granted, status, canAskAgain }: Location.LocationPermissionResponse): LocationPermission {
  if (granted) return 'granted';
  if (status === Location.PermissionStatus.UNDETERMINED) return 'undetermined';
  return canAskAgain ? 'denied' : 'blocked';
}

// Closing Android's "turn on location" dialog resumes the app, and a resume reads the position: asked every time, a
// user who says no would never be rid of it.
let hasOfferedToSwitchOn = false;

async function shouldOfferToSwitchOn(): Promise<boolean> {
  if (Platform.OS !== 'android' || (await Location.getProviderStatusAsync()).networkAvailable) return false;
  const isFirstOffer = !hasOfferedToSwitchOn;
  hasOfferedToSwitchOn = true;
  return isFirstOffer;
}

async function readPosition({ enableHighAccuracy, maximumAge, showLocationDialog = true }: PositionOptions) {
  try {
    const cached = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
    if (cached) return cached;
    return await Location.getCurrentPositionAsync({
      // An iPhone indoors waits ten seconds for more than it can tell there.
      accuracy: enableHighAccuracy && Platform.OS === 'android' ? Location.Accuracy.High : Location.Accuracy.Balanced,
      mayShowUserSettingsDialog: showLocationDialog && (await shouldOfferToSwitchOn()),
    });
  } catch {
    const isSwitchedOff = Platform.OS === 'android' && !(await Location.hasServicesEnabledAsync());
    throw new PositionError(isSwitchedOff ? 'settingsNotSatisfied' : 'unavailable');
  }
}

export const locationService: LocationService = {
  getPermission: async () => toPermission(await Location.getForegroundPermissionsAsync()),
  async requestPermission() {
    const known = await Location.getForegroundPermissionsAsync();
    // Android leaves the app for every request, and the return loads much anew. A rough position may yet become precise.
    if (known.granted && known.android?.accuracy !== 'coarse') return 'granted';
    const before = toPermission(known);
    const askedAt = Date.now();
    const permission = toPermission(await Location.requestForegroundPermissionsAsync());
    // Android's back key closes a question that was never refused. It then counts as refused for good, and yet is asked again.
    const isClosed = before === 'undetermined' || (before === 'blocked' && Date.now() - askedAt > UNSEEN_QUESTION_MS);
    return isClosed && permission === 'blocked' ? 'denied' : permission;
  },
  async getCurrentPosition(options) {
    if ((await locationService.getPermission()) !== 'granted') throw new PositionError('denied');
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new PositionError('timeout')), options.timeout);
      readPosition(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });
  },
};
