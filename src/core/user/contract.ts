/*
 * Adds this area's calls to the shared `ServerFunctions` map, where a call's name fixes its
 * `params` and `answer`. It is types only and leaves nothing at run time.
 */
import type { Language } from '@/core/i18n/languages';
import type { Acknowledgement, ServerResult } from '@/core/server/functions';

export interface GlobalSupportContact {
  supportGlobalEmailHeb: string;
  supportGlobalEmailEng: string;
}

/**
 * The imports above make this file a module, so this block extends the existing interface instead
 * of declaring a new module. Declaring a key again with another type does not compile.
 */
declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** Ends the token that it comes with. */
    'screens/settings/userLoggedOut': { params: void; answer: Acknowledgement };
    sendverification: { params: void; answer: Acknowledgement };
    /** @changing */
    setispublicprofile: { params: { isPublicProfile: boolean }; answer: Acknowledgement };
    /** @changing */
    'screens/settings/setMailingListOptIn': { params: { isMailingListOptIn: boolean }; answer: Acknowledgement };
    /** @changing */
    'screens/settings/changeUserLanguage': { params: { language: Language }; answer: Acknowledgement };
    /** @provisional */
    'screens/home/getSubSegmentId': { params: void; answer: { subSegmentId?: number } };
    /** @provisional */
    'screens/login/getGlobalSupportContact': { params: void; answer: ServerResult<GlobalSupportContact> };
  }
}
