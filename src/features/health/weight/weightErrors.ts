import { t, type TextKey } from '@/core/i18n/t';
import { type TypedNumber, validateWeight } from '@/core/validation/measurementLimits';
import { userBmiCardErrorCodes as codes } from '../contract';

const errorKeys: Record<number, TextKey> = {
  [codes.ERROR_TYPE_USER_WEIGHT_INVALID]: 'BMICalculator:inputScreen:errorMessageWeightWrong',
  [codes.ERROR_TYPE_USER_WEIGHT_EMPTY]: 'BMICalculator:inputScreen:errorMessageWeight',
  [codes.ERROR_TYPE_OTHER]: 'Common:Error',
};

export function getUpdateBmiErrorText(errorCode: number): string | null {
  const key = errorKeys[errorCode];
  return key ? t(key) : null;
}

/** What is wrong with a typed weight, if anything. */
export function getErrorCodeWeight(weight: TypedNumber): string | undefined {
  if (!weight) return t('BMICalculator:inputScreen:errorMessageWeight');
  return validateWeight(weight) ? undefined : t('BMICalculator:inputScreen:errorMessageWeightWrong');
}
