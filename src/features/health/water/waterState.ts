import { httpCall } from '@/core/server/httpCall';
import { extraWithoutSuccess } from '@/core/server/refusal';
import type { WaterRecord } from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import { checkIsToday, type MeasurementUpdate } from '../store/sendMeasurement';

export const CUP_NUMBERS = Array.from({ length: 20 }, (_, index) => index + 1);

/** Which cups are full, by their number, when `count` were drunk. */
export function createWaterCupsStateObject(count: number | undefined): Record<number, boolean> {
  return Object.fromEntries(CUP_NUMBERS.map((number) => [number, number <= Number(count)]));
}

export const countCups = (cupsState: Record<number, boolean>) => Object.values(cupsState).filter(Boolean).length;

/** As many full glasses as the day's record has: those that the user tapped, if their number is right. */
export function showCups(store: HomeMerovaStore): void {
  const cups = store.water.todayResult?.cups ?? 0;
  if (countCups(store.waterCupsState) !== cups) store.waterCupsState = createWaterCupsStateObject(cups);
}

export const waterFields = {
  water: initially<WaterRecord>({}),
  waterCupsState: createWaterCupsStateObject(0),
  isFetchingWaterCups: false,
  isGetWaterReminder: false,
  isShowGoalReachedPopupWater: false,
  gainCoinsDeltaWater: initially<number | null>(null),
};

export const waterUpdate: MeasurementUpdate<
  { water: WaterRecord; isShowGoalReachedPopupWater?: boolean },
  [cupsOfWater: number]
> = {
  tag: 'updateCupsOfWater homeMerova',
  busyFlag: 'isFetchingWaterCups',
  send: (_store, cupsOfWater) =>
    httpCall('screens/homeMerova/updateCupsOfWater', { cupsOfWater }).then(extraWithoutSuccess),
  write(store, { water }) {
    store.water = { ...store.water, ...water };
    showCups(store);
  },
  findSaved({ water }, _store, cupsOfWater) {
    const { cups, isGoalReached } = water?.todayResult ?? {};
    return water && cups === cupsOfWater ? { water, isShowGoalReachedPopupWater: isGoalReached } : undefined;
  },
  coinsField: 'gainCoinsDeltaWater',
  goalFlag: 'isShowGoalReachedPopupWater',
  celebrate(store, { isShowGoalReachedPopupWater = false }) {
    store.isShowGoalReachedPopupWater = isShowGoalReachedPopupWater;
  },
};

/** Fills or empties one glass at once, and takes that back when the server does not take the new count. */
export async function toggleWaterCup(store: HomeMerovaStore, number: number): Promise<void> {
  if (!checkIsToday(store) || store.isFetchingWaterCups) return;
  const before = { ...store.waterCupsState };
  store.waterCupsState[number] = !before[number];
  if (await store.updateCupsOfWater()) return;
  store.waterCupsState = before;
  // A day that has loaded meanwhile brought a count of its own.
  showCups(store);
}

/** Makes the first glasses the full ones, wherever the user tapped. A count on its way to the server is left alone. */
export function lineUpWaterCups(store: HomeMerovaStore): void {
  if (!store.isFetchingWaterCups) store.waterCupsState = createWaterCupsStateObject(store.water.todayResult?.cups);
}
