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
    },
  },
]);
