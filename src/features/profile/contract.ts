import type { Acknowledgement, ServerRefusal, ServerResult } from '@/core/server/functions';
import type { Gender } from '@/core/user/gender';
import type { Answers } from '@/features/signup/questionnaire/contract';

/** @provisional */
export const errorCodesEmail = { NOT_VALID: 1, TAKEN: 2 } as const;

/** @provisional */
export const errorCodesPhone = { ERROR_PHONE_CHECK_ID_FAILED: 1, ERROR_PHONE_LIMIT_REACHED: 2 } as const;

/** @provisional */
export interface PersonalDetails {
  name?: string;
  phoneNumber?: string;
  gender?: Gender;
  birthYear?: string;
  /** An ISO date. */
  birthDate?: string;
  isMailingListOptIn?: boolean;
}

export type HealthAnswers = Pick<
  Answers,
  'gender' | 'birthYear' | 'weight' | 'height' | 'isSmoking' | 'smokingWorkshop'
>;

/** The server may hold as a number what was typed. */
type SavedAnswers = Omit<HealthAnswers, 'birthYear' | 'weight' | 'height'> &
  Partial<Record<'birthYear' | 'weight' | 'height', string | number>>;

/** The birth date that the server holds after a save, which a change of the year alone also moves. */
type SaveResult = ServerResult<{ birthDate?: string } | undefined>;

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** Also mails a verification link to the new address. A refusal's code is one of `errorCodesEmail`. @changing */
    changeEmail: { params: { email: string }; answer: ServerResult };
    /** @provisional */
    'screens/personalDetails/getCity': { params: void; answer: ServerResult<{ cityName?: string }> };
    /** @changing @provisional Takes only the details that changed. */
    'screens/personalDetails/saveDetails': { params: PersonalDetails; answer: SaveResult };
    /** @provisional */
    'screens/personalDetails/getQuestionnaire': { params: void; answer: ServerResult<SavedAnswers> };
    /** @changing @provisional */
    'screens/personalDetails/saveQuestionnaire': { params: HealthAnswers; answer: SaveResult };
    /** @changing @provisional */
    'screens/personalDetails/changeName': { params: { name: string }; answer: ServerResult };
    /** A refusal's code is one of `errorCodesPhone`. @changing @provisional It may arrive as its text. */
    'screens/personalDetails/changePhoneNumber': {
      params: { phoneNumber: string };
      answer: ServerResult<undefined, number | string>;
    };
    /** @changing @provisional The answer's layout. `userImage` is the picture as Base64. */
    'screens/personalDetails/saveUserImage': {
      params: { userImage: string };
      answer: ServerResult<{ userImageUrl: string }>;
    };
    /** @changing */
    'screens/personalDetails/deleteUserImage': { params: void; answer: Acknowledgement };
    'screens/interests/getInterests': {
      params: void;
      answer: { isSuccess?: true; interests?: number[] } | ServerRefusal;
    };
    /** @changing */
    'screens/interests/setInterests': { params: { interestsArray: number[] }; answer: Acknowledgement };
    /** @changing @provisional */
    'screens/settings/deleteAccount': { params: void; answer: ServerResult };
  }
}
