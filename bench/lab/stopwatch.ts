import type { Locator } from '@playwright/test';

declare global {
  /** Resolves to the page's time just after the first frame that holds an element of this selector. */
  var whenPainted: (selector: string) => Promise<number>;
  /** The page's time when the finger last left the screen. */
  var lastTapAt: number;
}

export const byId = (testId: string) => `[data-testid="${testId}"]`;

/** Runs in the page, before the app. Times are taken there, so that the driver's own delays do not count. */
export function installStopwatch(): void {
  globalThis.whenPainted = (selector) =>
    new Promise((resolve) => {
      // A task posted while a frame is prepared runs once it is painted. A plain one would also wait for later frames.
      const stop = () => scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
      const look = () => (document.querySelector(selector) ? void stop() : requestAnimationFrame(look));
      requestAnimationFrame(look);
    });
  addEventListener('pointerup', (event) => (globalThis.lastTapAt = event.timeStamp), true);
}

/** The milliseconds from a tap on `control` to the first frame that shows `selector`. */
export async function timeTap(control: Locator, selector: string): Promise<number> {
  const page = control.page();
  if (await page.locator(selector).count()) throw new Error(`${selector} shows before the tap.`);
  const watch = await page.evaluateHandle((awaited) => ({ paintedAt: whenPainted(awaited) }), selector);
  // As long as a quick finger stays down.
  await control.click({ delay: 80 });
  return watch.evaluate(async ({ paintedAt }) => (await paintedAt) - lastTapAt);
}
