import type { CompetitionProgress } from './contract';

export const competitionTypes = {
  AVG_STEPS_BETWEEN_GROUPS: 1,
  SUM_OF_STEPS_PERSONAL: 2,
  AVG_STEPS_PERSONAL: 3,
  IMPROVEMENT_STEPS_PERSONAL: 4,
  IMPROVEMENT_STEPS_BETWEEN_GROUPS: 5,
} as const;

/** One of `competitionTypes`, as a number or as its text. */
export type CompetitionType = number | string | undefined;

/**
 * Who competes with whom.
 * @provisional The numbers.
 */
export const relationParticipantsTypes = { GROUP_VS_GROUP: 1, USER_VS_SEGMENT: 2, USER_VS_GROUP: 3 } as const;

/** Whether a competition is of one of the named types. */
export const isOfType = (type: CompetitionType, ...names: (keyof typeof competitionTypes)[]) =>
  names.some((name) => competitionTypes[name] === Number(type));

export const isGroupCompetition = (type: CompetitionType) =>
  isOfType(type, 'AVG_STEPS_BETWEEN_GROUPS', 'IMPROVEMENT_STEPS_BETWEEN_GROUPS');

export const isPersonalCompetition = (type: CompetitionType) =>
  isOfType(type, 'SUM_OF_STEPS_PERSONAL', 'AVG_STEPS_PERSONAL', 'IMPROVEMENT_STEPS_PERSONAL');

/** In these, every `steps` field carries a signed percentage. */
export const isImprovementCompetition = (type: CompetitionType) =>
  isOfType(type, 'IMPROVEMENT_STEPS_PERSONAL', 'IMPROVEMENT_STEPS_BETWEEN_GROUPS');

/** "processing" is the time between the end and the publishing of the winners. */
export function getCompetitionState({
  isBeforeCompetition,
  isCompetitionOver,
  competitionWinners,
}: CompetitionProgress) {
  if (isBeforeCompetition) return 'before';
  if (competitionWinners) return 'over';
  return isCompetitionOver ? 'processing' : 'ongoing';
}
