import { expect } from '@playwright/test';
import type { App } from './App';

/** The toast in view covers no part of this element. */
export async function expectToastClearOf(app: App, testId: string): Promise<void> {
  const placeOf = async (id: string) => (await app.id(id).boundingBox())!;
  const [toast, element] = [await placeOf('toast'), await placeOf(testId)];
  expect(toast.y + toast.height < element.y || toast.y > element.y + element.height).toBe(true);
}
