/*
 * Shows Corvena's Amazfit page straight from the user's store, without an `ExternalWatchStore`.
 * The view therefore changes as soon as the sync time does, where the shared screen holds on to
 * the status it opened with unless it is waiting.
 */
import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { isWithinWeek } from '../connectionStatus';
import { getLastSyncTextFromTimestamp } from '../lastSyncText';
import { HealthConnectPanel } from '../page/HealthConnectPanel';
import { useTimePassing } from '../page/useTimePassing';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import type { Connection, DevicePicture, Guide } from '../page/wording';

const picture: DevicePicture = { device: 'amazfit', label: 'corvenaOrg:AmazfitLogin:accessibility.image.label' };

const guide: Guide = {
  picture,
  title: 'corvenaOrg:AmazfitLogin:notConnected.header.title',
  subtitle: 'corvenaOrg:AmazfitLogin:notConnected.header.subtitle',
  steps: [
    { icon: 'zepp', text: 'corvenaOrg:AmazfitLogin:notConnected.body.item1' },
    { icon: 'settings', text: 'corvenaOrg:AmazfitLogin:notConnected.body.item2' },
    { icon: 'sync', text: 'corvenaOrg:AmazfitLogin:notConnected.body.item3' },
  ],
};

const connection: Connection = {
  title: 'corvenaOrg:AmazfitLogin:connected.header.title',
  lastSync: 'corvenaOrg:AmazfitLogin:connected.header.sync',
  texts: ['corvenaOrg:AmazfitLogin:connected.body.text1'],
  note: 'corvenaOrg:AmazfitLogin:connected.body.notice',
};

/** Follows the last sync alone: no tag, switch or permission counts here. */
export const ScreenAmazfitLoginCorvenaOrg = observer(function ScreenAmazfitLoginCorvenaOrg() {
  // Only this field counts: a user with nothing but `lastSyncWithAmazfitHeartRate` still sees the
  // guide.
  const { lastSyncWithAmazfit: timestamp, language } = useRootStore().userInfoStore;
  useTimePassing();
  // `isWithinWeek` reads the clock while rendering, and MobX cannot observe the clock. A sync 167
  // hours old shows the connected view; at 168 hours, or with no time at all, the next render
  // shows the guide.
  return (
    <WatchPage title="corvenaOrg:AmazfitLogin:topbar.title" testID="amazfitScreen">
      <HealthConnectPanel />
      {isWithinWeek(timestamp) ? (
        <WatchConnected
          picture={picture}
          wording={connection}
          lastSyncFromNow={getLastSyncTextFromTimestamp({ timestamp, language })}
        />
      ) : (
        <WatchNotConnected guide={guide} />
      )}
    </WatchPage>
  );
});
