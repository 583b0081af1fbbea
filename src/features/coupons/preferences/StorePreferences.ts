import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { makeQueue } from '@/core/state/makeQueue';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { goBack } from '@/navigation/actions';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import { CategorySelection } from './CategorySelection';

export const preferenceCategoryIds = {
  RESTAURANTS: 1,
  SPORT: 2,
  BEAUTY: 3,
  FASHION: 4,
  SHOPPING: 5,
  ALL: 6,
  GYM: 7,
  HEALTH: 8,
  ESCAPE_ROOM: 12,
} as const;

const saveInTurn = makeQueue();

/** The coupon categories that interest the user. */
export class StorePreferences {
  readonly selection = new CategorySelection();

  readonly getUserPreferences = new Load(
    'getUserPreferences',
    // The last visit's save may still be under way.
    () => saveInTurn(async () => {}).then(() => httpCall('screens/preferences/getUserPreferencesArray')),
    ({ preferences }) => preferences && this.selection.setSelectedCategories(preferences),
  );

  readonly setUserPreferences = new OneAtATime('setUserPreferences', () =>
    nameOnceLeft(t('Preferences:topBar'), (isStillHere) => this.save(isStillHere)),
  );

  onMount() {
    void this.getUserPreferences.run();
  }

  private async save(isStillHere: () => boolean) {
    await saveInTurn(() =>
      saveLatest(
        () => [...this.selection.selectedCategories],
        async (preferencesArray) =>
          throwIfRefused(await httpCall('screens/preferences/setUserPreferences', { preferencesArray })),
      ),
    );
    // The user may have left meanwhile, and come back to choose anew.
    if (isStillHere()) goBack();
    logAnalyticEvent(analyticEventNumbers.SAVE_USER_PREFERENCES_PRESSED);
  }
}

export const [PreferencesStoreProvider, usePreferencesStore] = createStoreContext(() => new StorePreferences());
