/*
 * Runs the administrator's message through the app's own store against a test server, covering
 * blank texts, a successful send and a lost answer.
 */
import { waitFor } from '@testing-library/react-native';
import { sendAdminMsg, setAdminMsg } from '@/core/actions/slices/adminMessages';
import { currentToast } from '@/core/toast/showToast';
import { setUpApp } from '@test/setUpApp';

test('an empty message is not sent, and a sent one stays in the form', async () => {
  const { rootStore, server, member } = setUpApp();
  const { dispatch, getState } = rootStore.reduxStore;
  member.info.isAdmin = true;
  // The worker returns at once for null and for a blank text, so it is free again when 'Hello'
  // comes. Only that one may reach the server.
  for (const text of [null, ' ', 'Hello']) {
    dispatch(setAdminMsg(text));
    dispatch(sendAdminMsg());
  }
  await waitFor(() => expect(getState().adminMessages).toEqual({ isSending: false, adminMsg: 'Hello' }));
  expect(server.callsTo('sendadminmsg')).toEqual([{ adminMsg: 'Hello' }]);
  expect(currentToast.get()?.text).toBe('Your message was sent');

  server.loseAnswer('sendadminmsg');
  dispatch(sendAdminMsg());
  await waitFor(() => expect(currentToast.get()).toMatchObject({ text: expect.stringContaining('may have worked') }));
});
