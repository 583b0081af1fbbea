import { defineFeature, succeed } from '../../api/feature';
import { userInfoOf } from '../../people/userInfo';
import { homeOf, homeOverridesOf } from './homeRecord';

export const home = defineFeature({
  signedIn: {
    'screens/home/getData/v2'(_params, { world, member, language }) {
      const answer = { userInfo: userInfoOf(world, member, language), home: homeOf(world, member) };
      // The welcome coins are announced once.
      delete homeOverridesOf(member).freeInitialCoinsPopupParams;
      return answer;
    },
    'screens/home/confirmSeenRegistrationGiftPopup'(_params, { member }) {
      homeOverridesOf(member).registrationGiftPopupsParams = { isSeenRegistrationGiftPopup: true };
      return succeed();
    },
    'screens/home/confirmSeenUsersAmountGiftPopup'(_params, { member }) {
      delete homeOverridesOf(member).usersAmountGiftParams;
      return succeed();
    },
    addOrgUserInformationrConfirmation(_params, { member }) {
      member.info.isConfirmedPassInfo = true;
      return succeed();
    },
    'screens/settings/setMailingListOptInAndDate'({ isMailingListOptIn }, { member }) {
      member.info.isMailingListOptIn = isMailingListOptIn;
      return succeed();
    },
    'screens/home/getIsAnsweredPendrixRunners': () => ({ isPressedPendrixRunners: false }),
  },
});
