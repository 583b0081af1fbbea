/*
 * Sends a form five times and compares what the simulated phone was told to announce. On Android
 * only the repeats are expected in that list, since the live region speaks new texts without an
 * announcement.
 */
import { act, render } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { OneAtATime } from '@/core/state/OneAtATime';
import { phoneControls } from '@/platform/simulator/controls';
import { FieldError } from './FieldError';

const spoken = () =>
  phoneControls.read().activity.flatMap(({ kind, detail }) => (kind === 'announcement' ? detail : []));

test.each([
  ['ios', ['No name', 'No name', 'Too long', 'Too long']],
  // Its live region speaks what has changed.
  ['android', ['No name', 'Too long']],
] as const)('on %s, an error that a second try leaves as it was is spoken again, and none twice', async (os, texts) => {
  jest.useFakeTimers();
  phoneControls.change({ os, activity: [] });
  const form = observable({ error: '' });
  const Form = observer(() => <FieldError text={form.error} />);
  await render(<Form />);
  const send = new OneAtATime('send', async (error: string) =>
    runInAction(() => {
      // Both writes are one action, so the form never renders the empty text between two tries,
      // and an equal error looks unchanged.
      form.error = '';
      form.error = error;
    }),
  );
  // The second that passes first makes each try later than the text on show; the 100 ms afterwards
  // let the delayed repeat run.
  for (const error of ['No name', 'No name', 'Too long', 'Too long', '']) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(1000);
      await send.run(error);
      await jest.advanceTimersByTimeAsync(100);
    });
  }
  expect(spoken()).toEqual(texts);
});
