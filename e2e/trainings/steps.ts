import { expect } from '@playwright/test';
import type { App } from '../support/App';

const ANIMATION_DELAY = 5000;

/** From a tile or a card, through both popups, to the open camera. */
export async function openCamera(app: App, choice: string): Promise<void> {
  await app.id(choice).click();
  await app.id('recordSelectionPopupButton').click();
  await app.id('startRecordingPopupButton').click();
  await app.id('recorderButton').waitFor();
}

/** Its double tap starts the filming, and only a later one ends it. */
export async function film(app: App): Promise<void> {
  await app.id('recorderButton').dblclick();
  await expect(app.id('recorderClock')).toBeVisible();
  await app.passTime(1000);
  await app.id('recorderButton').click();
}

export async function waitForPlayback(app: App, testId: string): Promise<void> {
  const video = app.id(testId).locator('video');
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime)).toBeGreaterThan(0);
}

/** Opens a session of the list in view, and lets its breathing begin. */
export async function startSession(app: App, id: string): Promise<void> {
  await app.id(`session-${id}`).click();
  await waitForPlayback(app, 'sessionVideo');
  await app.id('breathingAnimation').locator('svg path').first().waitFor();
  await app.passTime(ANIMATION_DELAY);
  await expect(app.id('toggleBreathingButton')).toBeChecked();
}

/** A video keeps its own time, so it is moved to its last moment. */
export const skipToEnd = (app: App) =>
  app
    .id('sessionVideo')
    .locator('video')
    .evaluate((video: HTMLVideoElement) => (video.currentTime = video.duration - 0.1));

export async function finishSession(app: App): Promise<void> {
  await skipToEnd(app);
  await app.id('mindfulnessListLink').waitFor();
}
