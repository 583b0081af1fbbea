// Runs in the launcher's page, with its types stripped: it can import nothing but types.
import type { PermissionState, PhoneControls } from '@/platform/simulator/types';

const PERMISSION_STATES: PermissionState[] = ['ask', 'granted', 'denied', 'unresponsive'];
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
const switches = [...document.querySelectorAll<HTMLInputElement>('#switches input')];
const hints: Record<string, Record<string, string>> = await (await fetch('/launcher/hints')).json();

const currentPhone = (): PhoneControls | undefined => frame.contentWindow?.window.phone;

const actions: Record<string, (phone: PhoneControls, value: string) => void> = {
  walk: (phone, steps) => phone.walk(Number(steps)),
  openLink: (phone, url) => phone.openLink(url),
  deliverPush: (phone, json) => phone.deliverPush(JSON.parse(json)),
  showQrCode: (phone, text) => phone.showQrCode(text),
  pressBack: (phone) => phone.pressBack(),
  background(phone) {
    frame.classList.add('background');
    phone.background();
  },
  foreground(phone) {
    frame.classList.remove('background');
    phone.foreground();
  },
};

function install(): void {
  const choices = [...startForm.querySelectorAll('select')].map(({ name, value }) => [name, value]);
  const { edition, ...query } = Object.fromEntries(choices);
  frame.src = `/app/${edition}/?${new URLSearchParams(query)}`;
  frame.classList.remove('background');
  find<HTMLAnchorElement>('#alone').href = frame.src;
  find<HTMLAnchorElement>('#gallery').href = `${frame.src}&gallery`;
  find('#hints').replaceChildren(
    ...Object.entries(hints[edition] ?? {}).flatMap(([label, value]) => [create('dt', label), create('dd', value)]),
  );
}

function permissionRow(name: string, state: PermissionState): HTMLElement {
  const select = create('select', ...PERMISSION_STATES.map((option) => create('option', option)));
  select.value = state;
  select.addEventListener('change', () => currentPhone()?.change({ permissions: { [name]: select.value } }));
  return create('label', create('span', name), select);
}

/** The stand-in pages of this server can be opened; other links are only shown. */
function linkIfOurs(text: string): string | Node {
  if (!text.startsWith(`${location.origin}/`)) return text;
  return Object.assign(create('a', text.replace(/\?.*/, '')), { href: text, target: '_blank' });
}

let shown: unknown;

function showPhoneState(): void {
  const state = currentPhone()?.read();
  if (!state || state === shown) return;
  shown = state;
  for (const input of switches) input.checked = Reflect.get(state, input.name);
  find('#permissions').replaceChildren(...Object.entries(state.permissions).map((entry) => permissionRow(...entry)));
  find('#activity').replaceChildren(
    ...state.activity.toReversed().map(({ kind, detail }) => create('li', create('b', kind), ' ', linkIfOurs(detail))),
  );
}

for (const form of document.querySelectorAll<HTMLFormElement>('form[data-action]')) {
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    const phone = currentPhone();
    try {
      if (phone) actions[form.dataset.action ?? '']?.(phone, form.querySelector('input')?.value ?? '');
    } catch (error) {
      alert(error);
    }
  });
}
for (const input of switches) {
  input.addEventListener('change', () => currentPhone()?.change({ [input.name]: input.checked }));
}
const slowNetwork = find<HTMLInputElement>('#slowNetwork');
slowNetwork.checked = (await (await fetch('/launcher/network')).json()).isSlow;
slowNetwork.addEventListener('change', () =>
  fetch('/launcher/network', { method: 'POST', body: JSON.stringify({ isSlow: slowNetwork.checked }) }),
);
startForm.addEventListener('change', install);
startForm.addEventListener('submit', (event) => {
  event.preventDefault();
  install();
});

install();
setInterval(showPhoneState, REFRESH_MS);
