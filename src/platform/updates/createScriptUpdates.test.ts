import * as restart from '../restart';
import { phoneControls } from '../simulator/controls';
import { createScriptUpdates } from './createScriptUpdates';

test('an update waits for a return on which the user is at nothing that a restart would cut off', async () => {
  const restartApp = jest.spyOn(restart, 'restartApp').mockReturnValue();
  const updates = createScriptUpdates({ running: null, check: async () => ({ id: 'new' }), download: async () => {} });
  let isPaying = true;
  updates.postponeWhile(() => isPaying);
  await updates.sync('nextResume');

  phoneControls.background();
  phoneControls.foreground();
  isPaying = false;
  expect(restartApp).not.toHaveBeenCalled();
  phoneControls.background();
  phoneControls.foreground();
  expect(restartApp).toHaveBeenCalledTimes(1);
});
