import type { CDPSession } from '@playwright/test';
import type { Trial } from './Lab';

declare global {
  var runningTimers: Set<number>;
}

/** Runs in the page, before the app: keeps the ids of the timers that have neither fired nor been cleared. */
export function installTimerCounter(): void {
  const running = (globalThis.runningTimers = new Set());
  const { setTimeout, setInterval, clearTimeout } = window;
  const track = (id: number) => (running.add(id), id);
  const clear = (id: number) => (running.delete(id), clearTimeout(id));

  Object.assign(window, {
    setInterval: (...args: Parameters<Window['setInterval']>) => track(setInterval(...args)),
    setTimeout(callback: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) {
      const id: number = setTimeout(() => (running.delete(id), callback(...args)), delay);
      return track(id);
    },
    clearTimeout: clear,
    clearInterval: clear,
  });
}

/** The phone's events and the navigators keep their listeners in sets. */
async function countSubscriptions(devtools: CDPSession): Promise<number> {
  const objectGroup = 'subscriptions';
  const { result: prototype } = await devtools.send('Runtime.evaluate', { expression: 'Set.prototype', objectGroup });
  const { objects: sets } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: String(prototype.objectId), objectGroup });
  const { result } = await devtools.send('Runtime.callFunctionOn', {
    objectId: sets.objectId,
    functionDeclaration: `function () {
      const members = this.flatMap((set) => { try { return [...set]; } catch { return []; } });
      return members.filter((member) => typeof member === 'function').length;
    }`,
  });
  await devtools.send('Runtime.releaseObjectGroup', { objectGroup });
  return Number(result.value);
}

/** What the page holds on to after a full garbage collection. */
export async function readHoldings({ app, devtools }: Trial) {
  const subscriptions = await countSubscriptions(devtools);
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  const { jsEventListeners } = await devtools.send('Memory.getDOMCounters');
  const timers = await app.page.evaluate(() => runningTimers.size);
  return { megabytes: usedSize / 1e6, timers, listeners: jsEventListeners + subscriptions };
}
