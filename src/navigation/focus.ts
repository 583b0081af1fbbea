import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getNow } from '@/core/format/dates';
import { getRootStore } from '@/core/rootStore';
import { onReconnected } from '@/core/server/connection';
import { onDayEnd } from '@/core/state/dayEnd';
import type { Load } from '@/core/state/Load';
import { refreshBalance } from '@/core/user/refreshBalance';
import { appState } from '@/platform/appState';

const startOfToday = () => getNow().startOf('day').toMillis();

/** The value of the latest drawing, for a focus effect that must not start again when it changes. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}

/** Calls back whenever the enclosing screen comes into view, the first time included. */
export function useOnFocus(onFocus: () => unknown) {
  const latest = useLatest(onFocus);
  useFocusEffect(useCallback(() => void latest.current(), [latest]));
}

/** Like `useOnFocus`, and also whenever the user returns to the app with the screen in view. */
export function useOnReturn(onReturn: () => unknown) {
  const latest = useLatest(onReturn);
  useOnFocus(onReturn);
  useFocusEffect(useCallback(() => appState.subscribe((state) => state === 'active' && latest.current()), [latest]));
}

/**
 * Calls back when something has changed on the server while the enclosing screen is in view: mostly the steps of a walk,
 * which the app uploads as it resumes.
 */
export function useOnChange(onChange: () => unknown) {
  const latest = useLatest(onChange);
  useFocusEffect(useCallback(() => getRootStore().changes.subscribe(() => void latest.current()), [latest]));
}

/**
 * Calls back when what the enclosing screen shows has become old while it is in view: its day has ended, or the phone has
 * its connection back.
 */
export function useWhenOutdated(onOutdated: () => unknown) {
  const latest = useLatest(onOutdated);
  useFocusEffect(
    useCallback(() => {
      const catchUp = () => void latest.current();
      const subscriptions = [onReconnected(catchUp), onDayEnd(catchUp)];
      return () => {
        for (const unsubscribe of subscriptions) unsubscribe();
      };
    }, [latest]),
  );
}

/** For what calls a day "today" and loads nothing anew: draws the caller again once that has ended. */
export function useNewDay() {
  const [, setDay] = useState(startOfToday);
  const lookAtClock = () => setDay(startOfToday());
  useOnReturn(lookAtClock);
  useWhenOutdated(lookAtClock);
}

/**
 * Loads again what the enclosing screen shows once it may no longer be true: after a return, at the end of its day, when
 * the connection is back, and after a change whose answer was lost.
 */
export function useFreshLoad(
  load: Pick<Load<unknown>, 'isOld' | 'isOutdated' | 'refresh'>,
  refresh: () => unknown = load.refresh,
) {
  const catchUp = () => (load.isOld() || load.isOutdated()) && refresh();
  useOnReturn(catchUp);
  useWhenOutdated(catchUp);
  useOnChange(() => getRootStore().changes.isOneUnanswered && refresh());
}

/**
 * For a screen that shows the user's own record: after a lost answer, which may have been a change to it, the record is
 * asked for once the phone has its connection back.
 */
export function useTrueRecord() {
  useWhenOutdated(() => {
    const rootStore = getRootStore();
    if (rootStore.changes.isOneUnanswered) void refreshBalance(rootStore);
  });
}

/** Calls back when the user leaves the app, which a phone may end then, while the enclosing screen is open. */
export function useOnAppLeft(onAppLeft: () => unknown) {
  const latest = useLatest(onAppLeft);
  useEffect(() => appState.subscribe((state) => state !== 'active' && latest.current()), [latest]);
}

/** Calls back whenever the enclosing screen leaves the view: covered, switched away from or closed. */
export function useOnBlur(onBlur: () => unknown) {
  const latest = useLatest(onBlur);
  useFocusEffect(useCallback(() => () => void latest.current(), [latest]));
}
