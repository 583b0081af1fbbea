/*
 * Takes pictures of the login screens, edition by edition. Each entry handed to `tour` names its
 * editions, often its languages, and the state in which the app opens, and its `visit` walks the
 * screens and calls `shot` at each one worth keeping. A visit is one continuous walk: after a side
 * branch it closes popups with `tapBackdrop` and leaves screens with `tapBack`, so every step
 * relies on where the one before it ended. Moving or removing a step therefore affects those that
 * follow.
 */
import type { Edition } from '@/platform/settings/types';
import { claimsOf, MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { tapBackdrop } from '../support/gestures';
import { tour } from '../support/tour';
import { chooseGroup, enterCode, enterIdentifier, enterMerovaDetails, tapBack } from './steps';

/**
 * Shared by all the entries; the first one spreads it and adds its own content setting.
 */
const open = { user: 'none', os: 'ios' } as const;

/**
 * Handed to the route as parameters, so the login screen can be opened directly, without entering
 * a code first.
 */
const CLIENT = { organizationCode: '2009', segmentId: 13, segment: { segment_id: 13, name: 'Strandel' } };
const GENERIC = { organizationCode: '2001', segmentId: 201, segment: { segment_id: 201, name: 'Northgate' } };
const WIZARD = { organizationCode: '1001', segmentFeatures: { loginIdentifier: 'phone' } };

/** The screens on which the operator's entry pictures land. */
const SERVED: Partial<Record<Edition, [route: string, screen: string, params?: object][]>> = {
  PENDRIX: [
    ['REGISTER_OPTIONS', 'registerOptions', { isNewUser: false }],
    ['SELECT_ORGANIZATION', 'selectOrganization', { isFromSettings: false }],
    ['ORGANIZATION_LOGIN', 'organizationLogin', { orgLoginInfo: GENERIC }],
    ['ORG_LOGIN', 'organizationLogin', { orgLoginInfo: CLIENT }],
    ['ALLOW_PERMISSIONS_NEW', 'PermissionsScreenNextBtn'],
  ],
  HALVREN: [['ALLOW_PERMISSIONS_NEW', 'PermissionsScreenNextBtn']],
  MEROVA: [['ONBOARDING_MEROVA_STEP_2', 'OnboardingMerovaStep2']],
  CORVENA_ORG: [
    ['LOGIN_CORVENA_ORG_STEP_1', 'loginOptions'],
    ['LOGIN_CORVENA_ORG_STEP_2', 'emailLogin'],
    ['REGISTER_CORVENA_ORG_STEP_2', 'wizardStep2'],
    ['REGISTER_CORVENA_ORG_STEP_3', 'wizardStep3', WIZARD],
    ['REGISTER_CORVENA_ORG_STEP_7', 'wizardStep7'],
    ['REGISTER_CORVENA_ORG_STEP_6', 'wizardStep6'],
  ],
};

tour('login', [
  {
    name: 'the operator’s pictures',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN', 'MEROVA', 'CORVENA_ORG'],
    languages: ['en'],
    open: { ...open, content: 'plates' },
    async visit({ app, edition, shot }) {
      // The editions start on different screens, so this accepts whichever of them appears. The
      // anchors keep longer ids that merely contain one of these names from matching.
      await app.page.getByTestId(/^(landing(Merova)?|login(Halvren|Tuslan)|wizardStep1)$/).waitFor();
      await shot('plates-first');
      // Tuslan has no list in `SERVED`, so the fallback leaves it with the first picture alone.
      for (const [route, screen, params] of SERVED[edition] ?? []) {
        await app.goTo(route, params);
        await app.id(screen).waitFor();
        // Named after the route and not the screen, because `ORGANIZATION_LOGIN` and `ORG_LOGIN`
        // both land on `organizationLogin` and would otherwise share a name.
        await shot(`plates-${route.toLowerCase()}`);
      }
    },
  },
  {
    name: 'local organisation entry',
    editions: ['PENDRIX'],
    languages: ['he'],
    open,
    async visit({ app, shot }) {
      await app.id('pendrixOrgBtn').click();
      await app.id('organizationLanding').waitFor();
      await shot('organization-landing');
      await app.id('orgCodePopupBtn').click();
      // Pressed with nothing typed, so the picture shows how the popup responds to an empty code.
      await app.id('organizationCodePopupOk').click();
      await shot('code-popup');
      await app.type('organizationCodeInput', '2002');
      await app.id('organizationCodePopupOk').click();
      await app.id('organizationLogin').waitFor();
      await shot('identifier-from-popup');
      await tapBack(app, 'organizationLogin');
      await app.id('orgNewUserBtn').click();
      await shot('confirm-new-user');
      await app.id('confirmNewUserBtn').click();
      await enterCode(app, '9');
      // The code 9 does not lead on, so the next code is entered on the same screen without going
      // back.
      await shot('code');

      await enterCode(app, '2001');
      await enterIdentifier(app, '9');
      await shot('identifier');
      await tapBack(app, 'organizationLogin');
      await enterCode(app, '2008');
      await app.id('organizationLogin').waitFor();
      await shot('client-tuslan');
      await enterIdentifier(app, '9');
      await shot('client-error');
      // The error has to be closed before the back icon beneath it can be tapped.
      await tapBackdrop(app);
      await tapBack(app, 'organizationLogin');
      await enterCode(app, '2009');
      await app.id('organizationLogin').waitFor();
      await shot('client');
      await tapBack(app, 'organizationLogin');

      await enterCode(app, '2005');
      await chooseGroup(app, 0);
      // Only level 0 is chosen so far, so this picture shows the form continued with level 1 still
      // open. The confirmation comes after that level is filled too.
      await app.id('groupsContinueBtn').click();
      await shot('groups');
      await app.id('groupLevel-1').click();
      await shot('groups-search');
      await app.id('groupOption').first().click();
      await app.id('groupsContinueBtn').click();
      await shot('groups-confirm');
      await tapBackdrop(app);
      await tapBack(app, 'organizationSelectGroup');
      await enterCode(app, '2006');
      // Comes last because nothing here closes what this code opens.
      await shot('market');
    },
  },
  {
    name: 'global organisation entry',
    editions: ['PENDRIX'],
    languages: ['en'],
    open,
    async visit({ app, server, shot }) {
      await app.id('pendrixOrgBtn').click();
      await app.id('selectOrganization').waitFor();
      await shot('code');
      await app.id('noCodeBtn').click();
      await shot('no-code');
      await app.id('noCodeLanguage-he').click();
      await shot('no-code-hebrew');
      await tapBackdrop(app);
      await enterCode(app, '2006');
      await enterIdentifier(app, '9');
      await shot('identifier');
      await tapBack(app, 'organizationLogin');

      // The demo organisations with groups or a screen of their own are all local.
      server.amend('getSegmentByOrganizationCode', ({ segment }) => {
        if (segment) segment.segmentFeatures = { ...segment.segmentFeatures, isGlobalSegment: true };
      });
      await enterCode(app, '2009');
      await app.id('organizationLogin').waitFor();
      await shot('client');
      await tapBack(app, 'organizationLogin');
      await enterCode(app, '2005');
      await chooseGroup(app, 0);
      await shot('groups');
      await tapBack(app, 'organizationSelectGroup');
      // Must come before the next code: with the change still in force, 2001 would count as global
      // as well and the market picture could not be taken.
      server.restore('getSegmentByOrganizationCode');
      await enterCode(app, '2001');
      await shot('market');
    },
  },
  {
    name: 'merova',
    editions: ['MEROVA'],
    onSmallPhone: ['MEROVA'],
    open,
    // The unapproved claim keeps the minor on the waiting screen long enough for its picture.
    prepare: ({ world }) => claimsOf(world).set(MINOR_ID_NUM, { name: 'Noa Levi', isApproved: false }),
    async visit({ app, shot }) {
      await app.id('landingMerova').waitFor();
      await shot('landing');
      await app.id('landingMerovaBtn').click();
      // Submits the untouched form to show its empty state.
      await app.id('merovaLoginBtn').click();
      await shot('identity-empty');
      await enterMerovaDetails(app, { userIdNum: '300000000' });
      await shot('identity');
      await enterMerovaDetails(app, { userIdNum: '200000003' });
      await app.id('notEntitledPopup').waitFor();
      await shot('not-entitled');
      await tapBackdrop(app);
      await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
      await shot('waiting-for-parent');
      // Opened directly with a balance, since this visit has no returning member whose login would
      // lead here.
      await app.goTo('ResumedAfterInactivityPeriod', { balanceToRestore: 1250 });
      await app.id('welcomeBackConfirm').click();
      await shot('welcome-back');
      // The loading screen gives way as time passes, so timers are held until it has been
      // photographed.
      await app.holdingTimers(async () => {
        await app.id('welcomeBackBtn').click();
        await app.id('loadingScreen').waitFor();
        await shot('loading');
      });
    },
  },
]);
