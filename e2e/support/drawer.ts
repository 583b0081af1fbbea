import { expect } from '@playwright/test';
import type { App } from './App';

/** Opens the side drawer with a swipe, which works on every tab of every edition. Its rows are `drawer-<id>`. */
export async function openDrawer(app: App): Promise<void> {
  await app.id('tabBar').waitFor();
  await app.phone.swipeFromEdge();
  await expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 });
}

export async function openFromDrawer(app: App, row: string): Promise<void> {
  await openDrawer(app);
  await app.id(`drawer-${row}`).click();
}
