import { resume } from '../support/gestures';
import { tour } from '../support/tour';

tour('home', [
  {
    name: 'steps that cannot be read',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN', 'MEROVA', 'CORVENA_ORG'],
    async visit({ app, edition, shot }) {
      await app.id('tabBar').waitFor();
      await app.sent('screens/home/getSyncStepsBucketParams');
      await app.phone.change({ permissions: { steps: 'denied' } });
      await resume(app);
      await app.id('stepsNotice').waitFor();
      // It lies over the notice until it is read.
      if (edition === 'HALVREN') await app.id('closeActualSteps').click();
      await shot('steps-notice');
      await app.phone.change({ hasCurrentPlayServices: false });
      await resume(app);
      await app.page.getByRole('alertdialog').getByRole('button').last().click();
      if (edition === 'HALVREN') await app.id('closeActualSteps').click();
      await app
        .id('stepsNotice')
        .getByText(/Google Play/)
        .waitFor();
      await shot('steps-notice-update');
    },
  },
]);
