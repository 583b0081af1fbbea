/*
 * Draws the devices open to the user as cards that each navigate to the device's own screen. The
 * list and its order come from `getDevices`, while the name, picture and route of each come from
 * the `devices` table. The look is decided once for the whole list and handed down to each card.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { DeviceArt } from '../page/DeviceImage';
import { hasMerovaLook } from '../page/looks';
import { WatchText } from '../page/WatchText';
import { type Device, devices, getDevices } from './devices';

/** A button for each device: wide rows for Merova, else tiles two to a row. */
export const WatchButtons = observer(function WatchButtons() {
  const user = useRootStore().userInfoStore;
  const isRow = hasMerovaLook(user);
  return (
    <View style={styles.buttons}>
      {getDevices(user).map((device) => (
        <DeviceButton key={device} device={device} isRow={isRow} />
      ))}
    </View>
  );
});

/**
 * `device` is the key into the table and `picture` the name of its artwork; the two need not be
 * the same.
 */
function DeviceButton({ device, isRow }: { device: Device; isRow: boolean }) {
  const { name, picture, route } = devices[device];
  const size = isRow ? 48 : 64;
  return (
    <Card
      testID={`device-${device}`}
      style={[styles.button, isRow ? styles.row : styles.tile]}
      onPress={() => navigate(route)}
    >
      <DeviceArt device={picture} size={size} />
      <WatchText text={name} style={[styles.name, isRow && styles.rowName]} />
      {isRow && <Icon isMirrored name="chevron-forward" size={20} color={theme.textMuted} />}
    </Card>
  );
}

/**
 * Two tiles take 94% of the width, which leaves 6% for the gap of 12. In a width of 320 that is
 * 150.4 + 12 + 150.4 = 312.8, so two fit and a third wraps. At 50% each, the gap would push the
 * second tile to a new line.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  button: { alignItems: 'center', gap: 12, borderWidth: 1, borderColor: theme.border },
  row: { width: '100%', flexDirection: 'row', paddingVertical: 12 },
  tile: { width: '47%', paddingHorizontal: 8 },
  name: { fontFamily: theme.fonts.semi },
  rowName: { flex: 1, textAlign: 'start' },
});
