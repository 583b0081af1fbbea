/*
 * Loads the mindfulness sessions, groups them by category and opens the one chosen. Mounting runs
 * the load, whose result is the ready-made sections the screen renders; a selection navigates and
 * is then reported.
 */
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { categoriesId, type Category, type MindfulnessSession } from '../contract';

export interface Section {
  category: Category;
  sessions: MindfulnessSession[];
}

/**
 * Sets the order of the sections on screen, whatever order the server answers in.
 */
const categories: Category[] = ['morning', 'afternoon', 'evening', 'empower'];

/**
 * Within a section the server's order is kept. A session whose categoryId matches none of the
 * four, such as 7, lands in no section and is not shown, and a category without sessions yields no
 * section at all.
 */
async function getSections(): Promise<Section[]> {
  const { sessions } = extraOf(await httpCall('screens/mindfulness/getMindfulnessSessionsListParams'));
  return categories
    .map((category) => ({
      category,
      sessions: sessions.filter(({ categoryId }) => isSameId(categoryId, categoriesId[category])),
    }))
    .filter((section) => section.sessions.length > 0);
}

export class StoreMindfulnessSessionsList {
  /**
   * Created once for the store's lifetime, so views can hold on to this object and watch its data.
   */
  readonly load = new Load('StoreMindfulnessSessionsList-getScreenData', getSections);

  constructor(readonly rootStore: RootStore) {}

  onMount() {
    return this.load.run();
  }

  onSessionSelected({ _id, title, categoryId }: MindfulnessSession) {
    navigate(routes.MINDFULNESS_SESSION, { sessionId: _id });
    sendAnalyticsEvent('mindfullness_video_click', { userId: this.rootStore.userInfoStore.userId, title, categoryId });
  }
}

export const [MindfulnessSessionsListStoreProvider, useMindfulnessSessionsListStore] = createStoreContext(
  (rootStore) => new StoreMindfulnessSessionsList(rootStore),
);
