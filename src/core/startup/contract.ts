import type { Language, LocaleInfo } from '@/core/i18n/languages';
import type { Segment, SegmentLocale } from '@/core/user/segment';
import type { DeviceLocale } from '@/platform/locale/types';

export type TextByLanguage = Partial<Record<Language, string>>;

export interface MaintenanceModeInfo {
  /** On when it reads as the number 1. */
  isOn?: number | boolean | string;
  /** A mail address, or a "mailto:" or https link. */
  supportEmail?: string;
  title?: TextByLanguage;
  description?: TextByLanguage;
}

export interface LocatorRequest {
  appType: number;
  segmentId?: number;
  environmentType?: string;
  language?: string;
}

export interface LocatorAnswer {
  baseUrl?: string;
  /** Whether `baseUrl` replaces the build's own. */
  isUseRender?: boolean;
  maintenanceModeInfo?: MaintenanceModeInfo;
}

/** What the phone tells about its user's country and languages. */
export interface UserLanguageData {
  simInfo: { code: string } | null;
  deviceInfo: { locales: DeviceLocale[]; currencies: string[]; country: string | null; timeZone: string } | null;
}

export interface AppStartData {
  /** "isSyncV3" sends deposits to "screens/home/depositFitnessData/v2". */
  featureFlags?: string[];
  /** Halvren only: the app opens at the running race. */
  inRaceProgress?: boolean;
  isLoadingScreen?: boolean;
  /** The language before a log-in, in Pendrix. The other editions begin in the build's `LOCALE_FALLBACK`. */
  localeInfo?: LocaleInfo;
  maintenanceMode?: boolean;
  /** Corvena only: the tabs of a self-service organisation. */
  showSelfServiceBottomBar?: boolean;
}

/** A segment as the organisation lookup sends it. */
export interface OrganizationSegment extends Omit<Segment, 'segmentId'> {
  segment_id: number;
  /** @provisional */
  segmentLocaleSelfService?: SegmentLocale;
}

export interface OrganizationLookup {
  /** Absent when no organisation has the code. */
  segment?: OrganizationSegment;
  orgCodeRateLimiterIsExceeded?: boolean;
  shouldConfirmPassInfoOrg?: boolean;
  /** What the organisation knows its people by; with no flag, an identity number. Corvena's sign-up reads `loginIdentifier`. */
  isMobilePhone?: boolean;
  isEmployeeNumber?: boolean;
  isIdNum?: boolean;
  isUserCode?: boolean;
}

export interface ServerPicture {
  uri: string;
  ratio?: number;
  widthPercentage?: number;
  width?: number;
  height?: number;
}

/** An organisation's farewell, sent with the home data once its programme has ended. */
export interface ProgramFinishedScreenData {
  organizationLogo?: ServerPicture;
  /** One entry per line. */
  title?: string[];
  body?: string;
  bodyTextIsBold?: boolean;
  bottomImage?: ServerPicture;
  buttonColor?: string;
  buttonText?: string;
  withCorvenaBottomLogo?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    getAppStartData: { params: UserLanguageData; answer: AppStartData };
    /** Corvena's sign-up takes only codes of digits. */
    getSegmentByOrganizationCode: { params: { organizationCode: string }; answer: OrganizationLookup };
  }
}
