/*
 * Checks which popup follows a deposit, and what the user's answers do to the record, the pacing
 * counters and the opened link. Each case builds a fresh app on a fake server and phone, runs the
 * real handlers against its root store, and then reads the store's flags, the calls the server got
 * or the last link. Only navigation is mocked for the whole file, so its recorded calls have to be
 * cleared before they are counted.
 */
import { shareOnWhatsApp } from '@/core/links/shareOnWhatsApp';
import { TUSLAN_SEGMENT_ID } from '@/core/segmentIds';
import { getBaseUrl } from '@/core/server/baseUrl';
import { namesOf } from '@/core/state/fields';
import type { UserInfoFields } from '@/core/user/userInfo';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { quietHome } from '@test/quietHome';
import { setUpApp } from '@test/setUpApp';
import { onPressSetCity } from '../popups/confirmActions';
import { popupFlags } from '../store/fields/popups';
import { onPressPendrixLikeOk, onPressTuslanLikeOk, rateApp, setMailingListOptInAndDate } from './answers';
import { onCloseModalDeposit, onOkModalDeposit, onShareModalDeposit } from './depositChains';

jest.mock('@/navigation/actions');

type User = Partial<UserInfoFields>;

/** A user about to make the seventh deposit since the last popup. */
function setUp(fields: User = {}) {
  // The fields of the case are assigned last, so they override the defaults: six deposits counted
  // so far and the rate popup allowed.
  const app = setUpApp();
  const { userInfoStore: user, screens } = app.rootStore;
  Object.assign(user, { modalPopupDepositsCount: 6, isShowRatePopup: true }, fields);
  // Goes through all the popup flags of the home and returns the names of those that are set, so a
  // comparison with a list also catches a popup that nobody expected.
  const openPopups = () => namesOf(popupFlags).filter((flag) => screens.storeHome[flag]);
  // Takes the last opened link from the fake phone's activity, and is a function because the link
  // appears only after the handler has run.
  const lastLink = () => app.phone.read().activity.findLast(({ kind }) => kind === 'link')?.detail;
  return { ...app, user, openPopups, lastLink };
}

/**
 * These records build on each other: a user who liked has also rated, which moves the expected
 * popup on from rating to liking to the mailing list.
 */
const rated = { modalRatePopUpIsFilled: true };
const liked = { ...rated, modalLikePopupIsFilled: true };
const withGym = { segment: { segmentId: 50, segmentFeatures: { isFitCredit: true } } };

// Each row gives a name, the user's fields, the popups expected after closing the deposit popup,
// and those expected after sharing from it. The two ends differ: with the rate popup switched off,
// closing opens nothing but sharing still opens it, and with campaigns hidden it is the other way
// round. The fit credit popup is expected after closing only, and there even with two popups
// already shown, where sharing opens nothing.
it.each<[string, User, string[], string[]]>([
  ['a new user, though no city is near', {}, ['modalRateIsVisible'], ['modalRateIsVisible']],
  ['the sixth deposit', { modalPopupDepositsCount: 5 }, [], []],
  ['the seventh after one popup', { modalPopupShownCount: 1 }, [], []],
  ['the rate popup switched off', { isShowRatePopup: false }, [], ['modalRateIsVisible']],
  ['campaigns hidden', { isHideCampaignPopups: true }, ['modalRateIsVisible'], []],
  ['a user who rated', rated, ['modalPendrixLikeIsVisible'], ['modalPendrixLikeIsVisible']],
  [
    'the partner’s member who rated',
    { ...rated, segment: { segmentId: TUSLAN_SEGMENT_ID } },
    ['modalTuslanLikeIsVisible'],
    ['modalTuslanLikeIsVisible'],
  ],
  ['a user who liked', liked, ['modalPenPalIsVisible'], ['modalPenPalIsVisible']],
  ['a user on the mailing list', { ...liked, isMailingListOptIn: true }, [], []],
  ['fit credit, whatever the pacing', { ...withGym, modalPopupShownCount: 2 }, ['modalCheckGympassIsVisible'], []],
  ['fit credit with the rating due', withGym, ['modalCheckGympassIsVisible'], ['modalRateIsVisible']],
  [
    'fit credit after another popup',
    { ...withGym, ...rated },
    ['modalPendrixLikeIsVisible'],
    ['modalPendrixLikeIsVisible'],
  ],
])('after a deposit, with %s', async (_name, fields, afterClose, afterShare) => {
  for (const [end, expected] of [
    [onCloseModalDeposit, afterClose],
    [onShareModalDeposit, afterShare],
  ] as const) {
    // A new app for each end, because the first run changes the counters and flags that the second
    // would start from.
    const { rootStore, openPopups } = setUp(fields);
    await end(rootStore);
    expect(openPopups()).toEqual(expected);
  }
});

// The user is due the fit credit popup, but the mounted home lists only the deposit popup. So
// nothing may be reported to the server, and the count of shown popups must stay at 0.
it('reports no popup as shown that the home does not have', async () => {
  const { rootStore, server, user } = setUp(withGym);
  rootStore.screens.storeHome.mount({ ...quietHome, popups: ['modalDepositIsOpen'] });
  await onCloseModalDeposit(rootStore);
  expect([server.callsTo('addAnalyticsEvent'), user.modalPopupShownCount]).toEqual([[], 0]);
});

it('leads only Tuslan’s members on to their benefits, and nobody who just closes the popup', async () => {
  // The mock is shared by the whole file, and calls left from earlier tests would spoil the exact
  // count below.
  jest.mocked(navigate).mockClear();
  for (const edition of ['PENDRIX', 'TUSLAN'] as const) {
    const { rootStore } = setUpApp({ edition });
    await onCloseModalDeposit(rootStore);
    await onOkModalDeposit(rootStore);
  }
  // Two editions with two presses each make four presses, of which a single one may navigate.
  expect(jest.mocked(navigate).mock.calls).toEqual([[routes.FIND_COUPONS_NEW]]);
});

it('lets the city popup take the turn of the others, and survives a failed check', async () => {
  const near = setUp();
  // With this answer the city popup is due, and the rating, which the same user would otherwise
  // get, must stay closed.
  near.server.replace('screens/home/getIsShowModalCity', {
    isShowModal: true,
    segmentId: 1,
    segmentName: 'Pelvaro',
    cityId: -1,
  });
  await onCloseModalDeposit(near.rootStore);
  expect(near.openPopups()).toEqual(['modalCityIsVisible']);

  // The server knows no such city.
  await expect(onPressSetCity(near.rootStore)).rejects.toThrow();
  // After the failed press neither the user's segment nor the home's city may have been set.
  expect([near.user.segmentId, near.rootStore.screens.storeHome.cityId]).toEqual([null, undefined]);
  near.server.replace('setcity', {});
  // An empty answer does not name the city, and nothing else tells of it yet, so the press still
  // fails and the popup stays open for another try.
  await expect(onPressSetCity(near.rootStore)).rejects.toThrow();
  expect(near.openPopups()).toEqual(['modalCityIsVisible']);

  // The record tells of the city that the answer leaves out.
  near.rootStore.lifecycleHooks.reloadHome = () => near.user.setSegment({ segmentId: 1 });
  // Now the reload puts segment 1 into the user's record, which is the segment the check offered,
  // so the press succeeds. The city id from the check, -1, is then kept.
  await onPressSetCity(near.rootStore);
  expect([near.openPopups(), near.rootStore.screens.storeHome.cityId]).toEqual([[], -1]);

  // If the check itself fails, the deposit goes on as though no city were near, and the rating
  // opens.
  const failing = setUp();
  failing.server.fail('screens/home/getIsShowModalCity');
  await onCloseModalDeposit(failing.rootStore);
  expect(failing.openPopups()).toEqual(['modalRateIsVisible']);
});

// The user ids 7 and 8 show the split by odd and even. The token holds a plus and an ampersand
// because both have a meaning in a query: unescaped, the first could be read as a space and the
// second would end the value.
it.each([
  [rateApp, {}, 'https://play.example/pendrix'],
  [onPressPendrixLikeOk, { userId: 7 }, 'facebookLike2'],
  [onPressPendrixLikeOk, { userId: 8 }, 'facebookLike1'],
  [onPressTuslanLikeOk, { token: 'a+b&c', userTestGroup: '1' }, 'tuslanFaceBookLike1?token=a%2Bb%26c'],
])('%p with %j opens its page and restarts the pacing', (answer, fields, address) => {
  // Two shown popups and the six deposits from setUp make sure that the zeros expected below come
  // from the handler.
  const { rootStore, user, lastLink } = setUp({ ...fields, modalPopupShownCount: 2 });
  answer(rootStore);
  // Resolving against the base address lets the table mix a full address, which stays as it is,
  // with paths on the server.
  expect(lastLink()).toBe(new URL(address, getBaseUrl()).href);
  expect([user.modalPopupShownCount, user.modalPopupDepositsCount]).toEqual([0, 0]);
});

// The popup is shown again before the second try because the handler returns at once when neither
// of its popups is open. Without that, the second half would send nothing.
it('asks about the mailing list again when the answer did not arrive', async () => {
  const { rootStore, server, user } = setUp();
  server.fail('screens/settings/setMailingListOptInAndDate', 'drop');
  rootStore.screens.storeHome.showPopup('modalPenPalIsVisible');
  await setMailingListOptInAndDate(rootStore, true);
  expect([user.isMailingListOptIn, user.modalPenPalPopUpIsFilled]).toEqual([false, false]);

  server.restore('screens/settings/setMailingListOptInAndDate');
  rootStore.screens.storeHome.showPopup('modalPenPalIsVisible');
  await setMailingListOptInAndDate(rootStore, true);
  expect([user.isMailingListOptIn, user.modalPenPalPopUpIsFilled]).toEqual([true, true]);
});

// An unescaped ampersand would start a new parameter and a hash would cut the message off.
// Comparing the whole list of parameters proves that there is one, named text, with the full name
// in it.
it('keeps a shared name inside the WhatsApp message', async () => {
  const { lastLink } = setUp();
  await shareOnWhatsApp({ coins: 5, orgName: 'Cats & Dogs #1' });
  expect([...new URL(lastLink() ?? '').searchParams]).toEqual([['text', expect.stringContaining('Cats & Dogs #1')]]);
});
