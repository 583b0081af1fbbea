/*
 * Shows the scale as connected or as still to be connected, depending on whether the user's record
 * holds a sync time. Both states share one page frame and take their words from the scale's
 * wording.
 */
import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { formatSyncTime } from '../lastSyncText';
import { useTimePassing } from '../page/useTimePassing';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import { connection, guide, picture } from './scaleWording';

/** A scale counts as connected from its first sync on, however long ago that was. */
export const ScreenScaleXiaomi = observer(function ScreenScaleXiaomi() {
  const { lastSyncWithMiScale, language } = useRootStore().userInfoStore;
  // The sync time is formatted during the render, so it only moves on when something draws the
  // screen again.
  useTimePassing();
  return (
    <WatchPage title="ScaleXiaomi:TopBar" testID="scaleScreen">
      {lastSyncWithMiScale ? (
        <WatchConnected
          picture={picture}
          wording={connection}
          lastSyncFromNow={formatSyncTime(lastSyncWithMiScale, language)}
        />
      ) : (
        <WatchNotConnected guide={guide} />
      )}
    </WatchPage>
  );
});
