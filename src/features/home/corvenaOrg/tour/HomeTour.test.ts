import { navigate } from '@/navigation/actions';
import { homeTourOf } from '@devserver/features/home/corvenaOrgHandlers';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { SELF_SERVICE_SEGMENT_ID } from '@devserver/people/segments';
import { setUpApp } from '@test/setUpApp';
import { getTourScrollOffset } from './steps';

jest.mock('@/navigation/actions');

const DEPOSIT = 'screens/home/depositFitnessData/v2';

function setUp(lastFlowStepSeen?: number) {
  jest.clearAllMocks();
  const app = setUpApp({ edition: 'CORVENA_ORG' });
  app.member.segmentId = SELF_SERVICE_SEGMENT_ID;
  Object.assign(homeTourOf(app.member, app.server.world), { isShowHomeTour: true, lastFlowStepSeen });
  const store = app.rootStore.homeCorvenaOrgStore;
  return { ...app, store, tour: store.tour };
}

it('is for self-service organisations only', async () => {
  const { store, tour, member } = setUp();
  member.segmentId = 101;
  await store.getScreenData();
  expect(tour.isOnSelfServiceTour).toBe(false);
});

it('opens one intro, however often the home loads', async () => {
  const { store } = setUp();
  await store.getScreenData();
  await store.getScreenData();
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('waits for a user who has gone elsewhere', async () => {
  const { store, tour } = setUp();
  tour.setIsHomeInView(false);
  await store.getScreenData();
  expect(navigate).not.toHaveBeenCalled();
  tour.setIsHomeInView(true);
  expect(navigate).toHaveBeenCalledTimes(1);
});

describe('the conversion step', () => {
  it('goes on without a deposit when there are no steps', async () => {
    const { store, tour, server, member } = setUp(2);
    ledgerOf(member, server.world).availableSteps = 0;
    await store.getScreenData();
    await tour.next.run();
    expect(tour.tourCurrentStep).toBe(3);
    expect(server.callsTo(DEPOSIT)).toEqual([]);
  });

  it('goes on after a failed deposit, and keeps the steps', async () => {
    const { store, tour, server } = setUp(2);
    server.fail(DEPOSIT);
    await store.getScreenData();
    await tour.next.run();
    expect(tour.tourCurrentStep).toBe(3);
    expect(store.conversion).toMatchObject({ stepsAvailableToConvert: 3420, coinsFromStepsConversion: undefined });
  });

  it('shows a whole coin for a few steps, and a double tap moves one step', async () => {
    const { store, tour, server, member } = setUp(2);
    member.info.stepsPerCoin = 10_000;
    server.amend('screens/homeCorvenaOrg/getData', (answer) => delete answer.hideConvertComponentAfterXMillisec);
    await store.getScreenData();
    await Promise.all([tour.next.run(), tour.next.run()]);
    expect(store.conversion.coinsFromStepsConversion).toBe('1.00');
    expect(tour.tourCurrentStep).toBe(3);
  });
});

it('stays ended when the report was lost', async () => {
  const { store, tour, server, rootStore } = setUp(6);
  server.fail('screens/homeCorvenaOrg/setAppOnboardingFlowParams');
  await store.getScreenData();
  await tour.next.run();
  rootStore.screens.storeHome.welcome();
  await store.getScreenData();
  expect(tour.isOnSelfServiceTour).toBe(false);
});

it.each([
  [4, true, true, 125],
  [5, false, true, 35],
  [4, true, false, 0],
  [3, true, true, 0],
  [undefined, true, true, undefined],
] as const)('at step %s (swipe shown %s, small phone %s) the home stands at %s', (step, isShown, isSmall, offset) => {
  expect(getTourScrollOffset(step, isShown, isSmall)).toBe(offset);
});
