import { expect } from '@playwright/test';
import { EDITIONS } from '@/platform/settings/types';
import { test } from '../support/test';

test('the launcher opens each edition, and its controls reach the phone', async ({ app, page, server }) => {
  await page.setViewportSize({ width: 1280, height: 920 });
  await page.goto(server.world.origin);

  for (const [index, edition] of EDITIONS.entries()) {
    await page.getByLabel('Edition').first().selectOption(edition.toLowerCase());
    const isStarted = () =>
      server.calls.some(({ name, headers }) => name === 'getAppStartData' && headers['app-type'] === `${index + 1}`);
    await expect.poll(isStarted, edition).toBe(true);
  }
  await expect(page.getByText('demo@example.com').first()).toBeVisible();

  await app.button('Walk').click();
  await page.getByLabel('Online').uncheck();
  const state = await page.frames()[1]?.evaluate(() => phone.read());
  expect(state?.steps.at(-1)?.value).toBe(2500);
  expect(state?.isOnline).toBe(false);

  await page.getByLabel('Answers arrive 5 seconds late').check();
  await expect.poll(() => server.delayMs).toBe(5000);
});

test('the server refuses bad calls with a message, and goes on', async ({ request, server }) => {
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
});
