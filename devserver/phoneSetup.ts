import type { StoredUserInfo } from '@/core/user/userInfo';
import type { Edition, Settings } from '@/platform/settings/types';
import type { PhoneChanges, PhoneSetup } from '@/platform/simulator/types';
import { features } from './api/handlers';
import { type Language, localeOf } from './localized';
import { demoMember, logIn } from './people/members';
import { userInfoOf } from './people/userInfo';
import type { World } from './world';

const PHONE_LOCALES = { he: 'he-IL', en: 'en-US', ar: 'ar-IL' } satisfies Record<Language, string>;

const ALL_GRANTED = {
  steps: 'granted',
  motion: 'granted',
  heartRate: 'granted',
  location: 'granted',
  notifications: 'granted',
  camera: 'granted',
  photos: 'granted',
} as const;

export interface Start {
  edition: Edition;
  /** Installs the app afresh: signed in as the demo member, or for a first start. Without it, storage is kept. */
  user?: 'demo' | 'none';
  language?: Language;
  phone?: PhoneChanges;
  /** What the operator's content server holds: nothing, or a plate for each file that it may hold. */
  content?: 'plates';
  settings?: Partial<Settings>;
  /** Laid over the stored user-info record: the flags that only the device keeps. */
  stored?: StoredUserInfo;
}

function settingsOf(world: World, { edition, content }: Start): Settings {
  const { origin } = world;
  const own: Settings = {
    APP_EDITION: edition,
    ENVIRONMENT_TYPE: 'development',
    BASE_URL: `${origin}/api/`,
    LOCATOR_URL: `${origin}/locator`,
    CONNECTIVITY_PROBE_URL: `${origin}/probe`,
    LOG_URL: `${origin}/logs`,
    ...(content && { CONTENT_URL: `${origin}/content/${content}/` }),
    PLAY_SERVICES_STORE_URL: 'https://play.google.com/store/apps/details?id=com.google.android.gms',
  };
  return Object.assign(own, ...features.map((feature) => feature.settings?.(world)));
}

function installation(
  world: World,
  { edition, user, language, stored }: Start,
): { record?: object; phone: PhoneChanges } {
  if (user === 'demo') {
    const member = logIn(demoMember(world, edition));
    member.language = language ?? member.language;
    const record = { ...userInfoOf(world, member), localeInfo: localeOf(member.language), ...stored };
    // Whoever is signed in has had the phone count for long.
    const phone = { locale: PHONE_LOCALES[member.language], permissions: ALL_GRANTED, stepsRecordedFrom: 0 };
    return { record, phone };
  }
  if (!language) return { record: stored, phone: {} };
  return {
    record: { language, localeInfo: localeOf(language), ...stored },
    phone: { locale: PHONE_LOCALES[language] },
  };
}

/** This server's locator would lead the app back here. */
const locatorOf = ({ BASE_URL }: Partial<Settings> = {}) => BASE_URL && { LOCATOR_URL: `${BASE_URL}locator` };

/** What the simulated phone is given to start an edition against this server, or against that of `settings`. */
export function phoneSetupOf(world: World, start: Start): PhoneSetup {
  const settings = { ...settingsOf(world, start), ...locatorOf(start.settings), ...start.settings };
  if (!start.user) return { settings, phone: start.phone };

  const { record, phone } = installation(world, start);
  return {
    settings,
    install: record ? { USER_INFO: JSON.stringify(record) } : {},
    phone: { ...phone, ...start.phone, permissions: { ...phone.permissions, ...start.phone?.permissions } },
  };
}
