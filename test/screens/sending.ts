/*
 * Presses the button of each send listed for the edition in use and checks what the app makes of
 * it. `reach` starts the app, walks to the button through `find` and `aimAt`, and only then puts a
 * faulty line before the server, handing back the tap and a count of the requests. One test taps
 * twice, one fails the call in each way of `FAILURES`, and one, for the entry sends, goes back
 * before the answer comes. Chat has its own test, which counts the calls of a mock instead.
 */
import { inspect } from 'node:util';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import { phoneControls } from '@/platform/simulator/controls';
import { ANSWER_MS, answerSlowly, FAILURES, type Fault, FaultyLine } from './faults';
import { findSpinners, textsInView } from './observations';
import { open, passTime, settle, startApp } from './runningApp';
import { accountSends } from './sends/account';
import { activitySends } from './sends/activity';
import { entrySends } from './sends/entry';
import { popupSends } from './sends/popups';
import { spendingSends } from './sends/spending';
import type { Control, Send, Step } from './sends/types';
import { standInForChat } from './standInForChat';
import { visitOf } from './visits/all';

function findAll(control: Control) {
  if (typeof control === 'string') return screen.queryAllByTestId(control);
  // The control itself serves as the query's options, so `name` may be a text or a pattern.
  if ('name' in control) return screen.queryAllByRole('button', control);
  return 'label' in control ? screen.queryAllByLabelText(control.label) : screen.queryAllByText(control.text);
}

function find(control: Control) {
  // The first match wins when several fit. With none, the error lists the texts in view, which
  // shows where a walk went astray.
  const [element] = findAll(control);
  if (!element) throw new Error(`${inspect(control)} is not among: ${textsInView().join(' | ')}`);
  return element;
}

/** Finds the step's control, and gives what taps it or types into it. */
function aimAt(step: Step): () => Promise<void> {
  // Looked up here and not at the tap, so a double tap presses one and the same element. An array
  // means typing: `['nameInput', 'Dana']` puts Dana into that field.
  const element = find(Array.isArray(step) ? step[0] : step);
  return () => (Array.isArray(step) ? fireEvent.changeText(element, step[1]) : fireEvent.press(element));
}

/** Both taps land before a redraw, so a button that merely turns disabled does not pass. */
async function doubleTap(tap: () => Promise<void>) {
  await act(async () => {
    await tap();
    await tap();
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
    await (typeof step === 'function' ? act(async () => step(app)) : aimAt(step)());
    await settle();
  }

  // Attached after the steps, whose own requests must be answered as usual and stay out of the
  // count.
  const line = new FaultyLine(fault, () => true);
  line.attach(app.server);
  const requests = () => line.faultyCalls.filter((name) => name === send.calls).length;
  return { user: app.rootStore.userInfoStore, member: app.member, tap: aimAt(send.button), requests };
}

const sends = [...spendingSends, ...activitySends, ...entrySends, ...accountSends, ...popupSends];

// Jest refuses an empty table, so an edition under test needs at least one send here.
describe.each(sends.filter(({ edition }) => edition === settings.APP_EDITION))('$calls from $on', (send) => {
  test('is sent once by a double tap', async () => {
    const { tap, requests } = await reach(send, answerSlowly);
    await doubleTap(tap);
    expect(requests()).toBe(1);
  });

  test('ends its wait and changes no balance when it fails', async () => {
    for (const [calls, failure] of Object.entries(FAILURES)) {
      const { user, member, tap, requests } = await reach(send, (answer, name) =>
        name === send.calls ? failure(answer, name) : answer(),
      );
      const account = () => ({
        calls,
        token: user.rootStore.hasLoggedOut ? undefined : user.token,
        coins: user.coinsTotal,
        fitCredit: user.fitCreditTotal,
      });
      const before = account();
      await tap();
      await passTime(10 * ANSWER_MS);
      // A dropped answer to a send marked `isRepeated` must give 2 requests, and every other case
      // 1. With `asksAgain` the coins must equal those of the server's member, read after the
      // wait, and not the number from before the tap.
      expect({ ...account(), requests: requests(), spinners: findSpinners() }).toEqual({
        ...before,
        ...(send.endsSession && { token: undefined }),
        ...(send.asksAgain && { coins: member.coinsTotal }),
        requests: send.isRepeated && calls === 'dropped' ? 2 : 1,
        spinners: [],
      });
    }
  });
});

// A screen that is spending cannot be left at all. Not every edition has an entry of its own here.
for (const send of entrySends.filter(({ edition }) => edition === settings.APP_EDITION)) {
  test(`the answer to ${send.calls} from ${send.on} opens nothing for someone who has left`, async () => {
    const { tap } = await reach(send, answerSlowly);
    await tap();
    await act(async () => phoneControls.pressBack());
    const route = getCurrentRoute();
    await passTime(10 * ANSWER_MS);
    // Where going back has not left the screen, the answer may still lead on, so nothing is
    // compared.
    if (route !== routes[send.on]) expect(getCurrentRoute()).toBe(route);
  });
}

if (settings.APP_EDITION === 'CORVENA_ORG') {
  test('a chat message is sent once by a double tap', async () => {
    // Never settles, so the second tap meets a first message that is still being sent.
    const sendMessage = standInForChat().mockReturnValue(new Promise(() => {}));
    await open(await startApp(), 'CHANNEL', visitOf('CHANNEL'));
    await fireEvent.changeText(find('chatInput'), 'Count me in');
    await doubleTap(aimAt('chatSend'));
    expect(sendMessage).toHaveBeenCalledTimes(1);
  });
}
