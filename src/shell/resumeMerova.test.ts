import { NOW, setClock, setUpMerova } from '@test/setUpMerova';
import { onAppResumedLogic } from './resume';

jest.mock('@/navigation/actions');

test('a resume with the newer sync shows Merova’s new steps, and the goal that they reached', async () => {
  const { rootStore, store, server, phone } = setUpMerova({ phone: { permissions: { steps: 'granted' } } });
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) =>
    syncStepsBucketParams?.featureFlags?.push('isSyncV3'),
  );
  const { onResume, getScreenData: reload, loader } = store;
  rootStore.screens.storeHome.mount({ popups: [], load: loader.load, reload, onResume });
  await reload();
  const before = store.steps?.todayResult ?? 0;

  setClock(NOW + 3_600_000);
  phone.walk(8000, 50);
  await onAppResumedLogic(rootStore);

  expect(store.steps?.todayResult).toBe(before + 8000);
  expect(store.isShowGoalReachedPopupStepsDaily).toBe(true);
});
