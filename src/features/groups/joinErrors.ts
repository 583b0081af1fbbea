import type { TextKey } from '@/core/i18n/t';
import { joinGroupErrorCodes } from './contract';

const ERROR_TEXTS: Record<number, TextKey> = {
  [joinGroupErrorCodes.GROUP_DOESNT_EXIST]: 'Groups:searchGroup.ModalJoinGroupBody.GROUP_DOESNT_EXIST',
  [joinGroupErrorCodes.INCORRECT_PASSWORD]: 'Groups:searchGroup.ModalJoinGroupBody.INCORRECT_PASSWORD',
  [joinGroupErrorCodes.JOIN_GROUP_IS_NOT_ALLOWED]: 'Groups:searchGroup.ModalJoinGroupBody.JOIN_GROUP_IS_NOT_ALLOWED',
  [joinGroupErrorCodes.PASSWORD_EMPTY]: 'Groups:searchGroup.ModalJoinGroupBody.PASSWORD_EMPTY',
};

/** The text of a refused join. */
export const getJoinErrorKey = (code = 0): TextKey =>
  ERROR_TEXTS[code] ?? 'Groups:searchGroup.ModalJoinGroupBody.default';
