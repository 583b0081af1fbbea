/*
 * Steps the race tests share: putting the HALVREN member at a stage, picking a photo and passing
 * the count-in.
 */
import type { Backend } from '@devserver/api/Backend';
import { enterRace } from '@devserver/features/races/demoEntries';
import type { App } from '../support/App';

export const enterDemoMember = (server: Backend, stage: Parameters<typeof enterRace>[2]) =>
  enterRace(server.world, server.member('HALVREN'), stage);

/** Picks a photo from the gallery in the open chooser. */
export async function pickPhoto(app: App) {
  // Starts listening before the tap, since the chooser's event could otherwise be missed.
  const chooser = app.page.waitForEvent('filechooser');
  await app.id('photoChooser').getByRole('button').last().click();
  await (await chooser).setFiles('src/resources/pictures/races/organization-race.png');
}

export async function skipCountIn(app: App) {
  await app.id('raceCountIn').waitFor();
  await app.passTime(4000);
  await app.id('stopRace').waitFor();
}
