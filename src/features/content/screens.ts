/*
 * Ties the routes of the content feature to the params they take and to the components that show
 * them. The params are merged into the navigation module's own type, while the map holds a loader
 * for each route. A new screen needs an entry in the map, and one in the params if it takes any.
 */
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { RegistrationWizardInfo } from '@/features/signup/contract';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { ItemFlags, ListParams } from './contentKinds';

/**
 * Declaration merging adds these keys to the existing interface instead of replacing it. Computed
 * keys must have literal types here, so the values in routes have to stay typed as constants.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [routes.ARTICLES]: ListParams;
    /**
     * The article's id is required, whereas LEAD_FORM below can be opened without one.
     */
    [routes.ARTICLE]: ItemFlags & { articleId: number; isHideButton?: boolean };
    [routes.ARTICLE_QUESTIONS]: ItemFlags;
    [routes.CONTENT_WORLD_GLOBAL]: { segmentFeatures?: SegmentFeatures | null };
    /** `communityId` is the community just chosen: a change of it loads the screen anew. */
    [routes.ARTICLES_TUSLAN]: { communityId?: number };
    /** The user's current community, or during sign-up the data gathered so far. */
    [routes.SELECT_TUSLAN_COMMUNITIES]: {
      /**
       * The id may come as a number or as text, so a strict comparison with a number could miss a
       * match.
       */
      communityId?: number | string;
      registrationWizardInfo?: RegistrationWizardInfo;
    };
    [routes.LEAD_FORM]: { isWithEmail?: boolean; articleId?: number };
    [routes.WEB_VIEW_SCREEN]: { title?: string; webViewLink?: string };
  }
}

/**
 * Each loader imports its module when it is called, so a screen's code is not evaluated just
 * because this map is. The paths are written out as literals because a bundler has to find them
 * without running the code.
 */
export const contentScreens: Screens = {
  [routes.ARTICLES]: async () => (await import('./list/ScreenArticles')).ScreenArticles,
  [routes.ARTICLE]: async () => (await import('./article/ScreenArticle')).ScreenArticle,
  [routes.ARTICLE_QUESTIONS]: async () => (await import('./quiz/ArticleQuestionsScreen')).ArticleQuestionsScreen,
  // This route and PROFESSIONAL_SERVICES have a screen but declare no params above.
  [routes.CONTENT_OPTIONS]: async () => (await import('./options/ScreenContentOptions')).ScreenContentOptions,
  [routes.CONTENT_WORLD_GLOBAL]: async () =>
    (await import('./options/ScreenContentWorldGlobal')).ScreenContentWorldGlobal,
  [routes.ARTICLES_TUSLAN]: async () => (await import('./communities/ScreenArticlesTuslan')).ScreenArticlesTuslan,
  [routes.SELECT_TUSLAN_COMMUNITIES]: async () =>
    (await import('./communities/ScreenSelectTuslanCommunities')).ScreenSelectTuslanCommunities,
  [routes.PROFESSIONAL_SERVICES]: async () =>
    (await import('./services/ScreenProfessionalsServices')).ScreenProfessionalsServices,
  [routes.LEAD_FORM]: async () => (await import('./lead/ScreenLeadForm')).ScreenLeadForm,
  [routes.WEB_VIEW_SCREEN]: async () => (await import('@/ui/webView/ScreenWebView')).ScreenWebView,
};
