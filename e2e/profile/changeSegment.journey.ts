/*
 * Checks both ends of a move to another organisation: one that succeeds and restarts the app, and
 * one that the server refuses. Both run in the same edition and reach the list through the drawer.
 */
import { expect } from '@playwright/test';
import { refuse } from '@devserver/api/feature';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

test('a user filters the organisations and moves to one, which restarts the app', async ({ app, server }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'changeSegment');

  await app.type('segmentSearch', 'nobody');
  await expect(app.text('No organisation found')).toBeVisible();
  await app.holdingTimers(async () => {
    await app.button('Clear search').click();
    await expect(app.button('Brightfield Labs')).toBeVisible();
    await app.retype('segmentSearch', 'harb');
    // Only one row may be left before the touch is tried. The trial click checks that the row can
    // be clicked without clicking it, so the move itself is still to come.
    await expect(app.id('segmentListItem')).toHaveCount(1);
    // What was looked for takes a touch at once.
    await app.button('Harbour Foods').click({ trial: true });
  });

  await app.restartBy(() => app.button('Harbour Foods').click());
  expect(server.callsTo('screens/changeSegment/changeSegment')).toEqual([
    { segmentId: 102, uniqueId: expect.any(String), isCorvenaOrg: true },
  ]);
});

test('a refused move is reported, and the user stays', async ({ app, server }) => {
  server.replace('screens/changeSegment/changeSegment', refuse(1));
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'changeSegment');

  await app.button('Harbour Foods').click();
  await expect(app.id('toast')).toContainText('We couldn’t change');
  // Read after the toast, when the refusal has arrived. Any earlier, an empty list would prove
  // nothing.
  expect(await app.activity('restart')).toEqual([]);
});
