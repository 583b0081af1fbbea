/*
 * Shows one page for the watches that sync through their maker's app; the exported screens differ
 * only in the `ExternalWatch` description that they pass in. The provider makes a store for that
 * watch, and the parts below read the status from it, so they must be rendered inside it. A
 * disconnected watch gets instructions, any other status a connected view, which is Merova's own
 * where the look and the watch both have one.
 */
import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { getLastSyncTextFromTimestamp } from '../lastSyncText';
import { HealthConnectPanel } from '../page/HealthConnectPanel';
import { byLook, hasMerovaLook } from '../page/looks';
import { useTimePassing } from '../page/useTimePassing';
import { ConnectButton } from '../page/watchButtons';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import { smartWatchStatuses } from '../smartWatchTypes';
import { amazfit } from './amazfit';
import type { ExternalWatch } from './externalWatch';
import { ExternalWatchStoreProvider, useExternalWatchStore } from './ExternalWatchStore';
import { MerovaConnected } from './MerovaConnected';
import { polar } from './polar';
import { xiaomi, xiaomiAmazfit } from './xiaomi';

export const ScreenXiaomiLogin = () => <ExternalWatchScreen watch={xiaomi} />;
export const ScreenAmazfitLogin = () => <ExternalWatchScreen watch={amazfit} />;
export const ScreenPolarSmartWatch = () => <ExternalWatchScreen watch={polar} />;
export const ScreenXiaomiAmazfitLogin = () => <ExternalWatchScreen watch={xiaomiAmazfit} />;

const ExternalWatchScreen = observer(function ExternalWatchScreen({ watch }: { watch: ExternalWatch }) {
  // The title is chosen outside the provider, so the user comes from the root store here and not
  // from the watch's store.
  return (
    <ExternalWatchStoreProvider watch={watch}>
      <WatchPage title={byLook(useRootStore().userInfoStore, watch.title)} testID="externalWatchScreen">
        <StepsPanel />
        <StatusView />
      </WatchPage>
    </ExternalWatchStoreProvider>
  );
});

const StepsPanel = observer(function StepsPanel() {
  const { rootStore, connectedStatus } = useExternalWatchStore();
  // In these two statuses Merova's view can have a button of its own, to confirm the steps or to
  // ask for the permission, and the panel steps back for it. A pending watch has neither.
  const hasMainButton =
    connectedStatus === smartWatchStatuses.DISCONNECTED ||
    connectedStatus === smartWatchStatuses.HEART_RATE_UNAVAILABLE;
  return <HealthConnectPanel isLesser={hasMerovaLook(rootStore.userInfoStore) && hasMainButton} />;
});

const StatusView = observer(function StatusView() {
  const { rootStore, watch, connectedStatus } = useExternalWatchStore();
  // Called before the early return, because React needs the same hooks in the same order on every
  // render.
  useTimePassing();
  const user = rootStore.userInfoStore;
  if (connectedStatus === smartWatchStatuses.DISCONNECTED) return <Instructions />;

  // The time can be unset here: a Polar watch counts as connected by `lastSyncPolarStepsDate`
  // alone, while `lastSyncField` names `lastSyncWithPolar`.
  const lastSync = getLastSyncTextFromTimestamp({ timestamp: user[watch.lastSyncField], language: user.language });
  return hasMerovaLook(user) && watch.merova ? (
    <MerovaConnected merova={watch.merova} status={connectedStatus} lastSync={lastSync} />
  ) : (
    <WatchConnected picture={watch.picture} wording={byLook(user, watch.connection)} lastSyncFromNow={lastSync} />
  );
});

const Instructions = observer(function Instructions() {
  const { rootStore, watch, tag } = useExternalWatchStore();
  const user = rootStore.userInfoStore;
  const guide = byLook(user, watch.guide);
  // The guides on our site are not written for organisations abroad.
  const help = user.segmentFeatures?.isGlobalSegment && !hasMerovaLook(user) ? undefined : guide.help;
  // The button needs the same flag that makes a fresh tag read as pending. Once `tag` succeeds the
  // status changes, and `StatusView` replaces these instructions.
  return (
    <>
      <WatchNotConnected guide={{ ...guide, help }} />
      {hasMerovaLook(user) && user.isSmartWatchFeatureFlag && (
        <ConnectButton text="merova:SmartWatch:notConnected.doneButton" isLoading={tag.isRunning} onPress={tag.run} />
      )}
    </>
  );
});
