/*
 * Checks that a user who sends a form and leaves it at once still hears that it failed. Each entry
 * of `forms` pairs a server function with a routine that fills in the form, starts the request,
 * leaves, and returns the promise of that request. The test spoils the function on the server,
 * runs the routine and reads the calls of the mocked `showToast`. The function name must be the
 * one that the form calls, as it picks both the answer to spoil and the calls to count.
 */
import type { FunctionName } from '@/core/server/functions';
import { showToast } from '@/core/toast/showToast';
import { StoreSelectTuslanCommunities } from '@/features/content/communities/StoreSelectTuslanCommunities';
import { StoreSearchGroups } from '@/features/groups/search/StoreSearchGroups';
import { StorePhysicalStats } from '@/features/health/bmi/StorePhysicalStats';
import { ParentsApprovalStore } from '@/features/signup/parents/ParentsApprovalStore';
import { StoreResetPassword } from '@/features/signup/resetPassword/StoreResetPassword';
import { approvalWithChallenges } from '@/features/trainings/approval/approvalVersions';
import { StoreTrainingApproval } from '@/features/trainings/approval/StoreTrainingApproval';
import type { RootStore } from '@/shell/RootStore';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from './setUpApp';

jest.mock('@/core/toast/showToast');
// Whoever asks whether the user is still on the remembered screen hears no, so forms without a
// closing call below count as left too.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: () => () => false }));

/** Sends each form, and leaves it before the answer. */
const forms: [FunctionName, (rootStore: RootStore) => Promise<unknown>][] = [
  [
    'screens/bmi/updateBmiStats',
    (rootStore) => {
      const form = new StorePhysicalStats(rootStore);
      form.change({ height: '170', weight: '70', gender: 1, birthYear: '1990' });
      return form.submit.run();
    },
  ],
  [
    'screens/searchGroups/joinGroup',
    () => {
      const form = new StoreSearchGroups({});
      form.setSelectedGroup({ groupId: 12 });
      form.setPasswordInput('sunrise');
      const joining = form.join.run();
      // The modal closes after the request has started but before its promise is awaited; closed
      // any earlier, there would be nothing under way to leave.
      form.dismissModal();
      return joining;
    },
  ],
  ['screens/resetPassword/sendResetPassword', () => new StoreResetPassword('dana@example.com').resetPassword.run()],
  [
    'screens/selectTuslanCommunities/setCommunity',
    (rootStore) => {
      const form = new StoreSelectTuslanCommunities(rootStore, { communityId: '2' });
      form.select(4);
      return form.sendCommunitySelection.run();
    },
  ],
  [
    'screens/loginMerova/parentsApprovalForUnderage',
    () => {
      const form = new ParentsApprovalStore({ idNum: '100000009', firstName: 'Noa', lastName: 'Levi', language: 'en' });
      Object.assign(form, { parentIdNum: '100000000', parentPhone: '0521111111' });
      const request = form.sendParentsApproval.run();
      form.dispose();
      return request;
    },
  ],
  [
    'screens/trainingApprovalNew/validateTrainingRecordedNew',
    async () => {
      const store = new StoreTrainingApproval(approvalWithChallenges);
      // Awaited, so that mounting is over before the fields are set and the form is sent.
      await store.onMount();
      Object.assign(store.form, { videoMinutes: '1', isChallengeApproved: true });
      const sending = store.send.run({ isGetNew: false });
      store.dispose();
      return sending;
    },
  ],
];

test.each(forms)('whoever leaves a form before “%s” is refused or fails hears why', async (name, sendAndLeave) => {
  const { rootStore, server } = setUpApp();
  // Two rounds on one app and server: first a refusal, then a dropped line.
  for (const spoil of [() => server.replace(name, refuse(1)), () => server.fail(name, 'drop')]) {
    // Forgets the toast of the round before, as exactly one is expected in each.
    jest.mocked(showToast).mockClear();
    spoil();
    await sendAndLeave(rootStore);
    // The pattern wants three word characters in a row, so an empty message or "--" would fail.
    expect(jest.mocked(showToast).mock.calls).toEqual([[expect.stringMatching(/\w{3}/), 'error', true]]);
    // Shows that the form did call this function, and did not fail for another reason.
    expect(server.callsTo(name).length).toBeGreaterThan(0);
  }
});
