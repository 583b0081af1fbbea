import type { DateTime } from 'luxon';
import { makeAutoObservable, observableRef } from 'mobx';
import { DATE_FORMAT } from '@/core/format/datePatterns';
import { endOf, formatDate, getNowInUserZone, startOf } from '@/core/format/dates';
import { getRootStore } from '@/core/rootStore';
import { type PeriodParams, type PeriodType, periodTypes } from './contract';

const LIMIT_DAYS_GO_BACKWARDS = 30;
const LIMIT_WEEKS_GO_BACKWARDS = 12;
const LIMIT_MONTHS_GO_BACKWARDS = 12;

const SPANS = {
  [periodTypes.DAILY]: { unit: 'day', limit: LIMIT_DAYS_GO_BACKWARDS },
  [periodTypes.WEEKLY]: { unit: 'week', limit: LIMIT_WEEKS_GO_BACKWARDS },
  [periodTypes.MONTHLY]: { unit: 'month', limit: LIMIT_MONTHS_GO_BACKWARDS },
} as const;

/** A day, a week or a month in the user's zone, paged between the present one and a limit in the past. */
export class Period {
  selectedPeriodType: PeriodType = periodTypes.DAILY;
  periodFrom: DateTime = startOf('day');
  isCanGoBackwards = true;
  isCanGoForward = false;
  /** Paging back also stops at the period that holds this day. */
  earliestDay: DateTime | undefined = undefined;

  /** @param fixedPattern The pattern of the dates, in place of the user's. */
  constructor(readonly fixedPattern?: string) {
    makeAutoObservable(this, { periodFrom: observableRef, earliestDay: observableRef }, { autoBind: true });
  }

  /** A day has no end of its own. */
  get periodTo(): DateTime | undefined {
    const { unit } = SPANS[this.selectedPeriodType];
    return unit === 'day' ? undefined : endOf(unit, this.periodFrom);
  }

  get params(): PeriodParams {
    const pattern = this.fixedPattern ?? (getRootStore().userInfoStore.dateFormat || DATE_FORMAT);
    return {
      periodType: this.selectedPeriodType,
      periodFrom: formatDate(this.periodFrom, pattern),
      periodTo: formatDate(this.periodTo, pattern) || null,
    };
  }

  /** Goes to today, this week or this month. */
  resetPeriod(periodType: PeriodType) {
    this.selectedPeriodType = periodType;
    this.periodFrom = startOf(SPANS[periodType].unit);
    this.isCanGoBackwards = true;
    this.isCanGoForward = false;
  }

  /** Whether the period was the present one when it was chosen, and is over by now. */
  hasEnded(): boolean {
    return !this.isCanGoForward && this.periodFrom < startOf(SPANS[this.selectedPeriodType].unit);
  }

  move(steps: 1 | -1) {
    const { unit } = SPANS[this.selectedPeriodType];
    this.periodFrom = this.periodFrom.plus({ [unit]: steps });
    this.isCanGoBackwards = !this.shouldDisableBackward();
    this.isCanGoForward = this.periodFrom < startOf(unit);
  }

  private shouldDisableBackward(): boolean {
    const { unit, limit } = SPANS[this.selectedPeriodType];
    const now = getNowInUserZone();
    if (this.periodFrom <= startOf(unit, now.minus({ [unit]: limit }))) return true;
    if (!this.earliestDay) return false;
    if (unit === 'week' && this.earliestDay.hasSame(now, 'day')) return true;
    return startOf(unit, this.earliestDay).hasSame(this.periodFrom, 'day');
  }
}
