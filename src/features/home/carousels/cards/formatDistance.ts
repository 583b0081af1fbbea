import { trimAfterOneDecimal, trimDecimal } from '@/core/format/numbers';
import { lengthUnits } from '@/core/format/units';
import { t } from '@/core/i18n/t';

const METRES_PER_MILE = 1600;

/** A distance in metres, in the user's unit. No distance is the empty text. */
export function formatDistance(distance: number | null | undefined, unit?: string): string {
  if (!distance) return '';
  if (unit === lengthUnits.MI)
    return t('common:formatDistance.mi', { distance: trimAfterOneDecimal(distance / METRES_PER_MILE) });
  return distance >= 1000
    ? `${trimAfterOneDecimal(distance / 1000)} ${t('common:formatDistance.km')}`
    : `${trimDecimal(distance)} ${t('common:formatDistance.m')}`;
}
