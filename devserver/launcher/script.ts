// Runs in the launcher's page, with its types stripped: it can import nothing but types.
import type { PermissionState, PhoneControls } from '@/platform/simulator/types';
import type { LauncherEdition } from '../http/launcherRoutes';

const PERMISSION_STATES: PermissionState[] = ['ask', 'closed', 'granted', 'refused', 'denied', 'unresponsive'];
const REFRESH_MS = 500;

function find<Found extends Element>(selector: string): Found {
  const found = document.querySelector<Found>(selector);
  if (!found) throw new Error(`The launcher has no ${selector}`);
  return found;
}

function create<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...children: (string | Node)[]) {
  const element = document.createElement(tag);
  element.append(...children);
  return element;
}

const frame = find<HTMLIFrameElement>('#screen');
const startForm = find<HTMLFormElement>('#start');
const editionSelect = find<HTMLSelectElement>('[name=edition]');
const accountSelect = find<HTMLSelectElement>('[name=user]');
const languageSelect = find<HTMLSelectElement>('[name=lang]');
/**
 * Each form's `data-action` names the entry of `actions` that its submit runs.
 */
const controls = [...document.querySelectorAll<HTMLFormElement>('form[data-action]')];
const switches = [...document.querySelectorAll<HTMLInputElement>('#switches input')];

/**
 * Undefined until the page in the frame has put its phone on its window, so callers have to do
 * without it while the app loads.
 */
const currentPhone = (): PhoneControls | undefined => frame.contentWindow?.window.phone;

const isAway = () => frame.classList.contains('background');

/** What each control does to the phone. A text that it gives is shown under the controls. */
const actions: Record<string, (phone: PhoneControls, value: string) => string | void> = {
  walk(phone, steps) {
    phone.walk(Number(steps));
    if (isAway()) return 'The app will count these steps when it is back in the foreground.';
    // An app reads the steps when it comes back to the front, as after a real walk.
    phone.background();
    phone.foreground();
  },
  openLink(phone, url) {
    phone.openLink(url);
    return 'The app follows an invitation once someone is signed in.';
  },
  deliverPush(phone, details) {
    // Parsed only as a check: malformed details throw here, before anything is delivered, and
    // `press` returns the error as the notice. The phone gets the text itself.
    JSON.parse(details);
    phone.deliverPush({ notificationDetails: details });
    return 'The app opens a notification after three seconds, once someone is signed in.';
  },
  showQrCode(phone, text) {
    if (!frame.contentDocument?.querySelector('[data-testid=qrCamera]')) return 'First open the scanner in the app.';
    phone.showQrCode(text);
  },
  pressBack: (phone) => phone.pressBack(),
  interrupt(phone) {
    phone.interrupt();
    return 'An alarm rang, or a call was declined. It stops videos.';
  },
  background(phone) {
    // The class is also the state that `isAway` reads, so this handler and `foreground` must keep
    // it in step with the phone.
    frame.classList.add('background');
    phone.background();
  },
  foreground(phone) {
    frame.classList.remove('background');
    phone.foreground();
  },
};

async function readEditions(): Promise<Record<string, LauncherEdition>> {
  return (await fetch(`/launcher/editions?lang=${languageSelect.value}`)).json();
}

/** Shows the chosen edition's codes, and fills the controls with what works in it. */
async function showEdition(): Promise<void> {
  // The select's values are the lower-case names that the server uses as keys; with no match the
  // controls stay as they are.
  const edition = (await readEditions())[editionSelect.value];
  if (!edition) return;
  find('#hints').replaceChildren(
    ...Object.entries(edition.hints).flatMap(([label, value]) => [create('dt', label), create('dd', value)]),
  );
  for (const control of controls) {
    const input = control.querySelector('input');
    // An input whose value stands in the page's markup keeps it. Filling sets `value` and leaves
    // `defaultValue` empty, so a sample is replaced at the next edition, and a control without one
    // is hidden.
    if (!input || input.defaultValue) continue;
    input.value = Reflect.get(edition.samples, control.dataset.action ?? '') ?? '';
    control.hidden = !input.value;
  }
}

function install(): void {
  const server = find<HTMLInputElement>('[name=server]').value.trim();
  // Another server knows no demo member, and has its own word on the first language.
  if (server && !accountSelect.disabled) {
    // Reached only while the account select is still enabled, so at the first install with a
    // server; a language chosen after that stays.
    accountSelect.value = 'none';
    languageSelect.value = '';
  }
  accountSelect.disabled = Boolean(server);
  // Reads the values from the elements, so the disabled account select still sends its `none`,
  // which form data would leave out.
  const choices = [...startForm.querySelectorAll('select')].map(({ name, value }) => [name, value]);
  // The edition goes into the path and the rest into the query, as in
  // `/app/merova/?user=demo&lang=en`.
  const { edition, ...query } = Object.fromEntries(choices);
  if (server) query.settings = JSON.stringify({ BASE_URL: server });
  frame.src = `/app/${edition}/?${new URLSearchParams(query)}`;
  frame.classList.remove('background');
  find<HTMLAnchorElement>('#alone').href = frame.src;
  find<HTMLAnchorElement>('#gallery').href = `${frame.src}&gallery`;
  find('#notice').textContent = '';
  void showEdition();
}

function permissionRow(name: string, state: PermissionState): HTMLElement {
  const select = create('select', ...PERMISSION_STATES.map((option) => create('option', option)));
  select.value = state;
  select.addEventListener('change', () => currentPhone()?.change({ permissions: { [name]: select.value } }));
  return create('label', create('span', name), select);
}

/** The messages in links to mail and WhatsApp are encoded. A "%" may also be just that. */
function decode(text: string): string {
  try {
    // `Hello%20there` becomes `Hello there`, while `100%` is malformed, throws and is shown as it
    // came.
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The stand-in pages of this server can be opened; other links are only shown. */
function linkIfOurs(text: string): string | Node {
  if (!text.startsWith(`${location.origin}/`)) return decode(text);
  return Object.assign(create('a', text.replace(/\?.*/, '')), { href: text, target: '_blank' });
}

let shown: unknown;

function showPhoneState(): void {
  const state = currentPhone()?.read();
  // Compares identity, so the same state object leaves the page alone. Without this, each poll
  // would rebuild the permission rows and close a select that is in use.
  if (!state || state === shown) return;
  shown = state;
  for (const input of switches) input.checked = Reflect.get(state, input.name);
  find('#permissions').replaceChildren(...Object.entries(state.permissions).map((entry) => permissionRow(...entry)));
  find('#activity').replaceChildren(
    ...state.activity.toReversed().map(({ kind, detail }) => create('li', create('b', kind), ' ', linkIfOurs(detail))),
  );
}

function press(action = '', value = ''): string {
  const phone = currentPhone();
  if (!phone) return 'The phone is still starting.';
  try {
    // An unknown action and one that returns nothing both give an empty text, which clears the
    // last notice.
    return actions[action]?.(phone, value) ?? '';
  } catch (error) {
    return String(error);
  }
}

for (const control of controls) {
  control.addEventListener('submit', (event) => {
    // A submit would otherwise load the launcher anew and lose the running phone.
    event.preventDefault();
    find('#notice').textContent = press(control.dataset.action, control.querySelector('input')?.value);
  });
}
for (const input of switches) {
  input.addEventListener('change', () => currentPhone()?.change({ [input.name]: input.checked }));
}
const slowNetwork = find<HTMLInputElement>('#slowNetwork');
// The setting lives on the server, so the box takes its state from there when the launcher is
// loaded.
slowNetwork.checked = (await (await fetch('/launcher/network')).json()).isSlow;
slowNetwork.addEventListener('change', () =>
  fetch('/launcher/network', { method: 'POST', body: JSON.stringify({ isSlow: slowNetwork.checked }) }),
);
startForm.addEventListener('change', install);
startForm.addEventListener('submit', (event) => {
  event.preventDefault();
  install();
});

const [language = ''] = navigator.language.split('-');
// `ar-EG` gives `ar`, and `fr-FR` falls back to `en`. This is set before the editions are read, as
// `readEditions` sends the value along.
languageSelect.value = ['he', 'ar'].includes(language) ? language : 'en';
for (const [value, { name }] of Object.entries(await readEditions())) {
  editionSelect.append(Object.assign(create('option', name), { value }));
}
// Needs the options added above, since the chosen edition is part of the address.
install();
// Polling also finds the new phone after an install, which replaces the page in the frame.
setInterval(showPhoneState, REFRESH_MS);
