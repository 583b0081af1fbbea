/*
 * Tells the user which watch their activity comes from and how fresh its data is, with a second
 * row about syncing. The choice of watch and the wording come from lastWatchSync, both worked out
 * from the user store on each render, so a new sync time there can change picture and text
 * together.
 */
import running from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { DeviceArt } from '@/features/watches/page/DeviceImage';
import { smartWatchTypes } from '@/features/watches/smartWatchTypes';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextMedMerova } from '@/ui/text/texts';
import { getLastSync, getSmartWatch } from './lastWatchSync';

/**
 * Picture names by watch type. Each type that getSmartWatch can return needs an entry here, or
 * DeviceArt would get an undefined device.
 */
const devices = {
  [smartWatchTypes.AMAZFIT]: 'amazfit',
  [smartWatchTypes.APPLE]: 'apple',
  [smartWatchTypes.GARMIN]: 'garmin',
  [smartWatchTypes.MI]: 'xiaomi',
  [smartWatchTypes.POLAR]: 'polar',
} as const;

/**
 * Also the width of the sync icon's column: the icon is 22 wide but sits centred in 30, so the
 * texts of both rows start at the same edge.
 */
const PICTURE_SIZE = 30;

/** Which watch feeds the user's activity, and when it last did. */
export const SyncGuide = observer(function SyncGuide() {
  const { userInfoStore } = useRootStore();
  // Undefined when no watch has synced; the row then shows the runner and the text for having no
  // watch.
  const watch = getSmartWatch(userInfoStore);
  return (
    <View style={styles.guide}>
      <View style={styles.row}>
        {watch ? (
          <DeviceArt device={devices[watch.type]} size={PICTURE_SIZE} />
        ) : (
          <CommonImage source={running} width={PICTURE_SIZE} height={PICTURE_SIZE} />
        )}
        <TextMedMerova fontSize={13} style={styles.text}>
          {watch ? getLastSync(userInfoStore, watch) : t('HomeMerova:intenseActivityCard.no.watch')}
        </TextMedMerova>
      </View>
      <View style={styles.row}>
        <Icon name="sync" size={22} color={theme.accentText} style={styles.icon} />
        <TextMedMerova fontSize={13} style={styles.text}>
          {t('HomeMerova:intenseActivityCard.sync')}
        </TextMedMerova>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  guide: { alignSelf: 'stretch', gap: 12, padding: 14, borderRadius: 16, backgroundColor: theme.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: PICTURE_SIZE, textAlign: 'center' },
  text: { flex: 1 },
});
