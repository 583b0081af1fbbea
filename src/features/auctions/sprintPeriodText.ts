import { getDiff, getNow, isToday } from '@/core/format/dates';
import { t } from '@/core/i18n/t';

function getPeriod(since: string) {
  const months = getDiff(getNow(), since, 'months');
  const unit = months > 0 ? 'month' : 'day';
  const count = months > 0 ? months : getDiff(getNow(), since, 'days');
  if (count < 1) return { wording: isToday(since) ? 'today' : 'day', count } as const;
  const wording = count === 1 ? unit : count === 2 ? (`${unit}s.two` as const) : (`${unit}s` as const);
  return { wording, count } as const;
}

/** For how long a sprint has been counting coins, in whole months or else in days: a short line, or a sentence. */
export function getSprintAuctionPeriodText(coinsEffectiveFrom: string, isPopover = false): string {
  const { wording, count } = getPeriod(coinsEffectiveFrom);
  const form = isPopover ? 'explanation.popover' : 'sprintNew';
  return t(`couponTypes:auctionType.${form}.${wording}`, { months: count, days: count });
}
