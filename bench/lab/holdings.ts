import type { CDPSession, Page } from '@playwright/test';
import type { Trial } from './Lab';

declare global {
  var runningTimers: Set<number>;
}

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  /** The fields of every object, one object after the other. */
  nodes: number[];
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

/** The timers that outlast the app's own short ones, such as the one that sends its logs. */
function countLastingTimers(page: Page): Promise<number> {
  return page.evaluate(async () => {
    const running = [...runningTimers];
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return running.filter((id) => runningTimers.has(id)).length;
  });
}

/** The phone's events and the navigators keep their listeners in sets. */
async function countSubscriptions(devtools: CDPSession): Promise<number> {
  const objectGroup = 'subscriptions';
  const { result: prototype } = await devtools.send('Runtime.evaluate', { expression: 'Set.prototype', objectGroup });
  const { objects: sets } = await devtools.send('Runtime.queryObjects', {
    prototypeObjectId: String(prototype.objectId),
    objectGroup,
  });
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

/** The heap without the code that the browser has compiled, which grows as functions get hot. */
async function readDataBytes(devtools: CDPSession): Promise<number> {
  const chunks: string[] = [];
  const keep = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  devtools.off('HeapProfiler.addHeapSnapshotChunk', keep);

  const { snapshot, nodes }: HeapSnapshot = JSON.parse(chunks.join(''));
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta;
  // "native" is the browser's own memory, outside the script's heap.
  const leftOut = ['code', 'native'].map((type) => types.indexOf(type));
  const [typeAt, sizeAt] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!leftOut.includes(nodes[node + typeAt] ?? NaN)) bytes += nodes[node + sizeAt] ?? 0;
  }
  return bytes;
}

/** What the page holds on to after a full garbage collection. */
export async function readHoldings({ app, devtools }: Trial) {
  const timers = await countLastingTimers(app.page);
  const subscriptions = await countSubscriptions(devtools);
  await devtools.send('HeapProfiler.collectGarbage');
  const { jsEventListeners } = await devtools.send('Memory.getDOMCounters');
  return { heap: await readDataBytes(devtools), timers, listeners: jsEventListeners + subscriptions };
}
