import { observable, reaction, runInAction } from 'mobx';
import type { Unsubscribe } from '@/platform/emitter';

const isUp = observable.box(true);

/** Whether the phone has a connection, as far as it knows. */
export const isConnectionUp = () => isUp.get();

export const setConnectionUp = (value: boolean) => runInAction(() => isUp.set(value));

let isOnAny = true;

/** Whether the phone is on any network, be the test of its connection slow or blocked: what it sends may arrive. */
export const isOnNetwork = () => isOnAny;

export const setOnNetwork = (value: boolean) => void (isOnAny = value);

/** Calls back when a lost connection has returned. A screen does it by `useWhenOutdated`. */
export const onReconnected = (listener: () => void): Unsubscribe =>
  reaction(isConnectionUp, (value) => value && listener());
