import { TEST_START_TIME } from './settings';
import { setUpApp } from './setUpApp';

/** Wednesday at 11:00 in Israel: only breakfast has begun. */
export const NOW = TEST_START_TIME;

export const setClock = (time: number) => jest.spyOn(Date, 'now').mockReturnValue(time);

/** The Merova app at `NOW`, with its home's store not yet loaded. */
export function setUpMerova(options?: Parameters<typeof setUpApp>[0]) {
  setClock(NOW);
  const app = setUpApp({ edition: 'MEROVA', ...options });
  return { ...app, store: app.rootStore.homeMerovaStore, user: app.rootStore.userInfoStore };
}

/** The same with the home loaded. */
export async function setUpMerovaHome() {
  const app = setUpMerova();
  await app.store.getScreenData();
  return app;
}
