import { expect, type Locator } from '@playwright/test';
import type { App } from './App';

/** Taps beside the popup that is on top. */
export const tapBackdrop = (app: App) =>
  app
    .id('backdrop')
    .last()
    .click({ position: { x: 5, y: 5 } });

/** Sends the app to the background, and returns to it. */
export async function resume(app: App): Promise<void> {
  await app.phone.background();
  await app.phone.foreground();
}

/** Turns a wheel to the next row by an arrow key, and waits until it has turned: it glides there. */
export async function turnWheel(wheel: Locator, key: 'ArrowUp' | 'ArrowDown'): Promise<void> {
  const chosen = wheel.getByRole('radio', { checked: true });
  const before = await chosen.innerText();
  await wheel.press(key);
  await expect(chosen).not.toHaveText(before);
}

export async function centreOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not drawn.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}
