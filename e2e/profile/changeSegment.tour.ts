/*
 * Takes pictures of the organisation list in one edition, full and without a match, and of the
 * company choice in another, which is reached through the drawer and a field on the details
 * screen.
 */
import { openFromDrawer } from '../support/drawer';
import { tour } from '../support/tour';

tour('profile', [
  {
    name: 'change segment',
    editions: ['CORVENA_ORG'],
    async visit({ app, shot }) {
      await app.goTo('CHANGE_SEGMENT');
      await app.id('segmentListItem').first().waitFor();
      await shot('change-segment');
      await app.type('segmentSearch', 'zzz');
      await shot('change-segment-no-match');
    },
  },
  {
    name: 'choose company',
    editions: ['PENDRIX'],
    async visit({ app, shot }) {
      await openFromDrawer(app, 'changeSegment');
      await app.id('companyField').waitFor();
      await shot('trainer-details');
      await app.id('companyField').click();
      await app.id('segmentListItem').first().waitFor();
      await shot('choose-company');
    },
  },
]);
