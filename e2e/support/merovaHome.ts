import { expect } from '@playwright/test';
import type { CardName } from '@/features/health/cards/cardTables';
import type { App } from './App';

/** Opens a measurement card of the Merova home, and waits for the ring to end its turn. */
export async function openCard(app: App, name: CardName): Promise<void> {
  const circle = app.id(`merovaCircle-${name}`);
  await circle.click();
  await expect(circle).toHaveAttribute('aria-expanded', 'true');
}

/** Pages the Merova home to the day before, and waits for its figures. */
export async function showPreviousDay(app: App, date: string): Promise<void> {
  await app.id('merovaHomeDateBackwards').click();
  await app.text(date).waitFor();
}
