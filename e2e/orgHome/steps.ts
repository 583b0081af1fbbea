import type { Backend } from '@devserver/api/Backend';
import { homeTourOf } from '@devserver/features/home/corvenaOrgHandlers';
import { SELF_SERVICE_SEGMENT_ID } from '@devserver/people/segments';
import type { App } from '../support/App';

export function makeTourDue(server: Backend) {
  const member = server.member('CORVENA_ORG');
  member.segmentId = SELF_SERVICE_SEGMENT_ID;
  homeTourOf(member, server.world).isShowHomeTour = true;
}

/** The demo's cards, in their order. */
export const CARDS = [
  'weeklyBonusCard',
  'competitionCard',
  'leadersCard',
  'articlesCard',
  'auctionsCard',
  'videosCard',
  'eventCard',
  'updatesCard',
];

export async function showCard(app: App, testId: string) {
  await app.id('homeCards').getByRole('tab').nth(CARDS.indexOf(testId)).click();
  await app.id(testId).waitFor();
  // The click has scrolled the page to the dots under the cards.
  await app.id('homeCards').evaluate((cards) => cards.scrollIntoView({ block: 'center' }));
}
