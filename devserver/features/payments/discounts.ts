import { toHundredths } from '@/core/math';
import { errorCodesDiscount as codes } from '@/features/payments/contract';
import type { Call } from '../../api/feature';
import { slice, type World } from '../../world';

export const DISCOUNT_CODE = 'WALK20';
/** Pays for the whole coupon. */
export const FREE_CODE = 'WALK100';
const EXPIRED_CODE = 'WINTER';

const percents = new Map([
  [DISCOUNT_CODE, 20],
  [FREE_CODE, 100],
]);

/** Who has paid with which code. Each is good for one purchase. */
export const discountUsesOf = slice((_world: World) => new Map<string, number>());

export const percentOf = (code: string) => percents.get(code.toUpperCase()) ?? 0;

/** Why a code is not accepted, if it is not. */
export function findDiscountError(code: string, { world, member }: Call): number | undefined {
  if (code.toUpperCase() === EXPIRED_CODE) return codes.CODE_EXPIRED;
  if (!percentOf(code)) return codes.WRONG_CODE;
  const userId = discountUsesOf(world).get(code.toUpperCase());
  if (userId === undefined) return undefined;
  return userId === member.userId ? codes.CODE_WAS_ACTIVATED_BY_YOU : codes.CODE_WAS_ACTIVATED;
}

export const discountOn = (shekels: number, code: string) => toHundredths((shekels * percentOf(code)) / 100);
