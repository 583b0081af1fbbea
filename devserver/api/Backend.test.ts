/*
 * Checks that a consent read without any language header follows the language last sent to the
 * locator or to Merova's login.
 */
import { appTypes } from '@/core/appTypes';
import { TEST_START_TIME } from '@test/settings';
import { Backend } from './Backend';

test('whoever changes the language before the login reads Merova’s consent in it', async () => {
  const server = new Backend(TEST_START_TIME);
  const readConsent = async () =>
    JSON.stringify(
      await server.receive(
        'screens/loginMerova/getMerovaConfirmationInfoNewRegistration',
        { appType: appTypes.MEROVA },
        {},
      ),
    );
  await server.receive('locator', { language: 'he' }, {});
  expect(await readConsent()).toContain('מרובה');
  const details = { idNum: '200000001', firstName: 'Noa', lastName: 'Levi', phoneNumber: '0500000000', language: 'ar' };
  // `receive` records the parameters before the handler runs, and the latest call that can name a
  // language counts, so `ar` now wins over `he`.
  await server.receive('screens/loginMerova/loginMerova', details, {});
  expect(await readConsent()).toContain('ميروفا');
});
