/*
 * Exercises the launcher page, whose controls surround a frame in which the app runs. A control is
 * turned on the page, and its effect is then looked up in the frame's `phone` object, in the calls
 * the server recorded or in the server's own data. Since the frame reloads and answers arrive
 * later, most of these effects are polled for. The remaining tests follow the launcher's hints
 * through a sign-up, call the server's API directly, and point the launcher at a different server.
 */
import { expect, type Page } from '@playwright/test';
import { sumOf } from '@/core/math';
import { EDITIONS } from '@/platform/settings/types';
import { groupsJoinedBy } from '@devserver/features/groups/groups';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { membersOf } from '@devserver/people/members';
import { fillPendrixForm } from '../editions/entries';
import { enterCode, enterIdentifier } from '../login/steps';
import { test } from '../support/test';

/** Nothing while the launcher loads its frame anew. */
const readRoute = (page: Page) =>
  page
    .frames()[1]
    ?.evaluate(() => phone.readRoute())
    .catch(() => undefined);

test('the launcher opens each edition, and its controls work with what they are filled with', async ({
  app,
  page,
  server,
}) => {
  await page.setViewportSize({ width: 1280, height: 920 });
  await page.goto(server.world.origin);
  await expect(page.getByLabel('Language')).toHaveValue('en');

  // The order of `EDITIONS` matters: the edition at index 0 has to announce itself with app type
  // 1, the next with 2, and so on. Reordering the list without the header would fail here.
  for (const [index, edition] of EDITIONS.entries()) {
    await page.getByLabel('Edition').first().selectOption(edition.toLowerCase());
    const isStarted = () =>
      server.calls.some(({ name, headers }) => name === 'getAppStartData' && headers['app-type'] === `${index + 1}`);
    await expect.poll(isStarted, edition).toBe(true);
  }
  await page.getByLabel('Edition').first().selectOption('sorvik_life');
  await expect.poll(() => readRoute(page)).toBe('Home');

  // Adds up the buckets afresh on each poll, so it makes no difference how the walk is spread over
  // them.
  const walked = () => sumOf(ledgerOf(server.member('SORVIK_LIFE'), server.world).buckets, ({ steps }) => steps);
  await app.button('Walk').click();
  await expect.poll(walked).toBe(2500);
  await app.button('Open link').click();
  await expect.poll(() => readRoute(page)).toBe('GROUPS');
  await app.button('Deliver push').click();
  await app.passTime(3000);
  await expect.poll(() => readRoute(page)).toBe('COUPON_INFO_NEW');
  await page.getByLabel('Online').uncheck();
  // Without a frame the optional chain gives undefined, which is not false, so a missing app fails
  // the check too.
  expect((await page.frames()[1]?.evaluate(() => phone.read()))?.isOnline).toBe(false);

  await page.getByLabel('Answers arrive 5 seconds late').check();
  await expect.poll(() => server.delayMs).toBe(5000);
});

test('the hints for an English first start lead to the home of a new member', async ({ app, page, server }) => {
  await page.goto(server.world.origin);
  await page.getByLabel('Account').selectOption('none');
  // Finds the term by part of its text and reads the description directly after it.
  const hint = (label: string) => page.locator('dt', { hasText: label }).locator('+ dd').innerText();
  // Both hints are read before leaving, because the next navigation replaces the page they stand
  // on.
  const [code, identifier] = [await hint('Code of'), await hint('Identifier at')];

  await page.goto((await page.getByRole('link', { name: 'Open alone' }).getAttribute('href')) ?? '');
  await app.id('pendrixOrgBtn').click();
  await enterCode(app, code);
  await enterIdentifier(app, identifier);
  await fillPendrixForm(app);
  await app.id('tabBar').waitFor();
  const newcomer = membersOf(server.world).at(-1);
  // With no member at all the left side is undefined, which does not equal an empty list, so the
  // test cannot pass without a newcomer.
  expect(newcomer && groupsJoinedBy(server.world, newcomer)).toEqual([]);
});
test('the server refuses bad calls with a message, escapes bad settings, and goes on', async ({ request, server }) => {
  // The requests share one invalid token, yet only `myGroups` is refused for it. An unknown name
  // and an unreadable body get their own statuses.
  const cases = [
    { name: 'noSuchFunction', data: '{}', status: 404 },
    { name: 'myGroups', data: '{}', status: 401 },
    { name: 'addAnalyticsEvent', data: '{broken', status: 400 },
  ];
  for (const { name, data, status } of cases) {
    const answer = await request.post(`${server.world.origin}/api/${name}`, {
      data,
      headers: { authorization: 'Bearer no' },
    });
    expect([answer.status(), await answer.json()]).toEqual([status, { message: expect.any(String) }]);
  }
  expect((await request.head(`${server.world.origin}/probe`)).ok()).toBe(true);

  // Copied unchanged into the page, this edition name would end the title and begin a script
  // element.
  const settings = JSON.stringify({ APP_EDITION: '</title><script>' });
  const page = await request.get(`${server.world.origin}/app/pendrix/?${new URLSearchParams({ settings })}`);
  expect(await page.text()).not.toContain('</title><script>');
});

test('an operator tries a server of their own', async ({ page, server }) => {
  const own = `${server.world.origin}/own`;
  const calls: string[] = [];
  // Answers everything below this path with an empty object and notes the paths in order of
  // arrival, so none of these calls reaches the real server.
  await page.route(`${own}/**`, (route) => {
    calls.push(new URL(route.request().url()).pathname);
    return route.fulfill({ json: {} });
  });
  await page.goto(server.world.origin);
  await page.getByLabel('Your own server').click();
  await page.keyboard.type(own);
  await page.keyboard.press('Enter');

  await expect(page.getByLabel('Account')).toHaveValue('none');
  await expect(page.getByLabel('Language')).toHaveValue('');
  await expect(page.frameLocator('#screen').getByTestId('pendrixLoginBtn')).toBeVisible();
  // The list is read once, without polling, which works because the login button above appears
  // first. Later calls are left unchecked.
  expect(calls.slice(0, 2)).toEqual(['/own/locator', '/own/getAppStartData']);
});
