export const EDITIONS = ['PENDRIX', 'KESTRANE', 'HALVREN', 'MEROVA', 'TUSLAN', 'CORVENA_ORG', 'SORVIK_LIFE'] as const;

export type Edition = (typeof EDITIONS)[number];

/**
 * Every build setting and its kind; `.env.example` explains them. A `server` is an address that the app cannot run
 * without, and a `folder` is one that names are appended to.
 */
export const SETTING_KINDS = {
  BASE_URL: 'serverFolder',
  LOCATOR_URL: 'server',
  CONNECTIVITY_PROBE_URL: 'address',
  LOG_URL: 'address',
  CONTENT_URL: 'folder',
  IMAGE_HOST_URL: 'folder',
  PLAY_SERVICES_STORE_URL: 'address',
  BUSINESS_DASHBOARD_URL: 'folder',
  SELF_SERVICE_URL: 'folder',
  SELF_SERVICE_STAGING_URL: 'folder',
  APP_STORE_PENDRIX: 'address',
  PLAY_STORE_PENDRIX: 'address',
  APP_STORE_HALVREN: 'address',
  PLAY_STORE_HALVREN: 'address',
  APP_STORE_MEROVA: 'address',
  PLAY_STORE_MEROVA: 'address',
  APP_STORE_TUSLAN: 'address',
  PLAY_STORE_TUSLAN: 'address',
  STORE_REDIRECT_CORVENA_ORG: 'address',
  APP_STORE_MI_FIT: 'address',
  PLAY_STORE_MI_FIT: 'address',
  APP_STORE_POLAR_FLOW: 'address',
  PLAY_STORE_POLAR_FLOW: 'address',
  UPDATES_URL: 'address',
  PLACES_URL: 'folder',
  GOOGLE_API_KEY: 'text',
  ENVIRONMENT_TYPE: 'text',
  DIAGNOSTIC_USER_ID: 'text',
  ONESIGNAL_APP_ID: 'text',
  STREAM_CHAT_TOKEN: 'text',
  CHAT_URL: 'folder',
  FACEBOOK_APP_ID: 'text',
  FACEBOOK_CLIENT_TOKEN: 'text',
  MEROVA_SUPPORT_PHONE: 'text',
  MEROVA_CALL_CENTER_PHONE: 'text',
  MEROVA_SERVICE_WHATSAPP_NUMBER: 'text',
  MEROVA_SUPPORT_WHATSAPP_NUMBER: 'text',
  PENDRIX_WEB_SITE_URL: 'folder',
  CORVENA_WEB_SITE_URL: 'folder',
  BRADDEL_SITE_URL: 'folder',
  BRADDEL_CALL_CENTER_PHONE: 'text',
  HALVREN_RACES_URL: 'address',
  TUSLAN_SUPPORT_PHONE: 'text',
  HALVREN_SERVICE_MAIL: 'text',
  HALVREN_SIGNUP_URL: 'address',
  TEAM_PENDRIX: 'text',
  TEAM_PENDRIX_COM: 'text',
  TEAM_KESTRANE: 'text',
  TEAM_HALVREN: 'text',
  TEAM_HALVREN_PENDRIX: 'text',
  TEAM_MEROVA: 'text',
  TEAM_MEROVA_PENDRIX: 'text',
  TEAM_TUSLAN: 'text',
  TEAM_TUSLAN_PENDRIX: 'text',
  TEAM_CORVENA_ORG: 'text',
  KESTRANE_WATCH_OFFER_URL: 'address',
  HALVREN_PARTNER_POPUP_URL: 'address',
  RETURNS_POLICY_URL: 'address',
  PAYMENT_HOST_URL: 'address',
  PARTNER_CLUBS_URL: 'address',
  PARTNER_CLUBS_IMAGE_URL: 'address',
  COMPETITION_RULES_URL: 'address',
  SELF_SERVICE_COMPETITION_RULES_URL: 'address',
  QUIZ_FIRST_MULTIPLIER: 'text',
  QUIZ_SECOND_MULTIPLIER: 'text',
  LOCALE_FALLBACK: 'json',
  IS_DEV: 'flag',
  IS_DISABLE_CODEPUSH: 'flag',
  IS_DISABLE_GOOGLE_FIT: 'flag',
  IS_INTERNATIONAL_DEMO: 'flag',
  IS_MAKE_E2E_TEST_COMPATIBLE: 'flag',
  IS_MOCK_DATA_POINTS: 'flag',
} as const;

type Kinds = typeof SETTING_KINDS;
type Required = 'BASE_URL' | 'LOCATOR_URL';

export type Settings = { APP_EDITION: Edition } & Record<Required, string> & {
    -readonly [Name in Exclude<keyof Kinds, Required>]?: Kinds[Name] extends 'flag' ? boolean : string;
  };
