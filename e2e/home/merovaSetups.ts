import { expect } from '@playwright/test';
import { MINUTE_MS } from '@/core/time';
import type { Backend } from '@devserver/api/Backend';
import { challengeOf } from '@devserver/features/health/challenge';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { ledgerOf, stepsInWeek, stepsOnDay } from '@devserver/features/steps/ledger';
import type { App } from '../support/App';

export const prompts = (server: Backend) => promptsOf(server.member('MEROVA'));

export const challenge = (server: Backend) => challengeOf(server.member('MEROVA'));

/** Moves a steps goal to this many steps from where the member stands. */
export function setStepsLeft(server: Backend, goal: 'dailyGoal' | 'weeklyGoal', steps: number): void {
  const member = server.member('MEROVA');
  const stepsSoFar = goal === 'dailyGoal' ? stepsOnDay : stepsInWeek;
  ledgerOf(member, server.world)[goal] = stepsSoFar(server.world, member) + steps;
}

/** The user takes a walk and comes back to the app, which syncs it: `isEarly` before the connection. */
export async function returnFromWalk(app: App, steps: number, { isEarly = false } = {}): Promise<void> {
  await app.phone.background();
  await app.passTime(30 * MINUTE_MS);
  await app.phone.walk(steps, 20);
  await app.phone.change({ isOnline: !isEarly });
  await app.phone.foreground();
  await app.phone.change({ isOnline: true });
}

/** Waits for the home's first load to end: it asks for its data before its syncs and again after them. */
export async function waitForHome(app: App, server: Backend): Promise<void> {
  await app.id('merovaRing').waitFor();
  await expect.poll(() => server.callsTo('screens/homeMerova/getData').length).toBeGreaterThan(1);
}
