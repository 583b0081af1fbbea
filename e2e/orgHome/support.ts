import type { Backend } from '@devserver/api/Backend';
import { homeTourOf } from '@devserver/features/orgHome/handlers';
import { SELF_SERVICE_SEGMENT_ID } from '@devserver/people/segments';
import type { App } from '../support/App';

export function makeTourDue(server: Backend) {
  const member = server.member('CORVENA_ORG');
  member.segmentId = SELF_SERVICE_SEGMENT_ID;
  homeTourOf(member, server.world).isShowHomeTour = true;
}

/** Taps the slider's dots in turn until the card with this test id is the current one. */
export async function showCard(app: App, testId: string) {
  const slider = app.id('homeCards');
  await slider.waitFor();
  for (const dot of await slider.getByRole('tab').all()) {
    await dot.click();
    const slide = slider.getByRole('group').locator('> * > :not([aria-hidden])');
    await slide.getByRole('button').first().waitFor();
    if (await slide.getByTestId(testId).count()) return;
  }
  throw new Error(`The slider has no "${testId}".`);
}
