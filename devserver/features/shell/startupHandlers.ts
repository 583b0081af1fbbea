/*
 * Answers the app's start, its resume and its logout, giving the locale to use and whether the
 * member is in the middle of a race.
 */
import { defineFeature } from '../../api/feature';
import { localeOf, toLanguage } from '../../localized';
import { logOut } from '../../people/members';
import { TIME_ZONE } from '../../world';
import { entryOf, isRunning } from '../races/race';

export const startup = defineFeature({
  open: {
    getAppStartData({ deviceInfo, simInfo }, { member }) {
      // Phones in Israel get Hebrew whatever their own language.
      const language = simInfo?.code.toLowerCase() === 'il' ? 'he' : toLanguage(deviceInfo?.locales[0]?.languageCode);
      // The start call is open, so there may be no member, and `inRaceProgress` is then undefined
      // instead of false. A locale that yields no language falls back to Hebrew.
      return {
        featureFlags: [],
        inRaceProgress: member && isRunning(entryOf(member)),
        localeInfo: { ...localeOf(language ?? 'he'), timeZone: TIME_ZONE },
      };
    },
  },

  signedIn: {
    getDataOnAppResume: () => ({}),
    'screens/settings/userLoggedOut'(_params, { member }) {
      logOut(member);
      return null;
    },
  },
});
