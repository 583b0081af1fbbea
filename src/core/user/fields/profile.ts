import type { Language, LocaleInfo } from '@/core/i18n/languages';
import type { GenderText } from '@/resources/texts/types';
import type { Gender } from '../gender';
import { optional } from './optional';

/** The session, who the user is, and what they own. */
export const profileFields = {
  /** The session. The app sends it as `Authorization: Bearer <token>` from then on. */
  token: optional<string>(),
  /** For the chat service; a user without one has no chat. */
  chatToken: optional<string>(),
  userId: optional<number>(),
  /** Names the user in support tickets. */
  externalUserId: optional<string>(),
  idNum: optional<string>(),
  name: '',
  email: optional<string>(),
  userPhone: optional<string>(),
  gender: optional<Gender>(),
  genderText: optional<GenderText>(),
  /** An ISO date. */
  birthDate: optional<string>(),
  userImageUrl: optional<string>(),
  /** Epoch milliseconds. */
  createdAt: optional<number>(),
  userTestGroup: optional<number | string>(),
  isAdmin: false,
  isCanSeeVersion: false,
  /** Until this is true, the app asks the user to verify the address: send true if you verify none. */
  isEmailVerified: false,
  isSensor: false,
  /** The native log events of this user go to the log service. */
  isLogSpecificUser: false,
  isUnderage: false,
  isPublicProfile: false,
  isMailingListOptIn: false,
  /**
   * The user agreed that their details are passed to their organisation. Where `segmentFeatures` say
   * `shouldConfirmPassInfoOrg`, the home asks until this is true.
   */
  isConfirmedPassInfo: false,

  /** Changes the language that the user has chosen on the phone. Without it that stays. */
  localeInfo: optional<LocaleInfo>(),
  /** The one that the server remembers. A phone that has a `localeInfo` keeps to that. */
  language: optional<Language>(),

  /** The balance. It may carry a fraction; without it the last one stays. */
  coinsTotal: 0,
  fitCreditTotal: 0,
};
