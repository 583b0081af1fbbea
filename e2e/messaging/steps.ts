import { showCard } from '../orgHome/steps';
import type { App } from '../support/App';

export async function openCorvenaEvents(app: App) {
  await showCard(app, 'eventCard');
  await app.id('eventCard').click();
  await app.id('publicEventCard').first().waitFor();
}

export async function openChannelList(app: App) {
  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
  await app.id('toCompetition').click();
  await app.id('competitionChat').click();
  await app.id('channel').first().waitFor();
}
