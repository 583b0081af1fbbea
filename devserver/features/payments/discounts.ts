import { toHundredths } from '@/core/math';
import { errorCodesDiscount as codes } from '@/features/payments/contract';
import type { Call } from '../../api/feature';
import { slice, type World } from '../../world';

export const DISCOUNT_CODE = 'WALK20';
export const DISCOUNT_PERCENT = 20;
const EXPIRED_CODE = 'WINTER';

/** Who has paid with the code, which is good for one purchase. */
export const discountUseOf = slice((_world: World): { userId?: number } => ({}));

/** Why a code is not accepted, if it is not. */
export function findDiscountError(code: string, { world, member }: Call): number | undefined {
  if (code.toUpperCase() === EXPIRED_CODE) return codes.CODE_EXPIRED;
  if (code.toUpperCase() !== DISCOUNT_CODE) return codes.WRONG_CODE;
  const { userId } = discountUseOf(world);
  if (userId === undefined) return undefined;
  return userId === member.userId ? codes.CODE_WAS_ACTIVATED_BY_YOU : codes.CODE_WAS_ACTIVATED;
}

export const discountOn = (shekels: number) => toHundredths((shekels * DISCOUNT_PERCENT) / 100);
