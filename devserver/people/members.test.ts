/*
 * Checks that an account made during a run begins with an empty past, while the seeded demo member
 * has one. Both tests start a world at a fixed time, sign someone up and then move the clock by
 * hand, so days pass without waiting.
 */
import { DAY_MS, HOUR_MS } from '@/core/time';
import { TEST_START_TIME } from '@test/settings';
import { Backend } from '../api/Backend';
import { purchasesOf } from '../features/coupons/myCoupons/purchases';
import { ledgerOf } from '../features/health/ledger';
import { createMember } from '../features/signup/registration';
import { stepsOnDay } from '../features/steps/ledger';
import { scansOf } from '../features/steps/scanHandlers';
import { World } from '../world';
import { demoMember, type Member } from './members';

test('whoever signed up here some days ago has bought, measured and scanned nothing yet', () => {
  const world = new World(TEST_START_TIME);
  const newcomer = createMember(
    { name: 'Dana' },
    { world, edition: 'MEROVA', language: 'en', headers: {}, member: undefined },
  );
  // Five days are well past the 24 hours in which `isNewcomer` holds, so the zeros can't rest on
  // that alone.
  world.advance(5 * DAY_MS);

  const pastOf = (member: Member) => [
    purchasesOf(member, world).length,
    ledgerOf(member, world).size,
    scansOf(member, world).length,
  ];
  expect(pastOf(newcomer)).toEqual([0, 0, 0]);
  // The contrast matters: readers that returned nothing for everyone would pass the line above.
  expect(pastOf(demoMember(world, 'MEROVA'))).not.toContain(0);
});

test('whoever signed up here has walked nothing by the first home, however long that took', async () => {
  const server = new Backend(TEST_START_TIME);
  const { world } = server;
  const newcomer = createMember(
    { name: 'Dana' },
    { world, edition: 'PENDRIX', language: 'en', headers: {}, member: undefined },
  );
  world.advance(2 * HOUR_MS);
  // The token tells the backend who is calling. Its reply is ignored, as the test looks at the
  // steps afterwards.
  await server.receive('screens/home/getSyncStepsBucketParams', {}, { authorization: `Bearer ${newcomer.token}` });
  expect(stepsOnDay(world, newcomer)).toBe(0);
});
