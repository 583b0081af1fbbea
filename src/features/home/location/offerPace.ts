import { getDiff, getNow } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { LocationReport } from '@/features/onboarding/contract';

const DAYS_AFTER_OFFER = 7;
const DAYS_AFTER_ANSWER = 30;

/** The last report, as the home data gives it back. */
export interface LastLocationReport {
  shownAt?: string;
  isFromScreen?: boolean;
}

const havePassed = (days: number, since: string | undefined) => !since || getDiff(getNow(), since, 'days') >= days;

/** Whether the home's modal is due: a week after it went unanswered, a month after an answer. */
export function getShouldShowNewLocationModal(record: LastLocationReport | null | undefined): boolean {
  return havePassed(record?.isFromScreen ? DAYS_AFTER_OFFER : DAYS_AFTER_ANSWER, record?.shownAt);
}

/** Whether the modal of a resume is due. */
export const getShouldShowPopup = (shownAt: string | undefined) => havePassed(DAYS_AFTER_OFFER, shownAt);

/** Tells the server that a location modal was offered or answered, which paces the next offer. */
export function setLocationPopupShownAt(report?: LocationReport): void {
  httpCall('setlocationpopupshownat', report).catch((error: unknown) => logException(error, 'setLocationPopupShownAt'));
}
