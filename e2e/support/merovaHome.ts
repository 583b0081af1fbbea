import type { CardName } from '@/features/health/cards/cardTables';
import type { App } from './App';

/** Opens a measurement card of the Merova home. */
export async function openCard(app: App, name: CardName): Promise<void> {
  await app.id(`merovaCircle-${name}`).click();
  await app.id('measurementCard').waitFor();
}

/** Pages the Merova home to the day before, and waits for its figures. */
export async function showPreviousDay(app: App, date: string): Promise<void> {
  await app.id('merovaDay-back').click();
  await app.text(date).waitFor();
}
