/*
 * Describes how to reach the race screens, from registration to the summary. Registration rows
 * only need params, while later screens first need the member entered into the race at a certain
 * stage. The helper at pairs that entry with matching params, and rows spread its result and
 * override what differs.
 */
import { enterRace } from '@devserver/features/races/demoEntries';
import { HEATS, raceOf } from '@devserver/features/races/race';
import { heatRecord } from '@devserver/features/races/records';
import type { RunningApp } from '../runningApp';
import { offers } from './rewards';
import type { Visit, Visits } from './types';

/**
 * The first heat serves throughout, so that the goal in the params and the selected heat agree.
 */
const [HEAT] = HEATS;
const inHalvren = { editions: ['HALVREN'] } satisfies Visit<'DURING_RACE'>;

const raceIn = ({ server }: RunningApp) => ({ raceId: raceOf(server.world).raceId });

/**
 * Its stage type is taken from enterRace itself, so a stage which that function does not accept
 * fails to compile. A row's later params replace these completely: RACE_STARTUP_INFO therefore
 * receives raceId and isWithBackButton, but no heatGoal.
 */
const at = (stage: Parameters<typeof enterRace>[2]) => ({
  ...inHalvren,
  before: ({ server, member }: RunningApp) => enterRace(server.world, member, stage),
  params: (app: RunningApp) => ({ ...raceIn(app), heatGoal: HEAT.goal }),
});

export const raceVisits = {
  REGISTER_TO_RACE_DESCRIPTION: inHalvren,
  REGISTER_TO_RACE_CHOOSE_HEAT: inHalvren,
  REGISTER_TO_RACE_FINAL: {
    ...inHalvren,
    params(app) {
      const { server, member } = app;
      // Builds the heat with the server's own record function, so the screen receives the shape
      // that the server would produce.
      const selectedHeat = heatRecord(HEAT, {
        world: server.world,
        member,
        edition: 'HALVREN',
        language: 'en',
        headers: {},
      });
      return { ...raceIn(app), admissionPriceCoins: 50, selectedHeat };
    },
  },
  RACE_GIFT_DESCRIPTION: {
    ...inHalvren,
    noWayBack: 'The registration is paid, and its button leads on to the gift.',
    params: (app) => ({
      ...raceIn(app),
      coupon: { couponTypeId: offers.delivered, title: 'A home spa kit' },
      preRegistrationLimit: 100,
    }),
  },
  RACE_STARTUP_INFO: { ...at('registered'), params: (app) => ({ ...raceIn(app), isWithBackButton: true }) },
  RACE_STARTUP_PRE_MESSAGE: at('registered'),
  RACE_STARTUP_FINAL: at('registered'),
  RACE_STARTUP_ANIMATION: {
    ...at('running'),
    leadsTo: 'DURING_RACE',
    noWayBack: 'It counts in, and leads on by itself.',
  },
  DURING_RACE: { ...at('running'), noWayBack: 'A run is left by its stop button.' },
  RACE_HEAT_SUMMARY: at('finished'),
  RACE_SUMMARY: at('finished'),
  ORGANIZATION_RACE: { editions: ['PENDRIX'] },
} satisfies Partial<Visits>;
