/*
 * Tests the store that asks a parent for approval, with the server simulated and the approval
 * channel replaced by a stub. The cases cover local validation, the tidying of numbers, the choice
 * of refusal and leaving while a request is under way. Each one sets the parent's details, runs
 * the send and checks what went out or what the user is told.
 */
import { currentToast } from '@/core/toast/showToast';
import { ParentsApprovalChannel } from '@/features/login/merova/approval/ParentsApprovalChannel';
import { errorCodesMerovaParentsApproval as codes } from '@/features/login/merova/contract';
import { refuse } from '@devserver/api/feature';
import { MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { setUpApp } from '@test/setUpApp';
import { ParentsApprovalStore } from './ParentsApprovalStore';

const REQUEST = 'screens/loginMerova/parentsApprovalForUnderage';

function setUp(parentIdNum = '100000000', parentPhone = '052-1111111') {
  const app = setUpApp({ edition: 'MEROVA', user: 'none' });
  // Stubbed on the prototype because the store creates its own channel. mockClear drops the calls
  // counted in earlier tests.
  const open = jest.spyOn(ParentsApprovalChannel.prototype, 'open').mockClear().mockResolvedValue();
  const store = new ParentsApprovalStore({ idNum: MINOR_ID_NUM, firstName: 'Noa', lastName: 'Levi', language: 'en' });
  // Object.assign writes the fields without the setters, so no tidying takes place and
  // '052-1111111' keeps its hyphen, also in the toast expected below.
  return { ...app, open, store: Object.assign(store, { parentIdNum, parentPhone }) };
}

test.each([
  ['', ''],
  ['x', '04'],
])('"%s" and "%s" send nothing, and show both errors', async (idNum, phone) => {
  const { store, server } = setUp(idNum, phone);
  await store.sendParentsApproval.run();
  expect([Boolean(store.errorTextIdNum), Boolean(store.errorTextPhone), server.calls]).toEqual([true, true, []]);
});

test('numbers go out tidied, however the phone filled them in', async () => {
  const { store, server } = setUp();
  // Goes through the setters on purpose: spaces, hyphens and invisible direction marks disappear,
  // and +972 becomes a leading 0.
  store.setParentIdNum(' 10000000-0\u200f');
  store.setParentPhone('\u202a+972 52-111-1111\u202c');
  await store.sendParentsApproval.run();
  expect(server.callsTo(REQUEST)).toMatchObject([{ parentIdNum: '100000000', parentPhone: '0521111111' }]);
});

test('the support links return with the refusal after a rate limit', async () => {
  const { store, server } = setUp();
  const hidden = [];
  for (const code of [codes.RATE_LIMITER_IS_EXCEEDED, codes.SEND_SMS_WITH_FORM_FAILD]) {
    server.replace(REQUEST, refuse(code));
    await store.sendParentsApproval.run();
    hidden.push(store.refusal?.isWithoutContactPhone);
  }
  // The second refusal replaces the first as a whole, so its flag is undefined and not a leftover
  // true.
  expect(hidden).toEqual([true, undefined]);
});

test('whoever leaves during the request opens no channel, and hears that the form is on its way', async () => {
  const { store, open } = setUp();
  const request = store.sendParentsApproval.run();
  // Leaves before the answer is in. The request itself goes on, and its success is told by a
  // toast.
  store.dispose();
  await request;
  expect(open).not.toHaveBeenCalled();
  expect(currentToast.get()).toMatchObject({
    text: '052-1111111: The form is on its way',
    kind: 'success',
  });
});
