/*
 * Answers calls made around startup: the locale, the segment behind an organisation code, the
 * resume and the logout. They read the request and the world and change nothing.
 */
import { defineFeature, succeed } from '../../api/feature';
import { localeOf, toLanguage } from '../../localized';
import { organizationsOf } from '../../people/segments';
import { segmentOf } from '../../people/userInfo';
import { TIME_ZONE } from '../../world';

export const startup = defineFeature({
  open: {
    getAppStartData({ deviceInfo, simInfo }) {
      // Phones in Israel get Hebrew whatever their own language.
      const language = simInfo?.code.toLowerCase() === 'il' ? 'he' : toLanguage(deviceInfo?.locales[0]?.languageCode);
      return { featureFlags: [], localeInfo: { ...localeOf(language ?? 'he'), timeZone: TIME_ZONE } };
    },
    getSegmentByOrganizationCode({ organizationCode }, { world, language }) {
      // Only the sent code is trimmed, and the comparison respects case.
      const organization = organizationsOf(world).find((other) => other.organizationCode === organizationCode.trim());
      // The loose comparison covers an unknown code as well as an organisation without a segment
      // id, while an id of 0 still passes. The answer is then an empty object, not an error.
      if (organization?.segmentId == null) return {};
      const segment = { ...segmentOf(organization, language), segment_id: organization.segmentId };
      return { segment, isEmployeeNumber: true };
    },
  },

  signedIn: {
    getDataOnAppResume: () => ({}),
    'screens/settings/userLoggedOut': () => succeed(),
  },
});
