import { formatDate, getDiff, isToday } from '@/core/format/dates';
import { t } from '@/core/i18n/t';

/** When a member's steps were last synced. The date gives way to "over a week ago" only after two whole weeks. */
export function getLastStepsDateLabel(date: string | undefined): string {
  if (!date) return t('competitions:neverSynced');
  if (getDiff(Date.now(), date, 'weeks') > 1) return t('corvenaOrg:competitions.myGroupModal.dateLabel.week');
  return isToday(date) ? t('corvenaOrg:competitions.myGroupModal.dateLabel.today') : formatDate(date, 'DD/MM/YY');
}
