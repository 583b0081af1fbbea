import { layoutDirection } from '../layoutDirection';
import { phoneControls } from './controls';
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
  treatMouseAsFinger();
}

function dropRequestsWhileOffline(): void {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (readPhone().isOnline) send.call(this, body);
    else setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
  };
}
