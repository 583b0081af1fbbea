import { DAY_MS } from '@/core/time';
import { TEST_START_TIME } from '@test/settings';
import { purchasesOf } from '../features/coupons/myCoupons/purchases';
import { ledgerOf } from '../features/health/ledger';
import { createMember } from '../features/signup/registration';
import { scansOf } from '../features/steps/scanHandlers';
import { World } from '../world';
import { demoMember, type Member } from './members';

test('whoever signed up here some days ago has bought, measured and scanned nothing yet', () => {
  const world = new World(TEST_START_TIME);
  const newcomer = createMember(
    { name: 'Dana' },
    { world, edition: 'MEROVA', language: 'en', headers: {}, member: undefined },
  );
  world.advance(5 * DAY_MS);

  const pastOf = (member: Member) => [
    purchasesOf(member, world).length,
    ledgerOf(member, world).size,
    scansOf(member, world).length,
  ];
  expect(pastOf(newcomer)).toEqual([0, 0, 0]);
  expect(pastOf(demoMember(world, 'MEROVA'))).not.toContain(0);
});
