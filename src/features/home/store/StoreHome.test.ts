import { createPerformanceMetricObject } from '@/core/metrics/performanceMetrics';
import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { createRootStore } from '@/shell/RootStore';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { quietHome } from '@test/quietHome';
import { setUpApp } from '@test/setUpApp';
import { hydrateHome, persistHome } from './homeRecord';

jest.mock('@/navigation/actions');

const GET_DATA = 'screens/home/getData/v2';

function setUp() {
  jest.clearAllMocks();
  const app = setUpApp();
  return { ...app, home: app.rootStore.screens.storeHome, user: app.rootStore.userInfoStore };
}

describe('loading the home', () => {
  it('keeps the last data and stops the spinners when the call fails', async () => {
    const { home, server } = setUp();
    await home.getScreenData();
    server.fail(GET_DATA);
    await home.getScreenData();
    expect(home.isFetching).toBe(false);
    expect(home.stepsPerDay).toBe(7500);
    expect(home.hotInPendrixCarousel).not.toHaveLength(0);
  });

  it('sends no position, and removes only the metrics that it sent', async () => {
    const { home, server, user } = setUp();
    user.setLocationCoord(32, 34);
    user.addPerformanceMetric(createPerformanceMetricObject(1, 11), true);
    server.amend(GET_DATA, () => user.addPerformanceMetric(createPerformanceMetricObject(1, 22), true));
    await home.getScreenData();

    expect(server.callsTo(GET_DATA)).toMatchObject([{ locationCoord: null, performanceMetrics: [{ businessId: 11 }] }]);
    expect(user.performanceMetrics).toMatchObject([{ businessId: 22 }]);
  });

  it('applies nothing of an answer that ends the programme', async () => {
    const { home, member } = setUp();
    homeOverridesOf(member).programFinishedDate = '2026-06-01';
    await home.getScreenData();
    expect(reset).toHaveBeenCalledWith(routes.BLOCK_SEGMENT, expect.anything());
    expect(home.stepsPerDay).toBeUndefined();
  });

  it('takes the organisation away from a user who has left it, with all that it had set', async () => {
    const { home, member, user, server } = setUp();
    member.segmentId = 201;
    server.amend(GET_DATA, ({ userInfo }) => Object.assign(userInfo ?? {}, { isSelfServiceSegment: true }));
    await home.getScreenData();
    const organization = () => [user.segmentId, user.segmentName, user.isSelfServiceSegment];
    expect(organization()).toEqual([201, 'Northgate Logistics', true]);

    member.segmentId = null;
    server.restore(GET_DATA);
    await home.getScreenData();
    expect(organization()).toEqual([null, undefined, false]);

    // A shorter record takes nothing away from who has no organisation.
    server.amend(GET_DATA, (answer) => (answer.userInfo = { coinsTotal: 7 }));
    await home.getScreenData();
    expect(user).toMatchObject({ coinsTotal: 7, pendrixSegmentFeatures: expect.anything() });
  });

  it('keeps nothing of an organisation that the user has left for another one', async () => {
    const { home, member, user, server } = setUp();
    member.segmentId = 201;
    const ofTheFirst = { dateFormat: 'MM/DD/YYYY', mailToInfo: { mailTo: 'people@northgate.example' } };
    server.amend(GET_DATA, ({ userInfo }) => Object.assign(userInfo ?? {}, ofTheFirst));
    await home.getScreenData();
    expect(user).toMatchObject(ofTheFirst);

    member.segmentId = 202;
    server.restore(GET_DATA);
    await home.getScreenData();
    expect([user.segmentId, user.dateFormat, user.mailToInfo]).toEqual([202, undefined, undefined]);
  });

  it('shows the maintenance screen under load, and still applies the answer', async () => {
    const { home, server } = setUp();
    server.amend(GET_DATA, (answer) => Object.assign(answer, { isPreventActionDueLoad: true, headLine: 'Busy' }));
    await home.getScreenData();
    expect(reset).toHaveBeenCalledWith(routes.MAINTENANCE_MODE, { headLine: 'Busy' });
    expect(home.stepsPerDay).toBe(7500);
  });

  it('forgets a popup that the server no longer asks for', async () => {
    const { home, member } = setUp();
    homeOverridesOf(member).onOpenModal = { isShowOnOpenModal: true };
    await home.getScreenData();
    home.hidePopup('isOnOpenModalVisible');
    delete homeOverridesOf(member).onOpenModal;
    await home.getScreenData();
    expect(home.isOnOpenModalVisible).toBe(false);
  });

  it.each([
    ['is held back by a popup that the home draws', ['modalRateIsVisible'] as const, false],
    ['is not held back by one that it does not', [], true],
  ])('the forced update %s', async (_name, popups, isAsked) => {
    const { home, server } = setUp();
    server.replace('checkIfHigherVersionExists', { isExists: true });
    home.mount({ ...quietHome, popups });
    home.showPopup('modalRateIsVisible');
    await home.getScreenData();
    expect(home.modalForceNativeIsVisible).toBe(isAsked);
  });
});

it('restores the last home, but no steps, coupons, popups or running deposit', async () => {
  const { home } = setUp();
  await home.getScreenData();
  Object.assign(home, { isDepositInProgress: true, modalDepositIsOpen: true, isDontShowPressedForModalCity: true });
  await persistHome(home);

  const restarted = createRootStore();
  await hydrateHome(restarted);
  const restored = restarted.screens.storeHome;
  expect([restored.stepsPerDay, restored.isDontShowPressedForModalCity]).toEqual([7500, true]);
  expect(restored.mainCarousel).toEqual(home.mainCarousel);
  expect([restored.isDepositInProgress, restored.modalDepositIsOpen]).toEqual([false, false]);
  expect(restored.dailySteps ?? restored.availableStepsForDeposit ?? restored.activeCouponsArray).toBeUndefined();
});
