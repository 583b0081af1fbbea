import { sendLog } from '@/core/logging/log';

let appStart = Date.now();

/** Starts the clock that `measureScreenShown` reads. */
export function measureAppStart(): void {
  appStart = Date.now();
  const extra = { appStart, isFirstInstallHappend: true };
  sendLog({ message: 'appStartMeasure start', extra, tags: 'screenDuration' });
}

/** Logs how long the app took to show its first real screen. */
export function measureScreenShown({ screenName }: { screenName: string }): void {
  const now = Date.now();
  const extra = { durationMilAppStart: now - appStart, appStart, now, screenName };
  sendLog({ message: 'appStartMeasure finish', extra, tags: 'screenDuration' });
}
