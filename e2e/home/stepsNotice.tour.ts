/*
 * Takes the steps notice through three causes in turn: no permission, outdated Play services and
 * no step sensor. The phone's changes add up, and each is followed by a return to the app, which
 * then has to show the new cause.
 */
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { tour } from '../support/tour';

/** Halvren's banner lies over the notice until it is read. The next one comes only once it has left. */
async function closeBanner(app: App): Promise<void> {
  await app.id('closeActualSteps').click();
  await app.id('bannerActualSteps').waitFor({ state: 'hidden' });
}

tour('home', [
  {
    name: 'steps that cannot be read',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN', 'MEROVA', 'CORVENA_ORG'],
    async visit({ app, edition, shot }) {
      await app.id('tabBar').waitFor();
      // The first sync must have begun with the permission still granted, so that its loss is met
      // on a return.
      await app.sent('screens/home/getSyncStepsBucketParams');
      await app.phone.change({ permissions: { steps: 'denied' } });
      await resume(app);
      await app.id('stepsNotice').waitFor();
      if (edition === 'HALVREN') await closeBanner(app);
      await shot('steps-notice');
      await app.phone.change({ hasCurrentPlayServices: false });
      await resume(app);
      await app.page.getByRole('alertdialog').getByRole('button').last().click();
      if (edition === 'HALVREN') await closeBanner(app);
      // The notice is already up from the cause before, so its id alone would match at once. Only
      // the new text proves that it has changed.
      await app
        .id('stepsNotice')
        .getByText(/Google Play/)
        .waitFor();
      await shot('steps-notice-update');
      await app.phone.change({ hasStepSensor: false });
      await resume(app);
      if (edition === 'HALVREN') await closeBanner(app);
      await app
        .id('stepsNoticeBtn')
        .getByText(/Connect|חיבור|ربط/)
        .waitFor();
      await shot('steps-notice-no-sensor');
    },
  },
]);
