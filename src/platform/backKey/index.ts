import { phoneEvents } from '../simulator/state';
import type { BackKey } from './types';

let handlers: (() => boolean)[] = [];
phoneEvents.on('back', () => handlers.some((handler) => handler()));

/** In the browser the Escape key is the back key. */
export const backKey: BackKey = {
  subscribe(handler) {
    handlers = [handler, ...handlers];
    return () => void (handlers = handlers.filter((other) => other !== handler));
  },
};
