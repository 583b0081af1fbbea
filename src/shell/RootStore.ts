import { configure } from 'mobx';
import type { ActionStore } from '@/core/actions/rootReducer';
import { GroupsStore } from '@/core/groups/GroupsStore';
import type { LifecycleHooks } from '@/core/lifecycle/hooks';
import { registerRootStore } from '@/core/rootStore';
import type { SharedHome, SharedHomeCorvenaOrg } from '@/core/sharedHome';
import { Changes } from '@/core/state/Changes';
import { lazily } from '@/core/state/lazily';
import { Unfinished } from '@/core/state/Unfinished';
import { optional } from '@/core/user/fields/optional';
import { UserInfoStore } from '@/core/user/UserInfoStore';
import { AuctionsStore } from '@/features/auctions/list/AuctionsStore';
import { StoreCompetitions } from '@/features/competitions/live/StoreCompetitions';
import { UiStoreArticle } from '@/features/content/article/UiStoreArticle';
import type { LeadValues } from '@/features/content/lead/StoreLeadForm';
import { StoreArticles } from '@/features/content/list/StoreArticles';
import { UiStoreArticleQuestions } from '@/features/content/quiz/UiStoreArticleQuestions';
import { StoreMyActiveCoupons } from '@/features/coupons/active/StoreMyActiveCoupons';
import { BusinessesStore } from '@/features/coupons/business/BusinessesStore';
import { StoreCouponTypes } from '@/features/coupons/couponTypes/StoreCouponTypes';
import { StoreMyCoupons } from '@/features/coupons/myCoupons/StoreMyCoupons';
import { UiStoreFindCoupons } from '@/features/coupons/olderStore/UiStoreFindCoupons';
import { StoreReferral } from '@/features/coupons/referral/StoreReferral';
import { StoreSearchAll } from '@/features/coupons/search/StoreSearchAll';
import { StoreCommunity } from '@/features/groups/community/StoreCommunity';
import { StorePendrixRunners } from '@/features/groups/runners/StorePendrixRunners';
import type { RunningGroupStore } from '@/features/groups/running/RunningGroupStore';
import type { StoreRunningGroups } from '@/features/groups/running/StoreRunningGroups';
import { HomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { StoreHomeCorvenaOrg } from '@/features/home/corvenaOrg/StoreHomeCorvenaOrg';
import { StoreHome } from '@/features/home/store/StoreHome';
import { UiStoreLoginOrRegister } from '@/features/login/organization/code/UiStoreLoginOrRegister';
import { UiStoreOrganizationLogin } from '@/features/login/organization/identifier/UiStoreOrganizationLogin';
import type { UnsentMessage } from '@/features/messaging/chat/UnsentMessage';
import { UiStorePublicEvents } from '@/features/messaging/events/list/UiStorePublicEvents';
import type { StoreNotificationsFeed } from '@/features/messaging/feed/StoreNotificationsFeed';
import { StorePersonalDetailsCorvenaOrg } from '@/features/profile/corvenaOrg/StorePersonalDetailsCorvenaOrg';
import { StorePrivacySettings } from '@/features/profile/settings/StorePrivacySettings';
import { StoreDuringRace } from '@/features/races/run/StoreDuringRace';
import { UiStoreStatistics } from '@/features/steps/statistics/UiStoreStatistics';
import { lifecycleHooks } from './lifecycleHooks';
import { createActionStore } from './workers/createActionStore';

// Stores are plain async code, and write their fields after an `await`.
configure({ enforceActions: 'never' });

/** All state that outlives a screen. Members reach each other through it, though not from their constructors. */
export class RootStore {
  /** After a logout nothing is stored: an answer that comes before the restart would bring the session back. */
  hasLoggedOut = false;
  readonly changes = new Changes();
  readonly unfinished = new Unfinished();
  readonly userInfoStore: UserInfoStore = new UserInfoStore(this);
  readonly groupsStore: GroupsStore = new GroupsStore();
  /** Each in its getter below. */
  private readonly own = lazily({
    auctionsStore: () => new AuctionsStore(),
    homeMerovaStore: () => new HomeMerovaStore(this),
    homeCorvenaOrgStore: () => new StoreHomeCorvenaOrg(this),
    corvenaOrgPersonalDetailsStore: () => new StorePersonalDetailsCorvenaOrg(this),
    businessesStore: () => new BusinessesStore(this),
    duringRaceStore: () => new StoreDuringRace(this),
    reduxStore: () => createActionStore(() => this.screens.storeHome),
  });
  /** What the user has left unsent in the chat, by channel. */
  readonly unsentMessages = new Map<string, UnsentMessage>();
  /** The details that could not be sent to a business, by item. */
  readonly unsentLeads = new Map<number | undefined, LeadValues>();
  readonly lifecycleHooks: LifecycleHooks = { ...lifecycleHooks };

  readonly uiStore = lazily({
    // One store per line.
    uiStoreArticle: () => new UiStoreArticle(this),
    uiStoreArticleQuestions: () => new UiStoreArticleQuestions(this),
    uiStorePublicEvents: () => new UiStorePublicEvents(),
    uiStoreStatistics: () => new UiStoreStatistics(this),
    uiStoreLoginOrRegister: () => new UiStoreLoginOrRegister(),
    uiStoreOrganizationLogin: () => new UiStoreOrganizationLogin(),
  });

  readonly screens = Object.assign(
    lazily({
      // One store per line.
      storeArticles: () => new StoreArticles(),
      storeFindCoupons: () => new UiStoreFindCoupons(this),
      storeSearchAll: () => new StoreSearchAll(this),
      storeCouponTypes: () => new StoreCouponTypes(this),
      storeHome: () => new StoreHome(this),
      storeCompetitions: () => new StoreCompetitions(this),
      storeCommunity: () => new StoreCommunity(this),
      storePendrixRunners: () => new StorePendrixRunners(this),
      storePrivacySettings: () => new StorePrivacySettings(this),
      storeReferral: () => new StoreReferral(),
      storeMyCoupons: () => new StoreMyCoupons(this),
      storeMyActiveCoupons: () => new StoreMyActiveCoupons(this),
    }),
    {
      // These belong to the screen in front, which sets and clears them.
      storeRunningGroups: optional<StoreRunningGroups>(),
      runningGroupStore: optional<RunningGroupStore>(),
      storeNotificationsFeed: optional<StoreNotificationsFeed>(),
    },
  );

  get auctionsStore(): AuctionsStore {
    return this.own.auctionsStore;
  }

  get homeMerovaStore(): HomeMerovaStore {
    return this.own.homeMerovaStore;
  }

  get homeCorvenaOrgStore(): StoreHomeCorvenaOrg {
    return this.own.homeCorvenaOrgStore;
  }

  get corvenaOrgPersonalDetailsStore(): StorePersonalDetailsCorvenaOrg {
    return this.own.corvenaOrgPersonalDetailsStore;
  }

  get businessesStore(): BusinessesStore {
    return this.own.businessesStore;
  }

  get duringRaceStore(): StoreDuringRace {
    return this.own.duringRaceStore;
  }

  get reduxStore(): ActionStore {
    return this.own.reduxStore;
  }

  /** For the features beneath the home, which see no more of it. */
  get sharedHome(): SharedHome {
    return this.screens.storeHome;
  }

  get sharedHomeCorvenaOrg(): SharedHomeCorvenaOrg {
    return this.homeCorvenaOrgStore;
  }
}

/** Builds the root store and hands it to `core`. The app calls it once; a test calls it for a fresh one. */
export function createRootStore(): RootStore {
  const rootStore = new RootStore();
  registerRootStore(rootStore);
  return rootStore;
}
