/*
 * Builds the circle list for the organisation's leaderboard from the user's competitions and
 * groups, plus one circle for the organisation itself. Sums are derived from the competitions, the
 * segment decides whether they appear and in which order everything stands, and the theme's
 * pictures are laid over the result last.
 */
import barChart from 'fluentui-emoji/icons/flat/bar-chart.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { DAY_FULL_DATE_DOT_SHORT_YEAR } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { NIMBREL_SEGMENT_ID, WOLVANE_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getClientName } from '@/editions/appName';
import { images } from '@/editions/pictures/images';
import type { UserGroup } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { type CircleElement, circlesStripElementTypes, toGroupCircle } from '../leaderboard/circles';
import type { UserCompetition } from '../leaderboard/contract';

/**
 * Merges these fields into the SegmentTheme declared elsewhere. It affects types and adds nothing
 * at run time.
 */
declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    /** The addresses of the organisation's own pictures for its leaderboard's circles. */
    circleGroupsSegmentSelected?: string;
    circleGroupsSegmentNotSelected?: string;
    groupsSegmentCircleWidth?: number;
  }
}

const { SEGMENT_CIRCLE, COMPETITON_GROUP, COMPETITION_SUM_ALL } = circlesStripElementTypes;
const TITLE_MARGIN = 5;

/**
 * An empty or missing address becomes undefined, which lets the ?? below fall back to the circle's
 * own picture.
 */
const toSource = (uri: string | undefined) => (uri ? { uri } : undefined);

/** The circles of the organisation's leaderboard screen, in the order of the strip. */
export function getCircleElementsList(
  { segmentId, theme, dateFormat }: UserInfoStore,
  userCompetitions: UserCompetition[] = [],
  userSegmentGroups: UserGroup[] = [],
): CircleElement[] {
  // || and not ??, so an empty dateFormat also gets the default pattern.
  const pattern = dateFormat || DAY_FULL_DATE_DOT_SHORT_YEAR;
  // A theme width of 70 gives a textWidth of 75; unset or 0 leaves it undefined.
  const segment: CircleElement = {
    id: SEGMENT_CIRCLE,
    type: SEGMENT_CIRCLE,
    title: getClientName(),
    emblem: officeBuilding,
    textWidth: theme?.groupsSegmentCircleWidth ? Number(theme.groupsSegmentCircleWidth) + TITLE_MARGIN : undefined,
  };
  const competitions = userCompetitions.map(({ competitionId, title = '', password, startAt, endAt }) => ({
    id: competitionId,
    type: COMPETITON_GROUP,
    title,
    password,
    emblem: images.trophy,
    startAt: formatDate(startAt, pattern),
    endAt: formatDate(endAt, pattern),
  }));
  // Each sum copies its competition's title, dates and password. The negated id, 301 becoming
  // -301, keeps the two apart and lets the store recover the competition's number.
  const sums = competitions.map((circle) => ({
    ...circle,
    id: -circle.id,
    type: COMPETITION_SUM_ALL,
    emblem: barChart,
  }));
  const groups = userSegmentGroups.map((group) => toGroupCircle(group, getGroupPictures(segmentId).userGroupImgSrc));

  // For other segments the sums are left out, so the store finds no sum to select first.
  const hasSums = segmentId === WOLVANE_GLOBAL_SEGMENT_ID || segmentId === NIMBREL_SEGMENT_ID;
  const circles: CircleElement[] = hasSums
    ? [...sums, ...competitions, ...groups, segment]
    : [...competitions, segment, ...groups];
  // The spread comes first so that the theme's picture can replace the circle's own. imageSelected
  // is set from the theme alone.
  return circles.map((circle) => ({
    ...circle,
    image: toSource(theme?.circleGroupsSegmentNotSelected) ?? circle.image,
    imageSelected: toSource(theme?.circleGroupsSegmentSelected),
  }));
}
