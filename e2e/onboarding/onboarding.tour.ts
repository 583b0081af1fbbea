import { DAY_MS } from '@/core/time';
import { contentUrl } from '@devserver/content/pictures';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { tour, type Visit } from '../support/tour';

async function visitHomeModals({ app, shot }: Visit) {
  await app.id('modalLocationNew').waitFor();
  await shot('modal');
  await Promise.all([
    app.page.waitForResponse(/setlocationpopupshownat/),
    app.id('locationPermissionDeclineButton').click(),
  ]);
  await app.passTime(8 * DAY_MS);
  await resume(app);
  await app.id('modalLocationApproveButton').waitFor();
  await shot('resume-modal');
  await app.id('modalLocationApproveButton').click();
  await app.id('modalLocationApproveButton').waitFor({ state: 'hidden' });
  await shot('resume-modal-settings');
  await app.id('modalLocation').getByRole('button').click();
}

async function visitPermissionScreens({ app, server, shot }: Visit) {
  const uri = contentUrl(server.world, 'organizations/brightfield.svg');
  const segmentTheme = { organizationLogin: { organizationLogo: { uri, ratio: 3, widthPercentage: 40 } } };
  await app.goTo('LOCATION_PERMISSION_SCREEN', { segmentTheme });
  await app.id('confirmLocation').waitFor();
  await shot('location');
  await app.id('confirmLocation').click();
  await app.id('PermissionsScreenNextBtn').waitFor();
  await shot('fitness');
}

async function visitSearches({ app, edition, shot }: Visit) {
  await app.goTo('SEARCH_CITIES', { isFromCorvenaOrg: edition === 'CORVENA_ORG' });
  await app.id('personalDetailsCitySearch').waitFor();
  await shot('city-start');
  await app.type('personalDetailsCitySearch', 'ra');
  await app.id('cityFound0').waitFor();
  await shot('city');
  await app.goTo('SEARCH_ADDRESS', { store: {} });
  await app.type('addressSearch', '12 ma');
  await app.id('addressFound0').waitFor();
  await shot('address');
  if (edition === 'CORVENA_ORG') return;

  await app.goTo('SEARCH_STREET');
  await app.type('topBarSearchInput', 'herzl');
  await app.id('streetFound0').waitFor();
  await shot('street');
  await app.goTo('LOCATIONS_LIST');
  await app.id('cityFound20').waitFor();
  await shot('local-cities');
  await app.retype('topBarSearchInput', 'zzz');
  await app.id('cityFound0').waitFor({ state: 'hidden' });
  await shot('nothing-found');
}

tour('onboarding', [
  {
    name: 'location, permissions and searches',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN', 'CORVENA_ORG'],
    open: { os: 'ios', phone: { permissions: { location: 'denied' } } },
    prepare: reloadOnResume,
    async visit(visit) {
      await visitHomeModals(visit);
      await visitPermissionScreens(visit);
      if (visit.edition === 'PENDRIX' || visit.edition === 'CORVENA_ORG') await visitSearches(visit);
      if (visit.edition !== 'HALVREN') return;

      await visit.app.goTo('ALLOW_NOTIFICATIONS');
      await visit.app.id('allowNotificationsBtn').waitFor();
      await visit.shot('notifications');
    },
  },
]);
