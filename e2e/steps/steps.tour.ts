/*
 * Walks through the activity and scanning screens and takes a named shot of each state. Every
 * entry lists its editions and a `visit`, whose steps build on the screen and server answers that
 * the step before left behind. Waits come before many shots, so that a picture does not catch a
 * screen half drawn.
 */
import { refuse } from '@devserver/api/feature';
import { tour } from '../support/tour';

tour('steps', [
  {
    name: 'my activity',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    async visit({ app, shot }) {
      // The home has a chart of the same kind.
      const waitForChart = async () => {
        // The last match is taken because the home's chart may be on the page too, and a locator
        // with two matches would fail.
        await app.id('period-month').last().waitFor();
        await app.id('stepsBarChart').last().waitFor();
        // The bars grow.
        await app.page.clock.runFor(1000);
      };
      await app.id('tabBar-MyActivity').click();
      await waitForChart();
      await shot('my-activity-week');
      await app.id('period-month').click();
      await app.id('dailyStepsBubble').waitFor();
      await shot('my-activity-month');
      await app.id('periodPager-back').click();
      // Selects the last bar of the past month, so the shot shows a chosen day.
      await app.id('stepsBarChart').getByRole('button').last().click();
      await shot('my-activity-past-month');
      await app.id('tabBar-Home').click();
      await app.id('dailyGoal').click();
      await waitForChart();
      await shot('my-activity-from-home');
    },
  },
  {
    name: 'scan and earn',
    editions: ['PENDRIX'],
    async visit({ app, server, shot }) {
      // Time moves on before each code, also when the same one is shown again.
      const scan = async (code: string) => {
        await app.passTime(15_000);
        await app.phone.showQrCode(code);
      };
      await app.id('shortcutToQrScan').click();
      await app.id('scanQrCodeButton').waitFor();
      await shot('scan-entry');
      await app.id('scanQrCodeButton').click();
      await app.id('qrCamera').waitFor();
      await scan('a menu');
      await shot('scan-camera');

      // Only the first try at this floor is refused. With the handler restored, the same code then
      // succeeds.
      server.replace('screens/scanQRCode/scanQRCode', refuse(0));
      await scan('floor-1');
      await app.id('scanPopup-SCAN_FAILED').waitFor();
      await shot('scan-failed');
      server.restore('screens/scanQRCode/scanQRCode');
      await scan('floor-1');
      await app.id('scanPopup-IN_PROGRESS_SUCCESS').waitFor();
      await shot('scan-in-progress');
      await app.id('scanPopupFinish').click();
      await shot('scan-day-success');
      await app.id('scanPopupButton').click();

      // An empty answer grants no scan, which brings up the limit popup without earning the day's
      // maximum.
      server.replace('screens/scanAndEarn/isCanScanCodeQR', {});
      await app.id('scanQrCodeButton').click();
      await shot('scan-limit');
      await app.id('scanPopupButton').click();

      // Restored first, or the limit popup would come up in place of the camera notice.
      server.restore('screens/scanAndEarn/isCanScanCodeQR');
      await app.phone.change({ permissions: { camera: 'denied' } });
      await app.id('scanQrCodeButton').click();
      await app.id('cameraNotAuthorized').waitFor();
      await shot('scan-no-camera');
    },
  },
]);
