/*
 * Drives the store of the new-group form against the test server and checks the error it keeps,
 * the requests it sends and the toast it shows. The mocked rememberScreen plays the screen: the
 * function it returns says whether the user is still on the form, which is true until a test makes
 * it false.
 */
import { showToast } from '@/core/toast/showToast';
import { rememberScreen } from '@/navigation/rememberScreen';
import { setUpApp } from '@test/setUpApp';
import { StoreGroupNew } from './StoreGroupNew';

jest.mock('@/core/toast/showToast');
jest.mock('@/navigation/actions');
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));

test.each([
  ['  ', 'Please give your group a name', 0],
  ['lunch walkers', 'A group with this name already exists', 1],
  ['A name of many letters', 'That name is too long: 15 characters at most', 1],
  ['Stair Climbers', '', 1],
])('a double press with the name "%s" says "%s"', async (name, errorText, calls) => {
  const { server } = setUpApp();
  const getScreenData = jest.fn();
  const store = new StoreGroupNew({ storeGroups: { getScreenData, refresh: jest.fn() } });
  store.setNewGroupName(name);
  // Both runs start before either is awaited, as in a double press, so the second must not send a
  // request of its own.
  await Promise.all([store.create.run(), store.create.run()]);

  expect(store.errorText).toBe(errorText);
  expect(server.callsTo('screens/groupNew/createNewGroup')).toHaveLength(calls);
  // An empty errorText stands for success, which must load the groups behind once. A failure must
  // leave them alone.
  expect(getScreenData).toHaveBeenCalledTimes(errorText ? 0 : 1);
});

test.each([
  ['a refusal', false, 'lunch walkers: A group with this name already exists'],
  ['its answer is lost', true, expect.stringMatching(/^lunch walkers: .*may have worked/)],
])('whoever leaves the form before %s is told of it by name', async (_when, isLost, text) => {
  const { server } = setUpApp();
  if (isLost) server.fail('screens/groupNew/createNewGroup', 'drop');
  jest.mocked(rememberScreen).mockReturnValue(() => false);
  const store = new StoreGroupNew({});
  store.setNewGroupName('lunch walkers');
  await store.create.run();
  expect(showToast).toHaveBeenLastCalledWith(text, 'error', true);
});
