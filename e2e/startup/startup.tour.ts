/*
 * Takes pictures of the start-up screens that a user rarely meets: the waiting start, failures,
 * maintenance and the end of a programme. In each entry, prepare sets up the server before the app
 * opens, and visit then moves from state to state by changing the server and restarting or by
 * going straight to a route. The order matters, since each state starts from the one before it.
 */
import { contentUrl, pictureUrl } from '@devserver/content/pictures';
import { tour } from '../support/tour';
import { MAINTENANCE } from './maintenance';

/**
 * The title is a list with one entry per line, which is the form that the screen needs to be
 * drawn.
 */
const FAREWELL = {
  he: { title: ['אתגר האביב', 'הסתיים'], body: 'יחד צעדנו 48 מיליון צעדים. נתראה בסתיו!', buttonText: 'להתראות' },
  en: {
    title: ['The spring challenge', 'has ended'],
    body: 'Together we walked 48 million steps. See you in autumn!',
    buttonText: 'Goodbye',
  },
  ar: { title: ['تحدي الربيع', 'انتهى'], body: 'مشينا معًا 48 مليون خطوة. نراكم في الخريف!', buttonText: 'إلى اللقاء' },
};

tour('startup', [
  {
    name: 'start-up picture',
    editions: ['PENDRIX', 'KESTRANE', 'HALVREN', 'MEROVA', 'TUSLAN', 'CORVENA_ORG', 'SORVIK_LIFE'],
    languages: ['en'],
    open: { user: 'none', phone: { installReferrer: '1010' } },
    // The function that would release the answer is thrown away on purpose: the lookup stays open,
    // and the start-up picture stays with it.
    prepare: (server) => void server.hold('getSegmentByOrganizationCode'),
    async visit({ app, server, shot }) {
      await app.id('startup').waitFor();
      await shot('picture');

      // Now the start data hangs as well, so the restarted app stops while its splash is still up.
      server.hold('getAppStartData');
      await app.restartBy();
      await app.page.locator('#splash').waitFor();
      await shot('splash');
    },
  },
  {
    name: 'failure, maintenance and the end of a programme',
    editions: ['PENDRIX', 'MEROVA', 'CORVENA_ORG'],
    prepare: (server) => server.fail('locator', 'drop'),
    async visit({ app, server, shot }) {
      // A locator is looked up anew at each use, so this one also finds the button of the expired
      // login and of the crash.
      const retry = app.page.getByRole('alert').getByRole('button');
      await retry.waitFor();
      await shot('failed');

      server.restore('locator');
      server.fail('getAppStartData', 401);
      await retry.click();
      // The button of the first failure may still be on the screen, so the second start must have
      // got as far as this call before the button is awaited again.
      await app.sent('getAppStartData');
      await retry.waitFor();
      await shot('expired');

      server.restore('getAppStartData');
      server.maintenance = MAINTENANCE;
      await app.restartBy();
      await app.id('maintenanceMode').waitFor();
      await shot('maintenance');

      server.maintenance = undefined;
      await app.restartBy();
      await app.page.getByRole('navigation').waitFor();
      // The server is no longer in maintenance, so opened this way the screen shows its text for a
      // busy server.
      await app.goTo('MAINTENANCE_MODE');
      await app.id('maintenanceMode').waitFor();
      await shot('server-busy');

      // Without parameters the screen falls back on its own texts; further down it gets those of
      // the organisation.
      await app.goTo('BLOCK_SEGMENT');
      await app.id('blockSegmentBtn').waitFor();
      await shot('programme-finished');

      const texts = FAREWELL[app.language];
      const programFinishedScreenData = {
        ...texts,
        bodyTextIsBold: true,
        organizationLogo: {
          uri: contentUrl(server.world, 'organizations/brightfield.svg'),
          width: 150,
          height: 60,
        },
        bottomImage: {
          uri: pictureUrl(server.world, { of: ['trophy', 'party-popper'] }),
          ratio: 1,
          widthPercentage: 35,
        },
        withCorvenaBottomLogo: true,
      };
      await app.goTo('BLOCK_SEGMENT', { programFinishedScreenData });
      await app.text(texts.buttonText).waitFor();
      await shot('programme-finished-own');

      // A title that is no list of lines makes the screen fail as it is drawn.
      await app.goTo('BLOCK_SEGMENT', { programFinishedScreenData: { title: 1 } });
      await retry.waitFor();
      await shot('crashed');
    },
  },
]);
