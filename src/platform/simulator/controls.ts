import { nativeEvents } from '../nativeService/events';
import { openRoute, readRoute } from './navigation';
import { changePhone, phoneEvents, readPhone } from './state';
import type { PhoneControls } from './types';

export const phoneControls: PhoneControls = {
  read: readPhone,
  change: changePhone,
  walk(steps, minutes = 0) {
    const end = Date.now();
    changePhone({ steps: [...readPhone().steps, { start: end - Math.max(1, minutes * 60_000), end, value: steps }] });
  },
  background: () => phoneEvents.emit('appState', 'background'),
  foreground: () => phoneEvents.emit('appState', 'active'),
  pressBack: () => phoneEvents.emit('back', undefined),
  swipeFromEdge: () => phoneEvents.emit('edgeSwipe', undefined),
  openLink: (url) => phoneEvents.emit('link', url),
  deliverPush: (additionalData) => phoneEvents.emit('push', additionalData),
  showQrCode: (text) => phoneEvents.emit('qrCode', text),
  endPages: () => phoneEvents.emit('pagesEnd', undefined),
  interrupt: () => phoneEvents.emit('interruption', undefined),
  sendNativeEvent(name, payload) {
    if (name === 'OldPlayServices') nativeEvents.emit(name, undefined);
    if (name === 'nativeLog') nativeEvents.emit(name, { event: '', ...Object(payload) });
    if (name === 'nativeLogJs') nativeEvents.emit(name, String(payload));
  },
  navigate: openRoute,
  readRoute,
};
