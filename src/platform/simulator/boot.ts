import { layoutDirection } from '../layoutDirection';
import { phoneControls } from './controls';
import { pressByKeys } from './keyPresses';
import { treatMouseAsFinger } from './mouseAsFinger';
import { readPhone } from './state';

/** Makes the browser behave like the simulated phone. Runs before the app. */
export function bootPhone(): void {
  globalThis.phone = phoneControls;
  document.documentElement.dir = layoutDirection.isRtl ? 'rtl' : 'ltr';
  document.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') phoneControls.pressBack();
  });
  dropRequestsWhileOffline();
  // Browsers have it on this computer's own pages only, and the server may be at its address in the network.
  crypto.randomUUID ??= drawUuid;
  treatMouseAsFinger();
  pressByKeys();
}

/** The address of an object ends in a new UUID. */
function drawUuid() {
  const address = URL.createObjectURL(new Blob());
  URL.revokeObjectURL(address);
  return address.slice(-36) as ReturnType<Crypto['randomUUID']>;
}

function dropRequestsWhileOffline(): void {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (readPhone().isOnline) send.call(this, body);
    else setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
  };
}
