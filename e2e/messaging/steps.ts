/*
 * Holds the ways into the events and the chat that the journeys and the tour share. Each step
 * returns once its result is on the screen, so a caller can go on at once.
 */
import { showCard } from '../orgHome/steps';
import type { App } from '../support/App';

export async function openCorvenaEvents(app: App) {
  await showCard(app, 'eventCard');
  await app.id('eventCard').click();
  await app.id('publicEventCard').first().waitFor();
}

export async function attachPhotoAndFile(app: App) {
  // The wait has to begin before the click, because the event could otherwise pass unnoticed.
  const photoChooser = app.page.waitForEvent('filechooser');
  await app.id('chatAddPhoto').click();
  await app.id('photoChooser').getByRole('button').last().click();
  await (await photoChooser).setFiles('src/resources/pictures/races/organization-race.png');
  await app.id('chatUpload').waitFor();

  const fileChooser = app.page.waitForEvent('filechooser');
  await app.id('chatAddFile').click();
  await (
    await fileChooser
  ).setFiles({ name: 'route.txt', mimeType: 'text/plain', buffer: Buffer.from('By the river') });
  // The second upload marks the file as attached, which holds only if the message had no
  // attachments before.
  await app.id('chatUpload').nth(1).waitFor();
}

export async function openChannelList(app: App) {
  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
  await app.id('toCompetition').click();
  await app.id('competitionChat').click();
  await app.id('channel').first().waitFor();
}
