/*
 * Handles logging in, the version check and the account settings. Logging in looks a member up
 * among those of the world, and the settings write straight to the member of the call, so later
 * reads of that member see the change.
 */
import { defineFeature, HttpFailure, succeed } from '../../api/feature';
import { demoMember, membersOf } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';

const LATEST_MAJOR_VERSION = 2;

export const accounts = defineFeature({
  open: {
    login({ email, password }, { world, edition }) {
      // The edition is part of the match, so the same address in another edition is a different
      // account. The address must match exactly, including case.
      const member = membersOf(world).find((other) => other.edition === edition && other.email === email);
      if (!member || member.password !== password) throw new HttpFailure(401, 'Wrong e-mail or password.');
      return userInfoOf(world, member);
    },
    // `parseInt` reads only the leading number: '1.9.3' gives 1 and reports a newer version, '2.0'
    // doesn't. Text without a leading number gives NaN, which compares as false.
    checkIfHigherVersionExists: ({ currentVersionName }) => ({
      isExists: Number.parseInt(currentVersionName, 10) < LATEST_MAJOR_VERSION,
    }),
    'screens/login/getGlobalSupportContact': () =>
      succeed({ supportGlobalEmailHeb: 'support-he@example.com', supportGlobalEmailEng: 'support@example.com' }),
  },

  signedIn: {
    setispublicprofile({ isPublicProfile }, { member }) {
      member.info.isPublicProfile = isPublicProfile;
      return null;
    },
    'screens/settings/setMailingListOptIn'({ isMailingListOptIn }, { member }) {
      member.info.isMailingListOptIn = isMailingListOptIn;
      return null;
    },
    'screens/settings/changeUserLanguage'({ language }, { member }) {
      member.language = language;
      return null;
    },
    'screens/home/getSubSegmentId': (_params, { member }) => ({ subSegmentId: member.info.subSegmentId ?? undefined }),
    'termsandcondition/confirm': () => null,
  },

  hints(world, edition) {
    const { email, password, phone } = demoMember(world, edition);
    return { 'E-mail': email, Password: password, Phone: phone };
  },
});
