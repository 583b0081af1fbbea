/*
 * Shows the Apple Watch page: the connected view while the last sync is less than a week old, else
 * the steps for connecting. The choice rests on `lastSyncWithAppleWatch` in the user's store, and
 * no state is kept here. The outer screen turns that time into text in the user's zone and hands
 * it down. The inner one decides by organisation, segment and look where the text appears.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { DAY_WITH_TIME_AT_DAY_BACKSLASH } from '@/core/format/datePatterns';
import { formatDate, inUserZone } from '@/core/format/dates';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { isWithinWeek } from '../connectionStatus';
import { type ByLook, byLook, hasMerovaLook } from '../page/looks';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import { WatchText } from '../page/WatchText';
import type { Connection, DevicePicture, Guide } from '../page/wording';

const picture: DevicePicture = { device: 'apple', label: 'AppleWatchConnect:accessibility.image' };

const guide: Guide = {
  picture,
  title: 'AppleWatchConnect.notConnected.title',
  subtitle: 'AppleWatchConnect.notConnected.subtitle',
  steps: [
    { icon: 'appleWatch', text: 'AppleWatchConnect.notConnected.step1' },
    { icon: 'settings', text: 'AppleWatchConnect.notConnected.step2' },
    { icon: 'sync', text: 'AppleWatchConnect.notConnected.step3' },
  ],
};

const connections: ByLook<Connection> = {
  general: {
    title: 'AppleWatchConnect.connected.title',
    lastSync: 'AppleWatchConnect.connected.lastSync',
    texts: ['AppleWatchConnect.connected.description'],
  },
  corvenaOrg: {
    title: 'corvenaOrg:AppleWatchConnect:connected.title',
    lastSync: 'corvenaOrg:AppleWatchConnect.connected.lastSync',
    texts: ['corvenaOrg:AppleWatch:connected.title'],
    note: 'corvenaOrg:AppleWatch:connected.subtitle',
  },
};

export const ScreenAppleWatch = observer(function ScreenAppleWatch() {
  // An unset or zero time leads to the guide. So does one that is exactly seven times 24 hours
  // old, since `isWithinWeek` compares with a strict less-than.
  const lastSync = useRootStore().userInfoStore.lastSyncWithAppleWatch;
  return (
    <WatchPage title="SmartWatch:button.appleWatch" testID="appleWatchScreen">
      {lastSync && isWithinWeek(lastSync) ? (
        <WatchConnectedScreen date={formatDate(inUserZone(lastSync), DAY_WITH_TIME_AT_DAY_BACKSLASH)} />
      ) : (
        <WatchNotConnected guide={guide} />
      )}
    </WatchPage>
  );
});

const WatchConnectedScreen = observer(function WatchConnectedScreen({ date }: { date: string }) {
  const user = useRootStore().userInfoStore;
  const wording = byLook(user, connections);
  // These users get the date through `lastSyncFromNow`, everyone else through the footer below, so
  // each path hands it over just once.
  if (getIsCorvenaOrg() || user.segmentId === HALVREN_SEGMENT_ID) {
    return <WatchConnected picture={picture} wording={wording} lastSyncFromNow={date} />;
  }

  const isFramed = !hasMerovaLook(user);
  // The text key is fixed here, so a change to `lastSync` in `connections` does not reach this
  // line.
  const footer = (
    <View testID="watchLastSync" style={styles.lastSync}>
      {isFramed && <Circles />}
      <WatchText look="note" style={styles.date} text="AppleWatchConnect.connected.lastSync" parameters={{ date }} />
      {isFramed && <Circles isAtEnd />}
    </View>
  );
  return <WatchConnected picture={picture} wording={wording} footer={footer} />;
});

function Circles({ isAtEnd = false }) {
  // The drawing is made for the left side and flipped on the right. Left to right, the start gives
  // false !== false, so it stays as drawn, and the end gives true !== false, so it is flipped.
  // Right to left, the start is on the right: false !== true flips it, and the end stays.
  const isOnRight = isAtEnd !== layoutDirection.isRtl;
  return (
    <Svg aria-hidden width={32} height={48} viewBox="0 0 32 48" style={isOnRight && styles.mirrored}>
      <Circle cx={16} cy={24} r={9} fill={theme.highlight} />
      <Circle cx={6} cy={7} r={4} fill={theme.accent} />
      <Circle cx={26} cy={42} r={3} fill={theme.highlight} />
    </Svg>
  );
}

/**
 * `flexShrink` lets a long date wrap between the circles; React Native's default of 0 would let it
 * push them out of the row.
 */
const styles = StyleSheet.create({
  lastSync: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  date: { flexShrink: 1 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
