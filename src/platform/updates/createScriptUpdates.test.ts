import * as restart from '../restart';
import { phoneControls } from '../simulator/controls';
import { createScriptUpdates } from './createScriptUpdates';

test('an update waits for a return on which the user is at nothing that a restart would cut off', async () => {
  const restartApp = jest.spyOn(restart, 'restartApp').mockReturnValue();
  const updates = createScriptUpdates({ running: null, check: async () => ({ id: 'new' }), download: async () => {} });
  let isPaying = true;
  let isReading = true;
  updates.postponeWhile((isUnasked) => isPaying || (isUnasked && isReading));
  await updates.sync('longerAbsence');

  const leaveFor = (seconds: number) => {
    const leftAt = Date.now();
    phoneControls.background();
    jest.spyOn(Date, 'now').mockReturnValue(leftAt + seconds * 1000);
    phoneControls.foreground();
  };
  leaveFor(600);
  isPaying = false;
  leaveFor(600);
  isReading = false;
  // About as long as a picture takes to choose.
  leaveFor(30);
  expect(restartApp).not.toHaveBeenCalled();

  // The user presses the update's own button.
  isReading = true;
  await updates.sync('nextResume');
  leaveFor(1);
  expect(restartApp).toHaveBeenCalledTimes(1);
});
