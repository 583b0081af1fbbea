/*
 * Lists the confirmations in popups of the home, as entries for the sending tests. No tap raises
 * these popups, so `answer` builds entries whose one step sets the popup's flag in the home store.
 * The coupon entry is the exception: it opens its popup by tapping a card.
 */
import type { StoredPopupFlag } from '@/features/home/store/fields/popups';
import type { RunningApp } from '../runningApp';
import type { Send } from './types';

/**
 * Takes the flag now and the app later, when `reach` runs the step inside `act`.
 */
const raise =
  (flag: StoredPopupFlag) =>
  ({ rootStore }: RunningApp) =>
    rootStore.screens.storeHome.showPopup(flag);

const onHome = { edition: 'SORVIK_LIFE', on: 'HOME' } as const;

const answer = (calls: Send['calls'], flag: StoredPopupFlag, button: Send['button']): Send => ({
  calls,
  ...onHome,
  steps: [raise(flag)],
  button,
});

const takeGift = answer(
  'screens/home/confirmSeenRegistrationGiftPopup',
  'isRegistrationGiftModalVisible',
  'registrationGiftOkBtn',
);

/** What the user confirms in a popup of the home. */
export const popupSends: Send[] = [
  answer('termsandcondition/confirm', 'modalTermsAndConditionsIsVisible', { name: 'Accept the terms' }),
  answer('setcity', 'modalCityIsVisible', 'cityOkBtn'),
  answer('screens/home/userChangeDevice', 'isModalChangeDeviceVisible', 'changeDeviceOkBtn'),
  answer('addOrgUserInformationrConfirmation', 'isModalConfirmPassInfoVisible', 'confirmPassInfoOkBtn'),
  answer('screens/settings/setMailingListOptInAndDate', 'modalPenPalIsVisible', 'penPalOnBtn'),
  takeGift,
  { ...takeGift, edition: 'CORVENA_ORG' },
  answer('screens/home/confirmSeenUsersAmountGiftPopup', 'isUsersAmountGiftModalVisible', 'usersAmountGiftOkBtn'),
  {
    calls: 'coupon/activate',
    edition: 'KESTRANE',
    on: 'HOME',
    // Alters the server's answer, not the member, so the coupons await activation whenever the
    // home loads.
    prepare: (_member, server) =>
      server.amend('screens/home/getData/v2', ({ home }) => {
        for (const coupon of home.activeCouponsArray ?? []) coupon.isAwaitingActivation = true;
      }),
    steps: ['activeCouponCard'],
    button: 'confirmActivateOkBtn',
  },
];
