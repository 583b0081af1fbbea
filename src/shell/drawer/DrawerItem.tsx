import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { closeDrawer } from '@/navigation/actions';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Spinner } from '@/ui/states/Spinner';
import { TextBase } from '@/ui/text/texts';
import { look } from './look';
import type { DrawerRow } from './rows/types';
import { useStoreDrawerNavigator } from './StoreDrawerNavigator';

const RowFace = observer(function RowFace({ row }: { row: DrawerRow }) {
  const drawer = useStoreDrawerNavigator();
  const detail = row.detail?.(drawer);
  const icon = <Icon name={row.icon} size={20} color={look.iconColor} isMirrored={row.icon === 'log-out-outline'} />;
  const face = row.served ? <ServedPicture name={row.served} width={26} standIn={icon} /> : icon;
  return (
    <>
      <View style={styles.iconSquare}>{row.isBusy?.(drawer) ? <Spinner color={look.iconColor} /> : face}</View>
      <View style={styles.texts}>
        <TextBase fontSize={15} style={[styles.title, row.isBold && styles.bold]}>
          {typeof row.title === 'string' ? t(row.title) : row.title(drawer)}
        </TextBase>
        {detail && (
          <TextBase fontSize={12} color={look.tones[detail.tone]} style={styles.detail}>
            {detail.text}
          </TextBase>
        )}
      </View>
      {row.hasRedDot?.(drawer) && <View testID="drawer-redDot" style={styles.redDot} />}
    </>
  );
});

/** One row of the drawer. Its link stands beside the pressable part, so that a press counts for only one of them. */
export const DrawerItem = observer(function DrawerItem({ row }: { row: DrawerRow }) {
  const drawer = useStoreDrawerNavigator();
  const link = row.link?.(drawer);
  const isPressable = row.onPress && !row.isDisabled?.(drawer);
  const face = { testID: `drawer-${row.id}`, style: styles.face, children: <RowFace row={row} /> };

  function press() {
    row.onPress?.(drawer);
    if (!row.staysOpen) closeDrawer();
  }

  return (
    <View style={styles.row}>
      {isPressable ? <PlatformTouchable {...face} onPress={press} /> : <View {...face} />}
      {link && (
        <PlatformTouchable testID={`drawer-${row.id}-link`} onPress={link.onPress} style={styles.link}>
          <TextBase fontSize={13} style={styles.linkText}>
            {link.text}
          </TextBase>
        </PlatformTouchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: look.inset },
  face: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: look.rowHeight, paddingVertical: 4 },
  iconSquare: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: look.iconRadius,
    backgroundColor: theme.tint,
  },
  texts: { flexShrink: 1 },
  title: { fontFamily: look.titleFont, color: theme.text },
  bold: { fontFamily: theme.fonts.bold },
  detail: { fontFamily: theme.fonts.regular },
  redDot: { width: 10, height: 10, marginStart: 'auto', borderRadius: 5, backgroundColor: theme.danger },
  link: { alignItems: 'flex-end', justifyContent: 'center', minWidth: 44, paddingStart: 8 },
  linkText: { fontFamily: theme.fonts.semi, color: theme.accentText, textDecorationLine: 'underline' },
});
