import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { DeviceImage } from './DeviceImage';
import { panelStyle } from './panel';
import { WatchText } from './WatchText';
import type { Connection, DevicePicture } from './wording';

interface Props extends PropsWithChildren {
  picture: DevicePicture;
  wording: Connection;
  /** The time in the last-sync row: null shows the row without one, and left out there is no row. */
  lastSyncFromNow?: string | null;
  /** No sync has arrived yet, so there is no tick. */
  isPending?: boolean;
  /** Stands under the card. */
  footer?: ReactNode;
}

/** A connected device, when it last synced, and what that means. Children follow the texts on their card. */
export function WatchConnected({ picture, wording, lastSyncFromNow, isPending, footer, children }: Props) {
  return (
    <View testID="watchConnected" style={styles.view}>
      <DeviceImage picture={picture} />
      <View style={styles.status}>
        <View style={styles.row}>
          {!isPending && <Icon name="checkmark-circle" size={26} color={theme.success} />}
          <WatchText look="title" style={styles.shrink} text={wording.title} />
        </View>
        {wording.lastSync && lastSyncFromNow !== undefined && (
          <LastSyncRow text={wording.lastSync} time={lastSyncFromNow} />
        )}
      </View>
      <View style={styles.card}>
        {wording.texts.map((text) => (
          <WatchText key={text} text={text} />
        ))}
        {wording.note && <WatchText look="note" text={wording.note} />}
        {children}
      </View>
      {footer}
    </View>
  );
}

function LastSyncRow({ text, time }: { text: TextKey; time: string | null }) {
  return (
    <View testID="watchLastSync" style={styles.row}>
      <Icon name="sync" size={16} color={theme.textMuted} />
      <WatchText look="note" style={styles.shrink} text={text} parameters={{ lastSyncFromNow: time, date: time }} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, justifyContent: 'center', gap: 18, paddingBottom: 32 },
  status: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  card: { ...panelStyle, gap: 12 },
});
