import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { getEnvironmentParameter } from '@/core/environment';
import { getIsFinished, getTimeDifference, type Timing } from './timing';

/**
 * A timer's seconds, never below 0. They are read from the clock at every tick, so a return from the background is right at once.
 * `callback` gets each raw difference, and the final value once more when the timer finishes.
 * On a screen that is out of view the callback goes on, but only the end is drawn.
 */
export function useSecondsLeft(timing: Timing, callback?: (seconds: number) => void) {
  const { timerEndAt, timeZone, isUp, timerStartAt, durationInSeconds, raceEnded } = timing;
  const [until, setUntil] = useState(() => Math.max(0, getTimeDifference(timing)));
  const screen = use(NavigationContext);
  const latestCallback = useRef(callback);
  useEffect(() => {
    latestCallback.current = callback;
  });

  useEffect(() => {
    const counted = { timerEndAt, timeZone, isUp, timerStartAt, durationInSeconds, raceEnded };
    const id = getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE') ? undefined : setInterval(tick, 1000);
    const stopListening = screen?.addListener('focus', () => setUntil(Math.max(0, getTimeDifference(counted))));
    tick();
    return () => {
      clearInterval(id);
      stopListening?.();
    };

    function tick() {
      const difference = getTimeDifference(counted);
      const seconds = Math.max(0, difference);
      const isFinished = getIsFinished(counted, seconds);
      if (isFinished || (screen?.isFocused() ?? true)) setUntil(seconds);
      latestCallback.current?.(difference);
      if (!isFinished) return;
      clearInterval(id);
      latestCallback.current?.(seconds);
    }
  }, [timerEndAt, timeZone, isUp, timerStartAt, durationInSeconds, raceEnded, screen]);

  return until;
}
