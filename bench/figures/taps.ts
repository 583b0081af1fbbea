import { compareTimes, type Figure } from '../figure';
import type { Trial } from '../lab/Lab';
import { openFloor, openHome, settle } from '../lab/settle';
import { byId, timeTap } from '../lab/stopwatch';

const LIMITS = { coupon: 1.8, deposit: 2 };

async function tapFloor({ app, slowDown }: Trial) {
  await openFloor(app);
  await slowDown();
  const change = await timeTap(app.id('floorRow').first(), byId('floorDetails'));
  return { coupon: change, deposit: change };
}

async function tapApp({ app, slowDown }: Trial) {
  await openHome(app);
  await slowDown();
  // The coin turns into a spinner, unless the answer is so quick that its modal is in the very first frame.
  const feedback = `${byId('CoinButton')}[aria-busy="true"], ${byId('modalDeposit')}`;
  const deposit = await timeTap(app.id('CoinButton'), feedback);
  await app.id('StepsConvertedOkBtn').click();

  const card = app.page.getByTestId(/^CarouselItem-/).first();
  await card.scrollIntoViewIfNeeded();
  await settle(app);
  return { deposit, coupon: await timeTap(card, byId('couponInfoScreen')) };
}

/** Each tap is the first of its kind since the start, so it also pays for loading its code. */
export const taps: Figure = async (lab) => {
  const runsOf = await lab.inTurns(['floor', 'app'], (subject) =>
    lab.trial(subject, subject === 'app' ? tapApp : tapFloor),
  );
  const compare = (name: string, tap: 'coupon' | 'deposit') =>
    compareTimes(
      name,
      runsOf('app').map((run) => run[tap]),
      runsOf('floor').map((run) => run[tap]),
      LIMITS[tap],
    );
  return [compare('tap to the coupon page', 'coupon'), compare('tap to feedback on a deposit', 'deposit')];
};
