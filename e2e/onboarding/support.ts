import type { Backend } from '@devserver/api/Backend';
import type { App } from '../support/App';

/** Makes a resume run its own location check. */
export function turnOnResumeCheck(server: Backend): void {
  server.amend('screens/home/getSyncStepsBucketParams', ({ syncStepsBucketParams }) =>
    Object.assign(syncStepsBucketParams ?? {}, { featureFlags: ['isSyncV3'] }),
  );
}

export async function resume(app: App): Promise<void> {
  await app.phone.background();
  await app.phone.foreground();
}

/** Opens a search as a form would. Whatever it hands back lands on the clipboard, as JSON. */
export async function openSearch(app: App, route: string, countryCode?: string): Promise<void> {
  await app.page.evaluate(
    ([name, country]) => {
      const take = (choice: unknown) => phone.change({ clipboard: JSON.stringify(choice) });
      const store = { countryCode: country, setAddress: take };
      phone.navigate(name, { onCityChanged: take, onSelectStreet: take, onPress: take, store });
    },
    [route, countryCode] as const,
  );
}

export async function handedBack(app: App): Promise<unknown> {
  return JSON.parse((await app.phone.read()).clipboard || 'null');
}
