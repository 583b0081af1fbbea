/*
 * Ties the profile routes to their screens and types the params that two of those routes take. A
 * loader imports its screen's module only when it is called, so this table pulls in no screen code
 * by itself. A route holds either one loader or an object with a default loader and one for
 * MEROVA.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { IconName } from '@/ui/Icon';

/**
 * Carries functions as well as plain values, so these params would not survive being turned into
 * JSON or a link.
 */
interface FieldEditorParams {
  value?: string | number | null;
  label: string;
  icon?: IconName;
  keyboardType?: 'default' | 'number-pad' | 'numeric' | 'email-address';
  /** Keeps only the digits of what is typed. */
  isNumeric?: boolean;
  /** Cleans what is typed. */
  removeSpecialCharacters?: (text: string) => string;
  /** The text of the first rule that the value breaks; nothing accepts it. */
  getErrorCode: (value: string) => string | undefined;
  /** Gets the accepted value on save. */
  onChange: (value: string) => unknown;
}

/**
 * Merges into the RouteParams declared in that module, so the path here has to keep naming it.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [routes.SET_PERSONAL_DETAILS]: FieldEditorParams;
    /** The organisation's own terms win over this link. */
    [routes.TERMS]: { termsAndConditionsLink?: string };
  }
}

export const profileScreens: Screens = {
  [routes.PERSONAL_DETAILS]: {
    // The import yields the whole module, so the named export is picked from it; renaming a screen
    // means changing its loader too.
    default: async () => (await import('./details/ScreenPersonalDetails')).ScreenPersonalDetails,
    MEROVA: async () =>
      (await import('./merova/questionnaire/ScreenMerovaPersonalDetails')).ScreenMerovaPersonalDetails,
  },
  [routes.CHANGE_EMAIL]: {
    default: async () => (await import('./changeEmail/ScreenChangeEmail')).ScreenChangeEmail,
    MEROVA: async () => (await import('./merova/account/MerovaScreenChangeEmail')).MerovaScreenChangeEmail,
  },
  [routes.SET_PERSONAL_DETAILS]: async () =>
    (await import('./editor/ScreenSetPersonalDetails')).ScreenSetPersonalDetails,
  [routes.PERSONAL_DETAILS_CORVENA_ORG]: async () =>
    (await import('./corvenaOrg/ScreenPersonalDetailsCorvenaOrg')).ScreenPersonalDetailsCorvenaOrg,
  [routes.EDIT_PERSONAL_DETAILS_AVATAR]: async () =>
    (await import('./avatar/ScreenEditPersonalDetailsAvatar')).ScreenEditPersonalDetailsAvatar,
  [routes.INTERESTS]: async () => (await import('./interests/ScreenInterests')).ScreenInterests,
  [routes.PRIVACY]: async () => (await import('./settings/ScreenPrivacySettings')).ScreenPrivacySettings,
  [routes.TERMS]: async () => (await import('./terms/ScreenTermsAndConditions')).ScreenTermsAndConditions,
};
