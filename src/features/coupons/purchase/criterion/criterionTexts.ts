import { getIsCorvenaOrg } from '@/core/appTypes';
import { DATE_FORMAT_DB } from '@/core/format/datePatterns';
import { formatDate, getNow } from '@/core/format/dates';
import { formatAverage, formatSteps, formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { type Gender, genderTexts } from '@/core/user/gender';
import { type CriterionInfo, type CriterionRefusal, criterionTypes as types, type ImprovementData } from './contract';

// A missing count stays missing, so that the text shows its placeholder.
const withCommas = (steps: number | undefined) => (steps == null ? undefined : formatAverage(steps));

/** The record and improvement challenges, which measure the user against their own past. */
export const isImprovementChallenge = (criterionType = 0) =>
  criterionType >= types.RECORD_BEST_STEPS_IN_PERIOD && criterionType <= types.IMPROVEMENT_SEQUENCE_IN_PERIOD;

/** How far the user's run of days has come. */
export function getCriterionNotMetRegularText({
  daysSuccessionCount,
  successionFirstDay,
  criterionSteps,
}: CriterionInfo) {
  const steps = withCommas(criterionSteps);
  const isFirstDay = (daysAgo: number) =>
    daysSuccessionCount === 1 &&
    successionFirstDay === formatDate(getNow().minus({ days: daysAgo }).toISODate(), DATE_FORMAT_DB, 'en');
  if (isFirstDay(0)) return t('couponInfo:uiStoreCouponInfo.todayText', { steps });
  if (isFirstDay(1)) return t('couponInfo:uiStoreCouponInfo.yesterdayText', { steps });
  return t('couponInfo:uiStoreCouponInfo.total', { daysSuccessionCount, criterionSteps: steps });
}

/** What the challenge asks. */
export function getDefaultSmallText(criterion: CriterionInfo, segmentId: number | null | undefined): string {
  const { criterionType, daysSuccession: days, daysRange, criterionSteps } = criterion;
  const steps = criterionSteps == null ? undefined : formatSteps(criterionSteps);
  const aboutGoal = (text: string) =>
    getIsCorvenaOrg() ? t('CorvenaOrg:CouponInfo:modalCriterionNotMet.smallText') : text;
  const percentageText = () => aboutGoal(t('couponInfo:modalCriterionNotMet.percentageDailyGoal.smallText'));

  switch (criterionType) {
    case types.DAILY_GOAL:
    case types.DOUBLE_DAILY_GOAL:
      return aboutGoal(t('couponInfo:modalCriterionNotMet.dailyGoal.smallText', { days }, segmentId));
    case types.DAILY_GOAL_NOT_IN_A_ROW:
      if (segmentId === HALVREN_SEGMENT_ID) return percentageText();
      return aboutGoal(t('couponInfo:modalCriterionNotMet.dailyGoalNotInARow.smallText', { days }, segmentId));
    case types.PERCENTAGE_GOAL_STEPS_IN_DAYS:
      return percentageText();
    case types.SUM_STEPS_IN_DAYS:
      return t('couponInfo:modalCriterionNotMet.sumStepsInDays.smallText', { steps, days: daysRange });
    default:
      return t('couponInfo:modalCriterionNotMet.smallText', { days, steps });
  }
}

function getStepsRecordCriterionText(gender: Gender | null | undefined, record: number | null | undefined) {
  const variant = gender && genderTexts[gender];
  if (!variant || !record) return undefined;
  return t(`couponInfo:modalCriterionNotMet.recordChallenge.gender.${variant}`, { steps: formatWithCommas(record) });
}

function getSmallTextForSequenceImprovementChallenge(data: ImprovementData = {}) {
  const key = 'couponInfo:modalCriterionNotMet.improvementSequenceInPeriod';
  const improvedDays = data.extraImprovementData?.currentSequenceLength;
  const steps = data.numberOfStepsRequiredForStreak;
  const parameters = { improvedDays, steps, days: data.generalChallengeInfo?.sequenceLengthInDays };
  if (improvedDays === 0) return t(`${key}.smallText`, parameters);

  const state = steps && steps > 0 && improvedDays ? 'notEnoughImprovement' : 'richedDailyImprovement';
  return t(`${key}.${state}${improvedDays === 1 ? '.oneDay' : ''}.smallText`, parameters);
}

interface SmallTextFacts {
  /** What a challenge without a text of its own shows. */
  smallText: string;
  extraInfo: CriterionRefusal;
  gender?: Gender | null;
  isFromAlreadyPurchased?: boolean;
}

/** The small print of a criterion modal; a record or improvement challenge tells where the user stands. */
export function getSmallTextByCriterionType({ smallText, extraInfo, gender, isFromAlreadyPurchased }: SmallTextFacts) {
  const { criterionInfo = {}, improvementData, couponWasAlreadyPurchasedToday } = extraInfo;
  const { criterionType } = criterionInfo;
  if (!isImprovementChallenge(criterionType)) return smallText;
  if (criterionType === types.RECORD_BEST_STEPS_IN_PERIOD)
    return getStepsRecordCriterionText(gender, criterionInfo.previousRecordStepsCount);
  if (couponWasAlreadyPurchasedToday) return undefined;

  const counts = isFromAlreadyPurchased ? extraInfo : criterionInfo.extraInfo;
  if (criterionType === types.TOTAL_STEPS_IN_PERIOD_IMPROVEMENT) {
    const steps = withCommas(counts?.stepsLeftToBeatTheChallenge);
    return t('couponInfo:modalCriterionMet.totalStepsInPeriodChallenge.smallText', { steps });
  }
  if (criterionType === types.AVERAGE_STEPS_IN_PERIOD_IMPROVEMENT) {
    const parameters = { steps: withCommas(counts?.averageStepsInCurrentPeriod), days: counts?.daysInCurrentPeriod };
    return t('couponInfo:modalCriterionMet.averageStepsInPeriodChallenge.smallText', parameters);
  }
  return getSmallTextForSequenceImprovementChallenge(improvementData ?? criterionInfo.extraInfo);
}

/** The line under the title of a challenge that is not done yet. */
export function getCriterionNotMetDescription(criterion: CriterionInfo): string {
  const { criterionType, daysSuccessionCount, criterionSteps, stepsWalked, percentage } = criterion;
  if (criterionType === types.SUM_STEPS_IN_DAYS && stepsWalked != null)
    return t('couponInfo:modalCriterionNotMet.sumStepsInDays.description', { steps: formatSteps(stepsWalked) });
  if (criterionType === types.PERCENTAGE_GOAL_STEPS_IN_DAYS && percentage)
    return t('couponInfo:modalCriterionNotMet.percentageDailyGoal.description', { percentage });
  if (isImprovementChallenge(criterionType) || !daysSuccessionCount)
    return t('couponInfo:modalCriterionNotMet.description');
  if (!criterionSteps) return t('couponInfo:modalCriterionNotMet.dailyGoal.description', { days: daysSuccessionCount });
  return getCriterionNotMetRegularText(criterion);
}
