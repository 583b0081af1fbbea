import { inspect } from 'node:util';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { settings } from '@/platform/settings';
import { FAILURES, type Fault, FaultyLine } from './faults';
import { findSpinners, textsInView } from './observations';
import { open, passTime, settle, startApp } from './runningApp';
import { accountSends } from './sends/account';
import { activitySends } from './sends/activity';
import { spendingSends } from './sends/spending';
import type { Control, Send } from './sends/types';
import { standInForChat } from './standInForChat';
import { visitOf } from './visits/all';

const ANSWER_MS = 800;
const answerSlowly: Fault = (answer) => new Promise((resolve) => setTimeout(resolve, ANSWER_MS)).then(answer);

function findAll(control: Control) {
  if (typeof control === 'string') return screen.queryAllByTestId(control);
  if ('name' in control) return screen.queryAllByRole('button', control);
  return 'label' in control ? screen.queryAllByLabelText(control.label) : screen.queryAllByText(control.text);
}

function find(control: Control) {
  const [element] = findAll(control);
  if (!element) throw new Error(`${inspect(control)} is not among: ${textsInView().join(' | ')}`);
  return element;
}

/** Both taps land before a redraw, so a button that merely turns disabled does not pass. */
async function doubleTap(button: TestInstance) {
  await act(async () => {
    await fireEvent.press(button);
    await fireEvent.press(button);
  });
  await passTime(10 * ANSWER_MS);
}

/** Walks up to the button. From then on, calls meet the fault. */
async function reach(send: Send, fault: Fault) {
  const visit = visitOf(send.on);
  const app = await startApp({
    user: send.user ?? visit.user,
    prepare: (server) => send.prepare?.(server.member(send.edition), server),
  });
  await open(app, send.on, { ...visit, params: send.params ?? visit.params });
  for (const step of send.steps ?? []) {
    await (Array.isArray(step) ? fireEvent.changeText(find(step[0]), step[1]) : fireEvent.press(find(step)));
    await settle();
  }

  const line = new FaultyLine(fault, () => true);
  line.attach(app.server);
  const requests = () => line.faultyCalls.filter((name) => name === send.calls).length;
  return { user: app.rootStore.userInfoStore, button: find(send.button), requests };
}

const sends = [...spendingSends, ...activitySends, ...accountSends];

describe.each(sends.filter(({ edition }) => edition === settings.APP_EDITION))('$calls from $on', (send) => {
  test('is sent once by a double tap', async () => {
    const { button, requests } = await reach(send, answerSlowly);
    await doubleTap(button);
    expect(requests()).toBe(1);
  });

  test('ends its wait and changes no balance when it fails', async () => {
    for (const [calls, failure] of Object.entries(FAILURES)) {
      const { user, button, requests } = await reach(send, (answer, name) =>
        name === send.calls ? failure(answer, name) : answer(),
      );
      const account = () => ({ calls, token: user.token, coins: user.coinsTotal, fitCredit: user.fitCreditTotal });
      const before = account();
      await fireEvent.press(button);
      await passTime(10 * ANSWER_MS);
      expect({ ...account(), requests: requests(), spinners: findSpinners() }).toEqual({
        ...before,
        requests: 1,
        spinners: [],
      });
    }
  });
});

if (settings.APP_EDITION === 'CORVENA_ORG') {
  test('a chat message is sent once by a double tap', async () => {
    const sendMessage = standInForChat().mockReturnValue(new Promise(() => {}));
    await open(await startApp(), 'CHANNEL', visitOf('CHANNEL'));
    await fireEvent.changeText(find('chatInput'), 'Count me in');
    await doubleTap(find('chatSend'));
    expect(sendMessage).toHaveBeenCalledTimes(1);
  });
}
