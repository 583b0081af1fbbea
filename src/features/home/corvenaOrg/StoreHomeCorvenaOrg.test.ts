import { DAY_MS } from '@/core/time';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { setUpApp } from '@test/setUpApp';
import { onPressOkRecivedRegistrationGift } from './popups/onPressOkRecivedRegistrationGift';

jest.mock('@/navigation/actions');

const GET_DATA = 'screens/homeCorvenaOrg/getData';
const GET_CARD = 'screens/homeCorvenaOrg/getDataHomeCard';

function setUp() {
  jest.clearAllMocks();
  const app = setUpApp({ edition: 'CORVENA_ORG' });
  return { ...app, store: app.rootStore.homeCorvenaOrgStore, storeHome: app.rootStore.screens.storeHome };
}

describe('loading the home', () => {
  it('loads although the step sync fails', async () => {
    const { store, server } = setUp();
    server.fail('screens/home/getSyncStepsBucketParams');
    await store.onScreenLoaded();
    expect(store.dailyStepsGoal).toBe(7500);
    expect(store.conversion.stepsAvailableToConvert).toBe(3420);
  });

  it('ends the start-up state after a failed load, and a resume does not bring it back', async () => {
    const { store, server } = setUp();
    server.fail(GET_DATA);
    const loading = store.onScreenLoaded();
    expect(store.isStartupFetchingLogin).toBe(true);
    await loading;
    expect(store.load.status).toBe('failed');
    expect(store.isStartupFetchingLogin).toBe(false);

    const resuming = store.onScreenLoaded();
    expect(store.isStartupFetchingLogin).toBe(false);
    await resuming;
  });

  it('withdraws the offer when fewer steps than the minimum are left', async () => {
    const { store, server } = setUp();
    await store.getScreenData();
    server.amend(GET_DATA, (answer) => Object.assign(answer, { stepsToConvert: 99 }));
    await store.getScreenData();
    expect(store.conversion.isShown).toBe(false);
  });
});

describe('the cards', () => {
  it.each([
    [undefined, 0],
    [2, 2],
    [99, 3],
  ])('with a count of %s and three ids there are %s', async (totalHomeCardsCount, expected) => {
    const { store, server } = setUp();
    const segmentCardsToBeShown = [1, 2, 3].map((cardId) => ({ cardId }));
    server.amend(GET_DATA, (answer) => Object.assign(answer, { totalHomeCardsCount, segmentCardsToBeShown }));
    await store.getScreenData();
    expect(store.homeCardsDataArr).toHaveLength(expected);
  });

  it('fetches a card once, never the first, and again after a refusal', async () => {
    const { store, server } = setUp();
    await store.getScreenData();
    const [first, second] = store.homeCardsDataArr;
    server.replace(GET_CARD, { isSuccess: false, errorCode: 1 });
    await Promise.all([first?.getSelectedCardData(), second?.getSelectedCardData(), second?.getSelectedCardData()]);
    expect(second).toMatchObject({ data: undefined, load: { status: 'failed' } });

    server.restore(GET_CARD);
    await second?.getSelectedCardData();
    await second?.getSelectedCardData();
    expect(second?.data).toBeDefined();
    expect(server.callsTo(GET_CARD)).toEqual([{ cardId: 2 }, { cardId: 2 }]);
  });

  it('shows a card as it was until its new data has come, be it after several loads, but not on another day', async () => {
    const { store, server } = setUp();
    async function loadHome() {
      await store.getScreenData();
      const card = store.homeCardsDataArr[1];
      return { card, shown: card?.data, fetching: card?.getSelectedCardData() };
    }
    const { card, fetching } = await loadHome();
    await fetching;
    const data = card?.data;
    expect(data).toBeDefined();

    server.hold(GET_CARD);
    expect((await loadHome()).shown).toEqual(data);
    server.amend(GET_CARD, ({ extra }) => Object.assign(extra ?? {}, { groupImage: 'new' }));
    const last = await loadHome();
    expect(last.shown).toEqual(data);
    await last.fetching;
    expect(last.card?.data).toMatchObject({ groupImage: 'new' });

    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY_MS);
    expect((await loadHome()).shown).toBeUndefined();
  });
});

it.each([
  [
    'opens its business',
    false,
    [[routes.COUPON_TYPES, { businessId: 4, type: 'NEW_BUSINESS', isFromRegisterGiftModal: true }]],
  ],
  ['stays when the server was not told', true, []],
])('the registration gift %s', async (_name, isFailing, navigations) => {
  const { store, storeHome, server, member } = setUp();
  homeOverridesOf(member).registrationGiftPopupsParams = {
    shouldShowRegistrationGiftPopup: true,
    registrationGiftBusinessId: 4,
  };
  await store.getScreenData();
  expect(storeHome.isRegistrationGiftModalVisible).toBe(true);

  if (isFailing) server.fail('screens/home/confirmSeenRegistrationGiftPopup');
  await onPressOkRecivedRegistrationGift(storeHome).catch(() => undefined);
  expect(storeHome.isRegistrationGiftModalVisible).toBe(isFailing);
  expect(jest.mocked(navigate).mock.calls).toEqual(navigations);
});
