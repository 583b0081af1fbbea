/*
 * Shows the Garmin page, either the connecting guide or the last sync with a disconnect button, by
 * the user's `isGarmin`. There is no load to wait for: the sync time is already on the user.
 * `GarminLink` asks the store to check the link on focus and when the data is outdated, and as an
 * observer it changes over once the flag does. The picture goes by the user's segment, the header
 * by look.
 */
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { bySegment } from '@/editions/segments';
import { useOnFocus, useWhenOutdated } from '@/navigation/focus';
import { SupportMailError } from '@/ui/fields/SupportMailError';
import { getLastSyncTextFromTimestamp } from '../lastSyncText';
import { type ByLook, byLook, hasPendrixDesign } from '../page/looks';
import { useTimePassing } from '../page/useTimePassing';
import { ConnectButton, DisconnectButton } from '../page/watchButtons';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import type { Connection, DevicePicture, Guide, Step } from '../page/wording';
import { GarminStoreProvider, useGarminStore } from './GarminStore';

/**
 * Merova differs from the default in its label alone, and Kestrane in its device.
 */
const pictures = {
  default: { device: 'garmin', label: 'GarminLogin:Accessibility.image' },
  MEROVA: { device: 'garmin', label: 'GarminLogin:accessibility.image.label' },
  KESTRANE: { device: 'kestraneGarmin', label: 'GarminLogin:Accessibility.image' },
} satisfies Record<string, DevicePicture>;

const headers: ByLook<Pick<Guide, 'title' | 'subtitle'>> = {
  general: { title: 'GarminLogin:header.title', subtitle: 'GarminLogin:header.subtitle' },
  corvenaOrg: { title: 'corvenaOrg:GarminLogin:header.title2', subtitle: 'corvenaOrg:GarminLogin:header.title1' },
};

const steps: Step[] = [
  { icon: 'garminConnect', text: 'GarminLogin:body.notConnected.text.1' },
  { icon: 'sync', text: 'GarminLogin:body.notConnected.text.2' },
  { icon: 'wait', text: 'GarminLogin:body.notConnected.text.3' },
];

/**
 * The note reuses the text of the second step above, so rewording that key changes both halves of
 * the page.
 */
const connection: Connection = {
  title: 'GarminLogin:connected.title',
  lastSync: 'GarminLogin:SyncStatus',
  texts: ['GarminLogin:connected.subtitle'],
  note: 'GarminLogin:body.notConnected.text.2',
};

export function ScreenGarminLogin() {
  return (
    <GarminStoreProvider>
      <WatchPage title="SmartWatch:button.garmin" testID="garminScreen">
        <GarminLink />
      </WatchPage>
    </GarminStoreProvider>
  );
}

const GarminLink = observer(function GarminLink() {
  const store = useGarminStore();
  const user = store.rootStore.userInfoStore;
  const picture = bySegment<DevicePicture>(user.segmentId, pictures);
  // `checkLink` is passed without its store, which works because the store binds its methods with
  // `autoBind`.
  useOnFocus(store.checkLink);
  useWhenOutdated(store.checkLink);
  useTimePassing();

  // The hooks stay above this early return, since React needs the same hooks in the same order on
  // every render.
  if (!user.isGarmin) {
    return (
      <>
        <WatchNotConnected
          guide={{ picture, steps, ...byLook(user, headers) }}
          isHeaderInRow={!hasPendrixDesign(user) && !getIsCorvenaOrg()}
        />
        <ConnectButton
          text="GarminLogin:connectButton"
          isLoading={store.connect.isRunning}
          onPress={store.connect.run}
        />
      </>
    );
  }

  // Null for a watch that never synced, which becomes undefined below in all looks, unlike on the
  // Fitbit page.
  const lastSync = getLastSyncTextFromTimestamp({ timestamp: user.lastSyncWithGarmin, language: user.language });
  return (
    <>
      <WatchConnected picture={picture} wording={connection} lastSyncFromNow={lastSync ?? undefined} />
      <DisconnectButton
        text="GarminLogin:disconnectButton"
        error={store.isDisconnectGarminError && <SupportMailError errorText={t('GarminLogin:disconnectError')} />}
        isLoading={store.disconnect.isRunning}
        onPress={store.disconnect.run}
      />
    </>
  );
});
