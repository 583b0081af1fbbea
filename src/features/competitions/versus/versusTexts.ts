import { toDateTime } from '@/core/format/dates';
import { formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { DAY_MS } from '@/core/time';
import { isGroupCompetition } from '../competitionTypes';
import type { CompetitionSides } from '../contract';

export interface Side {
  title: string | undefined;
  subtitle: string | undefined;
}

/** The user's side and the other one. */
export function getSides(competition: CompetitionSides, userName: string): [mine: Side, theirs: Side] {
  const { type, isFullSegment, myGroupName, myGroupMembersCount } = competition;
  const counted = (what: 'right.group' | 'left.group' | 'left.personal', count: number | undefined) =>
    count === undefined
      ? undefined
      : t(`CorvenaOrg:competitions.versusHeader.competitor.subtitle.${what}`, { count: formatWithCommas(count) });

  if (isGroupCompetition(type)) {
    return [
      { title: myGroupName, subtitle: counted('right.group', myGroupMembersCount) },
      {
        title: t('CorvenaOrg:competitions.versusHeader.competitor.title.allTeams'),
        subtitle: counted('left.group', competition.totalGroupsCount),
      },
    ];
  }
  const title = t('CorvenaOrg:competitions.versusHeader.competitor.title.me');
  if (isFullSegment) {
    return [
      { title, subtitle: myGroupName },
      { title: competition.organizationName, subtitle: counted('left.personal', competition.competitorsCountInOrg) },
    ];
  }
  return [
    { title, subtitle: userName },
    { title: myGroupName, subtitle: counted('left.personal', myGroupMembersCount) },
  ];
}

/** The time that a competition has left, or that it has ended. */
export function getCompetitionStatusText(daysLeft: number): string {
  if (daysLeft === 0) return t('CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.endsToday');
  if (daysLeft === 1) return t('CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.endsTomorrow');
  if (daysLeft > 1) return t('CorvenaOrg:competitions.versusHeader.daysLeftInCompetition', { daysLeft });
  return t('CorvenaOrg:competitions.versusHeader.daysLeftInCompetition.finished');
}

/** The days until the start, rounded up. Hebrew and Arabic have a word of their own for two days. */
export function getDaysToCompetitionText(startDate: string): string {
  const daysToCompetition = Math.ceil((toDateTime(startDate).toMillis() - Date.now()) / DAY_MS);
  if (daysToCompetition <= 1) return t('corvenaOrg:competitions.daysToCompeition.one');
  if (daysToCompetition === 2 && isRightToLeft()) return t('corvenaOrg:competitions.daysToCompeition.two');
  return t('corvenaOrg:competitions.daysToCompeition.many', { daysToCompetition });
}
