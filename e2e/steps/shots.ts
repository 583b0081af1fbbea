/*
 * Photographs the statistics in three states during one visit: as opened, for a group by the
 * previous week, and scrolled to the counters.
 */
import type { Visit } from '../support/tour';

/** From the home, whose visit has already paid for starting the app. */
export async function shootStatistics({ app, edition, shot }: Visit): Promise<void> {
  await app.id(edition === 'TUSLAN' ? 'tabBar-MyActivity' : 'stepsToday').click();
  await app.id('totalSteps').waitFor();
  // Timers due within this second have fired before the picture is taken.
  await app.page.clock.runFor(1000);
  await shot('statistics');
  await app.id('STRIP_ELEMENT_GROUP').first().click();
  await app.id('statisticsFilter').click();
  await app.id('filterOption-week').click();
  await app.id('periodPager-back').click();
  await shot('statistics-group-week');
  await app.id('countersPanel').scrollIntoViewIfNeeded();
  await shot('statistics-counters');
}
