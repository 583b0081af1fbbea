import { enterRace } from '@devserver/features/races/demoEntries';
import type { Figure, Row } from '../figure';
import type { Subject } from '../lab/builds';
import type { Lab, Trial } from '../lab/Lab';
import { installRedrawCounter } from '../lab/redraws';
import { openFloor, openHome, settle } from '../lab/settle';

const WATCHED_MS = 3000;
/** A clock with its boxes and labels is well under this share of any screen. */
const LIMIT_PERCENT = 25;

interface Clock {
  name: string;
  /** The `testID` of the screen that shows it. */
  screen: string;
  open(trial: Trial): Promise<void>;
}

const FLOOR: Clock = {
  name: 'floor',
  screen: 'floorDetails',
  async open({ app }) {
    await openFloor(app);
    await app.id('floorRow').first().click();
  },
};

const CLOCKS: Clock[] = [
  { name: "the home's countdowns", screen: 'home', open: ({ app }) => openHome(app) },
  {
    name: "an auction's countdown",
    screen: 'auctionPage',
    async open({ app }) {
      await openHome(app);
      await app.id('openAuctionsIcon').click();
      await app.id('auctionCard-1').click();
      await app.id('bidButton').waitFor();
    },
  },
  {
    name: "a race's clock",
    screen: 'duringRace',
    async open({ app, server }) {
      enterRace(server.world, server.member('HALVREN'), 'running');
      await app.open({ edition: 'HALVREN' });
      await app.id('raceTimeLeft').waitFor();
    },
  },
];

/** Counts the elements redrawn over three ticks anywhere in the app, covered screens included. */
function countRedraws(lab: Lab, subject: Subject, { name, screen, open }: Clock) {
  return lab.trial(subject, async (trial) => {
    const { app } = trial;
    await app.page.addInitScript(installRedrawCounter);
    await open(trial);
    // Longer than it takes a list to notice which of its cards are in sight.
    await settle(app, 1500);
    const elements = await app.page.evaluate(async (watchedMs) => {
      redrawn.length = 0;
      await new Promise((resolve) => setTimeout(resolve, watchedMs));
      return new Set(redrawn).size;
    }, WATCHED_MS);
    if (elements === 0) throw new Error(`Nothing ticks: ${name}.`);
    return { elements, onScreen: await app.id(screen).locator('*').count() };
  });
}

export const ticks: Figure = async (lab) => {
  const floor = await countRedraws(lab, 'floor', FLOOR);
  const rows: Row[] = [];
  for (const clock of CLOCKS) {
    const { elements, onScreen } = await countRedraws(lab, 'app', clock);
    const percent = (100 * elements) / onScreen;
    rows.push({
      name: `elements redrawn by ${clock.name}`,
      app: `${elements} of ${onScreen}`,
      floor: `${floor.elements} of ${floor.onScreen}`,
      result: `${Math.round(percent)} %`,
      target: `at most ${LIMIT_PERCENT} %`,
      isMet: percent <= LIMIT_PERCENT,
    });
  }
  return rows;
};
