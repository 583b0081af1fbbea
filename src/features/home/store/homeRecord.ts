import { runInAction } from 'mobx';
import { logException } from '@/core/logging/log';
import { copyFields, namesOf, replaceFields } from '@/core/state/fields';
import { cloneStore } from '@/core/storage/cloneStore';
import { getObjectByKey, persistObjectToKey, storageKeys } from '@/core/storage/records';
import { type OptionalShapes, withoutDamagedFields } from '@/core/storage/shapes';
import { byEdition } from '@/editions/byEdition';
import type { RootStore } from '@/shell/RootStore';
import type { HomeFields, HomeRecord } from './fields/all';
import { deviceFields } from './fields/device';
import { homeDataFields } from './fields/homeData';
import { liveFields } from './fields/live';

// Steps, coupons, open popups and a running deposit would all be wrong after a restart, so they are left out.
const storedFields = { ...homeDataFields, ...deviceFields };

const DEVICE_SHAPES: OptionalShapes<typeof deviceFields> = { approveNotificationModalLastSeen: 'text' };

/** The stores whose data is still the stored copy. */
const restoredHomes = new WeakSet<HomeFields>();

type StoredHome = Partial<typeof storedFields>;

declare module '@/core/storage/records' {
  interface StoredRecords {
    HOME: StoredHome;
  }
}

/** Writes the home record to storage. A failure is only logged: the store still holds the values. */
export async function persistHome(storeHome: HomeFields): Promise<void> {
  try {
    await persistObjectToKey(storageKeys.HOME, cloneStore(storeHome, namesOf(storedFields)));
  } catch (error) {
    logException(error, 'persistHome');
  }
}

const areCoinsAnnounced = (record: HomeRecord) =>
  Boolean(record.freeInitialCoinsPopupParams?.shouldShowFreeInitialCoinsPopup);

/** The server announces the welcome coins once, in an answer that may go unused: they are kept until the user has seen them. */
export function keepWelcomeCoins(record: HomeRecord, storeHome: HomeFields): void {
  if (!areCoinsAnnounced(record) || storeHome.isFreeInitialCoinsModalVisible) return;
  storeHome.freeInitialCoinsPopupParams = record.freeInitialCoinsPopupParams ?? undefined;
}

/** An open popup keeps what it was opened with. */
function findFieldsInUse(storeHome: HomeFields): Partial<HomeFields> {
  const { onOpenModal, pendrixEventPopupsParams, registrationGiftPopupsParams, freeInitialCoinsPopupParams } =
    storeHome;
  return {
    ...(storeHome.isOnOpenModalVisible && { onOpenModal }),
    ...(storeHome.modalWalkingDayIsVisible && { pendrixEventPopupsParams }),
    ...(storeHome.isRegistrationGiftModalVisible && { registrationGiftPopupsParams }),
    ...(areCoinsAnnounced(storeHome) && { freeInitialCoinsPopupParams }),
  };
}

/** Takes over the home record of a load. */
export function setHomeProps(record: HomeRecord, { screens: { storeHome } }: RootStore): void {
  restoredHomes.delete(storeHome);
  runInAction(() => {
    replaceFields(homeDataFields, { ...record, ...findFieldsInUse(storeHome) }, storeHome);
    copyFields(liveFields, record, storeHome);
    storeHome.hasBoughtSinceLoad = false;
    storeHome.answerCount += 1;
  });
}

/** Never clears a value: what the record lacks stays as the store has it. */
function setPropsNotComingFromServer(record: StoredHome, { screens: { storeHome } }: RootStore): void {
  const sound = withoutDamagedFields(record, DEVICE_SHAPES, deviceFields);
  const filled = Object.fromEntries(Object.entries(sound).filter(([, value]) => value));
  runInAction(() => copyFields(deviceFields, filled, storeHome));
}

/** Brings back the values that only this phone knows. */
export async function setLocalProps(rootStore: RootStore): Promise<void> {
  const record = await getObjectByKey(storageKeys.HOME);
  if (record) setPropsNotComingFromServer(record, rootStore);
}

/** Brings back the last home, to draw until the first answer arrives. */
export async function hydrateHome(rootStore: RootStore): Promise<void> {
  const record = await getObjectByKey(storageKeys.HOME);
  if (!record) return;
  runInAction(() => replaceFields(homeDataFields, record, rootStore.screens.storeHome));
  setPropsNotComingFromServer(record, rootStore);
  // The other two homes keep their data in stores of their own.
  if (byEdition({ default: true, MEROVA: false, CORVENA_ORG: false })) restoredHomes.add(rootStore.screens.storeHome);
}

/** Drops the stored copy of the home's data, unless an answer has replaced it. Says whether it did. */
export function discardRestoredHome({ screens: { storeHome } }: RootStore): boolean {
  if (!restoredHomes.delete(storeHome)) return false;
  runInAction(() => replaceFields(homeDataFields, {}, storeHome));
  void persistHome(storeHome);
  return true;
}
