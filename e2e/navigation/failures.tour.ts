import { test } from '../support/test';
import { tour } from '../support/tour';

test.use({ hasDamagedAnswers: true });

tour('failures', [
  {
    name: 'a screen that cannot be drawn',
    editions: ['PENDRIX', 'MEROVA', 'CORVENA_ORG'],
    async visit({ app, shot }) {
      // It names no channel, so there is nothing to draw.
      await app.goTo('CHANNEL');
      await app.id('failedState').waitFor();
      await shot('broken-screen');
    },
  },
]);
