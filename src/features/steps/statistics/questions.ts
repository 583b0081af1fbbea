import { t } from '@/core/i18n/t';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { type Period, PERIOD_DAILY, PERIOD_MONTHLY, PERIOD_WEEKLY } from './contract';
import { STRIP_ELEMENT_ALL_USERS_IN_PENDRIX, STRIP_ELEMENT_ME, type StripElement } from './stripElements';

const PERIOD_QUESTIONS = {
  [PERIOD_DAILY]: 'statistics:getTextLabels.daily',
  [PERIOD_WEEKLY]: 'statistics:getTextLabels.weekly',
  [PERIOD_MONTHLY]: 'statistics:getTextLabels.monthly',
} as const;

function getTotalQuestion({ type, text }: StripElement, { segmentId, subSegmentName }: UserInfoStore): string {
  if (type === STRIP_ELEMENT_ME) return t('statistics:getTextLabels.text1');
  if (type !== STRIP_ELEMENT_ALL_USERS_IN_PENDRIX) return t('statistics:getTextLabels.text3', { name: text });
  return subSegmentName
    ? t('statistics:getTextLabels.howManyStepsWithSubSegment', { subSegmentName })
    : t('statistics:getTextLabels.text2', null, segmentId);
}

/** The headings of the screen's sections, worded for the user alone or for many. */
export function getQuestions(about: StripElement, period: Period, user: UserInfoStore) {
  const isMe = about.type === STRIP_ELEMENT_ME;
  const noun = t(isMe ? 'statistics:getTextLabels.text11' : 'statistics:getTextLabels.text22');
  return {
    total: getTotalQuestion(about, user),
    bars: t(PERIOD_QUESTIONS[period], { noun }),
    earnings: t(isMe ? 'statistics:getTextLabels.text4' : 'statistics:getTextLabels.text5'),
    impact: t(isMe ? 'statistics:getTextLabels.text6' : 'statistics:getTextLabels.text7'),
  };
}
