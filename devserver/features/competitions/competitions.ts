/*
 * Builds the demo competitions of a world from a small table and finds them by id. Each row gives
 * a type, who competes with whom, and a first and last day counted from today, so the set covers
 * running, coming and finished competitions whenever it is built. Prize and number of winners
 * follow from the relation rather than from the table.
 */
import type { DateTime } from 'luxon';
import { competitionTypes, relationParticipantsTypes } from '@/features/competitions/competitionTypes';
import { winTypes } from '@/features/competitions/contract';
import type { Tone } from '../../content/pictures';
import type { Localized } from '../../localized';
import { slice, type World } from '../../world';

interface Prize {
  title: Localized;
  terms: Localized;
  look: [pictures: string[], tone: Tone];
  /** What a self-service organisation gives in its place. */
  coins: number;
  /**
   * One of the client's win types, which tells how the prize is claimed.
   */
  winType: number;
}

export interface Competition {
  competitionId: number;
  type: number;
  relation: number;
  from: DateTime<true>;
  to: DateTime<true>;
  numberOfWinners: number;
  prize: Prize;
}

const LUNCH: Prize = {
  title: { en: 'A chef’s lunch for the whole team', he: 'ארוחת שף לכל הקבוצה', ar: 'غداء فاخر للفريق كله' },
  terms: {
    en: 'At a restaurant of your choice, on a working day within two months.',
    he: 'במסעדה לבחירתכם, ביום עבודה בחודשיים הקרובים.',
    ar: 'في مطعم من اختياركم، في يوم عمل خلال الشهرين القادمين.',
  },
  look: [['spaghetti', 'green-salad', 'shortcake'], 'peach'],
  coins: 500,
  winType: winTypes.CONTACT_MANAGER,
};

const HEADPHONES: Prize = {
  title: { en: 'Wireless sports headphones', he: 'אוזניות ספורט אלחוטיות', ar: 'سماعات رياضية لاسلكية' },
  terms: {
    en: 'Delivered to your door within 14 days, with a year’s warranty.',
    he: 'משלוח עד הבית תוך 14 יום, עם שנת אחריות.',
    ar: 'توصيل إلى البيت خلال 14 يومًا، مع ضمان لمدة سنة.',
  },
  look: [['headphone', 'musical-notes', 'running-shoe'], 'lilac'],
  coins: 1500,
  winType: winTypes.GET_REWARD,
};

export const competitionIds = {
  teamAverage: 501,
  totalSteps: 502,
  processing: 503,
  personalImprovement: 504,
  teamImprovement: 505,
  before: 506,
  over: 507,
  overWithOneWinner: 508,
} as const;

const { GROUP_VS_GROUP, USER_VS_GROUP, USER_VS_SEGMENT } = relationParticipantsTypes;

/**
 * Both days are offsets from today and both count in full, as the start is moved to the beginning
 * of its day and the end to the close of its day: -12 to 9 covers 22 calendar days.
 */
type Row = [
  name: keyof typeof competitionIds,
  type: keyof typeof competitionTypes,
  relation: number,
  firstDay: number,
  lastDay: number,
];

/**
 * Names must be keys of the id table, so a new competition needs an entry there as well. A last
 * day of 0 ends tonight.
 */
const ROWS: Row[] = [
  ['teamAverage', 'AVG_STEPS_BETWEEN_GROUPS', GROUP_VS_GROUP, -12, 9],
  ['totalSteps', 'SUM_OF_STEPS_PERSONAL', USER_VS_SEGMENT, -6, 1],
  ['processing', 'AVG_STEPS_PERSONAL', USER_VS_GROUP, -14, -1],
  ['personalImprovement', 'IMPROVEMENT_STEPS_PERSONAL', USER_VS_SEGMENT, -8, 6],
  ['teamImprovement', 'IMPROVEMENT_STEPS_BETWEEN_GROUPS', GROUP_VS_GROUP, -8, 0],
  ['before', 'AVG_STEPS_BETWEEN_GROUPS', GROUP_VS_GROUP, 3, 24],
  ['over', 'SUM_OF_STEPS_PERSONAL', USER_VS_SEGMENT, -30, -4],
  ['overWithOneWinner', 'AVG_STEPS_BETWEEN_GROUPS', GROUP_VS_GROUP, -60, -31],
];

/** Every organisation runs the same competitions, among its own people. */
export const competitionsOf = slice((world: World): Competition[] =>
  ROWS.map(([name, type, relation, firstDay, lastDay]) => ({
    competitionId: competitionIds[name],
    type: competitionTypes[type],
    relation,
    from: world.now().plus({ days: firstDay }).startOf('day'),
    to: world.now().plus({ days: lastDay }).endOf('day'),
    numberOfWinners: relation === GROUP_VS_GROUP ? 1 : 3,
    prize: relation === GROUP_VS_GROUP ? LUNCH : HEADPHONES,
  })),
);

/** The winners are published this long after the end. */
const PROCESSING_TIME = { days: 2 };

/**
 * A competition that ended yesterday is still being processed today and tomorrow, while one that
 * ended four days ago has its winners.
 */
export const areWinnersKnown = ({ to }: Competition, world: World) => world.now() > to.plus(PROCESSING_TIME);

/**
 * The id is converted because the comparison is strict and a request may carry it as text;
 * something that isn't a number becomes NaN and finds nothing.
 */
export const findCompetition = (world: World, id: number) =>
  competitionsOf(world).find(({ competitionId }) => competitionId === Number(id));
