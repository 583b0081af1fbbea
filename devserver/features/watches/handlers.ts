/*
 * Answers the app's requests about connected watches and mounts the makers' authorization pages.
 * The handlers work on `member.info`, so a flag that one request sets is what the next one reads.
 * Tagging a watch only stores a time there; the records of a sync are written, and cleared, by
 * taggedWatches.
 */
import { ALREADY_CONNECTED, NOT_LINKED } from '@/features/watches/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { FITBIT_CLIENT_ID, garminPageOf, serveAuthorizationPages, serveFitbitCallback } from './authorizationPages';
import { forgetWatch } from './taggedWatches';

export const watches = defineFeature({
  signedIn: {
    'garmin/getGraminAuthUrl': (_params, { world, member }) => ({
      url: member.info.isGarmin ? ALREADY_CONNECTED : garminPageOf(world, member),
    }),

    'screens/garmin/disconnectGarmin'(_params, { member }) {
      if (!member.info.isGarmin) return refuse(NOT_LINKED);
      member.info.isGarmin = false;
      return succeed();
    },

    'fitbit/getlastSyncWithFitbit': (_params, { member }) => ({
      lastSyncWithFitbit: member.info.lastSyncWithFitBit,
      clientId: FITBIT_CLIENT_ID,
    }),

    'fitbit/disconnect'(_params, { member }) {
      Object.assign(member.info, { isFitbit: false, lastSyncWithFitBit: null });
      return null;
    },

    'screens/smartWatch/setIsSmartWatch'({ watchTag }, { world, member }) {
      // Keeps the other tags and stores milliseconds, which `syncTaggedWatches` subtracts from the
      // clock: tagging the same watch again restarts its minute.
      member.info.isSmartWatch = { ...member.info.isSmartWatch, [watchTag]: world.now().toMillis() };
      return null;
    },

    // The mere presence of an `isPolar` key picks Polar, even when it is false; an account without
    // one counts as Xiaomi.
    changeExternalWatchAppUserToRegularUser(account, { member }) {
      forgetWatch(member, 'isPolar' in account ? 'Polar' : 'Xiaomi');
      return null;
    },
  },

  vendors: serveAuthorizationPages,
  callbacks: serveFitbitCallback,
  settings: ({ origin }) => ({ FITBIT_AUTHORIZE_URL: `${origin}/vendors/fitbit/oauth2/authorize` }),
});
