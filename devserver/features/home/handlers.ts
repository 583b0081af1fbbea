import type { HomeScreenData } from '@/features/home/contract';
import { type Call, defineFeature } from '../../api/feature';
import { userInfoOf } from '../../people/userInfo';
import { offersIn } from '../coupons/catalogue/selection';
import { promptsOf } from '../health/homeHandlers';
import { moveToCity } from '../onboarding/locationRecord';
import { pageOf } from './carousels';
import { homeOf, homeOverridesOf } from './homeRecord';

export function homeScreenDataOf(call: Call): HomeScreenData {
  const { world, member, language } = call;
  const answer = { userInfo: userInfoOf(world, member, language), home: homeOf(call) };
  // The welcome coins are announced once.
  delete homeOverridesOf(member).freeInitialCoinsPopupParams;
  return answer;
}

export const home = defineFeature({
  settings: () => ({
    APP_STORE_PENDRIX: 'https://apps.example/pendrix',
    PLAY_STORE_PENDRIX: 'https://play.example/pendrix',
    APP_STORE_HALVREN: 'https://apps.example/halvren',
    PLAY_STORE_HALVREN: 'https://play.example/halvren',
    APP_STORE_MEROVA: 'https://apps.example/merova',
    PLAY_STORE_MEROVA: 'https://play.example/merova',
    APP_STORE_TUSLAN: 'https://apps.example/tuslan',
    PLAY_STORE_TUSLAN: 'https://play.example/tuslan',
    KESTRANE_WATCH_OFFER_URL: 'https://watches.example/kestrane',
    STORE_REDIRECT_CORVENA_ORG: 'https://get.example/corvena',
  }),

  signedIn: {
    'screens/home/getData/v2': (_params, call) => homeScreenDataOf(call),
    'screens/homeTuslan/getData'(_params, call) {
      const answer = homeScreenDataOf(call);
      return { ...answer, hotInTuslanCarousel: answer.home.hotInPendrixCarousel ?? undefined };
    },
    'screens/home/getCouponsForCarousel': ({ categoryId, page }, call) => ({
      couponTypes: { carouselItems: pageOf(offersIn(call.world, categoryId), call, page) },
    }),
    'screens/home/saveUserSeenPopup'({ type }, { member }) {
      if (type === 'DUNMARO_DAY') delete homeOverridesOf(member).pendrixEventPopupsParams;
      if (type === 'VORRICK_POPUP') delete homeOverridesOf(member).shouldSeeModalVorrick;
      return null;
    },
    'setUserSaw/onOpenModal'(_params, { member }) {
      delete homeOverridesOf(member).onOpenModal;
      delete promptsOf(member).onOpenModal;
      return null;
    },
    setcity: ({ cityId }, call) => ({ segment: moveToCity(cityId, call).segment }),
    'screens/home/confirmSeenRegistrationGiftPopup'(_params, { member }) {
      homeOverridesOf(member).registrationGiftPopupsParams = { isSeenRegistrationGiftPopup: true };
      return null;
    },
    'screens/home/confirmSeenUsersAmountGiftPopup'(_params, { member }) {
      delete homeOverridesOf(member).usersAmountGiftParams;
      return null;
    },
    'screens/home/userChangeDevice'(_params, { member }) {
      delete homeOverridesOf(member).isChangedDevice;
      return null;
    },
    'screens/home/setModalFillPersonalInfoShowDate'(_params, { member }) {
      delete homeOverridesOf(member).showModalFillPersonalInfo;
      return null;
    },
    addOrgUserInformationrConfirmation(_params, { member }) {
      member.info.isConfirmedPassInfo = true;
      return null;
    },
    'screens/settings/setMailingListOptInAndDate'({ isMailingListOptIn }, { member }) {
      member.info.isMailingListOptIn = isMailingListOptIn;
      delete homeOverridesOf(member).isShowNotificationPermissionReminder;
      return null;
    },
  },
});
