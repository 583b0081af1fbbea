import { setUpApp } from '@test/setUpApp';
import { openShareForRefferer } from './openShareForRefferer';

test.each([
  ['PENDRIX', false, /within 24 hours enter my code WALK7/],
  ['TUSLAN', true, /within 24 hours enter my code WALK7.*get 50 coins/],
  ['MEROVA', false, /with Merova.*within 24 hours enter my code WALK7.*get 50 coins/],
  ['CORVENA_ORG', true, /Brightfield Labs.*1001.*WALK7 to get 50 coins/],
] as const)('the invitation of %s (bonus: %s) reads %s', (edition, isBonusToInstaller, text) => {
  const { phone } = setUpApp({ edition });
  openShareForRefferer({ referralCode: 'WALK7', coinsToFriend: 50, isBonusToInstaller });
  expect(phone.read().activity).toMatchObject([{ kind: 'share', detail: expect.stringMatching(text) }]);
});
