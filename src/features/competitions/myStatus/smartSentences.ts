/*
 * Picks the encouraging sentence for a competitor and fills in the distance to the next place. The
 * competition type selects a set of texts, then first place or the rank selects one text from the
 * set. Improvement competitions express the distance as a percentage, the others as an average.
 */
import { formatAverage, formatWithCommas } from '@/core/format/numbers';
import { t, type TextKey } from '@/core/i18n/t';
import { toTenths } from '@/core/math';
import {
  type CompetitionType,
  competitionTypes,
  isGroupCompetition,
  isImprovementCompetition,
} from '../competitionTypes';
import type { SmartSentenceParams } from '../contract';

interface Wording {
  first: TextKey;
  /** In first place, with nobody in second. */
  firstAlone: TextKey;
  /**
   * Both ends are inclusive. The first match wins, so bands should not overlap.
   */
  bands: { from: number; to: number; key: TextKey }[];
  behind: TextKey;
}

/**
 * Types without an entry give undefined at run time, although the Record type does not say so; the
 * lookup below has to check for it.
 */
const WORDINGS: Record<number, Wording> = {
  [competitionTypes.AVG_STEPS_BETWEEN_GROUPS]: {
    first: 'corvenaOrg:competitions.myGroupModal.smartSentence.position.1',
    firstAlone: 'corvenaOrg:competitions.myGroupModal.smartSentence.position.1.noSecondPlaceInRedis',
    bands: [{ from: 2, to: 3, key: 'corvenaOrg:competitions.myGroupModal.smartSentence.position.2To3' }],
    behind: 'corvenaOrg:competitions.myGroupModal.smartSentence.position.Above4',
  },
  [competitionTypes.IMPROVEMENT_STEPS_BETWEEN_GROUPS]: {
    first: 'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.1',
    firstAlone: 'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.1.noSecondPlaceInRedis',
    bands: [{ from: 2, to: 3, key: 'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.2To3' }],
    behind: 'corvenaOrg:competitions:improvement.myGroupModal.smartSentence.position.Above4',
  },
  [competitionTypes.IMPROVEMENT_STEPS_PERSONAL]: {
    first: 'corvenaOrg:competitions.myPersonalModal.smartSentence.position.1',
    firstAlone: 'corvenaOrg:competitions.myPersonalModal.smartSentence.position.1.noSecondPlaceInRedis',
    bands: [
      { from: 2, to: 10, key: 'corvenaOrg:competitions.myPersonalModal.smartSentence.position.2to10.percentage' },
      { from: 11, to: 20, key: 'corvenaOrg:competitions.myPersonalModal.smartSentence.position.11to20.percentage' },
    ],
    behind: 'corvenaOrg:competitions.myPersonalModal.smartSentence.behindPosition20.percentages',
  },
};

/** Where a competitor stands and, unless it is first, how many steps it takes to move up. */
export function getSmartSentence(
  type: CompetitionType,
  rank: number | undefined,
  params: SmartSentenceParams | undefined,
): { sentence: string; stepsToDo?: string } | undefined {
  const wording = WORDINGS[Number(type)];
  // Without a delta only first place can be worded. Past this line params is known to exist.
  if (!wording || (params?.deltaParam == null && !params?.isFirstPosition)) return undefined;
  const { isFirstPosition, groupNameInSecondPosition, personInSecondPosition, deltaParam } = params;
  // A small delta that rounds to 0 tenths, such as 0.04, is shown as 0.1.
  const isPercentage = isImprovementCompetition(type);
  // "Another 0%" would be no way up.
  const percentage = deltaParam && (toTenths(deltaParam) || 0.1);
  const delta = isPercentage ? formatWithCommas(percentage) : formatAverage(deltaParam);

  if (isFirstPosition) {
    // Holds a name, not a boolean: a missing name selects the text for a leader with nobody
    // behind.
    const hasSecond = isGroupCompetition(type) ? groupNameInSecondPosition : personInSecondPosition;
    return { sentence: t(hasSecond ? wording.first : wording.firstAlone, { delta, groupNameInSecondPosition }) };
  }
  // In the personal competition rank 12 falls in the 11 to 20 band and rank 21 in none, so it
  // takes the "behind" text. An undefined rank becomes NaN, matches no band and ends there too.
  const band = wording.bands.find(({ from, to }) => Number(rank) >= from && Number(rank) <= to);
  // The texts may call the distance either delta or percentage, so it is passed under both names.
  // The steps to do come from a figure of their own, not from the delta.
  return {
    sentence: t(band?.key ?? wording.behind, { delta, percentage: delta }),
    stepsToDo: formatAverage(params.amountOfStepsParam),
  };
}
