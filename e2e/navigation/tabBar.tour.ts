/*
 * Photographs the tab bar in every edition, then the self-service bar of CORVENA_ORG with its
 * features menu. Each prepare step sets up the server's data first, so that the bar is drawn with
 * it from the start.
 */
import { EDITIONS } from '@/platform/settings/types';
import { tour } from '../support/tour';

tour('navigation', [
  {
    name: 'tab bar',
    editions: [...EDITIONS],
    prepare(server, edition) {
      // Both the flag and the count are set, whichever of them an edition's bar shows.
      Object.assign(server.member(edition).info, { isHasUnSeenActivities: true, unSeenActivitiesCount: 12 });
    },
    async visit({ app, shot }) {
      await app.id('tabBar').waitFor();
      await shot('tab-bar');
    },
  },
  {
    name: 'self-service bar and features menu',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    prepare(server) {
      server.amend('getAppStartData', (answer) => (answer.showSelfServiceBottomBar = true));
    },
    async visit({ app, shot }) {
      await app.id('tabBar').waitFor();
      await shot('self-service-bar');
      await app.id('tabBar-featuresMenu').click();
      await app.page.getByRole('dialog').waitFor();
      await shot('features-menu');
    },
  },
]);
