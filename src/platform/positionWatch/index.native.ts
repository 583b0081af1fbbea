import * as Location from 'expo-location';
import { defineTask } from 'expo-task-manager';
import type { PositionWatch, Watcher } from './types';

const TASK = 'positionWatch';

let watcher: Watcher | undefined;

defineTask<{ locations: Location.LocationObject[] }>(TASK, async ({ data, error }) => {
  // The system keeps a watch beyond the run of the app that started it.
  if (!watcher) return positionWatch.stop();
  if (error) return watcher.onError();
  const fix = data.locations.at(-1);
  if (fix) await watcher.onFix(fix);
});

export const positionWatch: PositionWatch = {
  async requestAlwaysPermission() {
    if (!(await Location.requestForegroundPermissionsAsync()).granted) return false;
    return (await Location.requestBackgroundPermissionsAsync()).granted;
  },
  async start(next) {
    watcher = next;
    await Location.startLocationUpdatesAsync(TASK, {
      accuracy: Location.Accuracy.High,
      activityType: Location.ActivityType.Fitness,
      distanceInterval: next.distanceFilter,
      pausesUpdatesAutomatically: false,
      showsBackgroundLocationIndicator: true,
    });
  },
  async stop() {
    watcher = undefined;
    const isRunning = await Location.hasStartedLocationUpdatesAsync(TASK);
    // A new watch may have begun in the meantime.
    if (isRunning && !watcher) await Location.stopLocationUpdatesAsync(TASK);
  },
};
