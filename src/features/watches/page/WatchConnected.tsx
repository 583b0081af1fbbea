import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { DeviceImage } from './DeviceImage';
import { hasMerovaLook } from './looks';
import { panelStyle } from './panel';
import { WatchText } from './WatchText';
import type { Connection, DevicePicture } from './wording';

const MEROVA_PICTURE_SIZE = 136;

interface Props extends PropsWithChildren {
  picture: DevicePicture;
  wording: Connection;
  /** The time in the last-sync row: null shows the row without one, and left out there is no row. */
  lastSyncFromNow?: string | null;
  /** No sync has arrived yet, so there is no tick. */
  isPending?: boolean;
  /** Stands over the texts. */
  bodyPicture?: number;
  /** Stands under the card. */
  footer?: ReactNode;
}

/**
 * A connected device, when it last synced, and what that means. Children follow the texts on their card. For Merova
 * all of it stands on the card, under a smaller picture.
 */
export const WatchConnected = observer(function WatchConnected(props: Props) {
  const { picture, wording, lastSyncFromNow, isPending, bodyPicture, footer, children } = props;
  const isMerova = hasMerovaLook(useRootStore().userInfoStore);
  const status = (
    <View style={[styles.status, isMerova && styles.statusOnCard]}>
      <View style={styles.row}>
        {!isPending && <Icon name="checkmark-circle" size={26} color={theme.success} />}
        <WatchText look="title" style={styles.shrink} text={wording.title} />
      </View>
      {wording.lastSync && lastSyncFromNow !== undefined && (
        <LastSyncRow text={wording.lastSync} time={lastSyncFromNow} />
      )}
    </View>
  );
  return (
    <View testID="watchConnected" style={styles.view}>
      <DeviceImage picture={picture} size={isMerova ? MEROVA_PICTURE_SIZE : undefined} />
      {!isMerova && status}
      <View style={styles.card}>
        {isMerova && status}
        {bodyPicture !== undefined && (
          <CommonImage source={bodyPicture} width={48} height={48} style={styles.bodyPicture} />
        )}
        {wording.texts.map((text) => (
          <WatchText key={text} text={text} />
        ))}
        {wording.note && <WatchText look="note" text={wording.note} />}
        {children}
      </View>
      {footer}
    </View>
  );
});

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
  statusOnCard: { paddingBottom: 14, borderBottomWidth: 1, borderColor: theme.border },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  bodyPicture: { alignSelf: 'center' },
  card: { ...panelStyle, gap: 12 },
});
