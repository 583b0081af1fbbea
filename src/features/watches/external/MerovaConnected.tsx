/*
 * Draws Merova's view for each status but disconnected, with wording, picture and buttons picked
 * by that status. The permission button and a return to the screen both refresh the user's
 * permission; the store's reaction then changes its status, and the parent passes the new one in.
 * Disconnecting goes through the store too, so nothing is switched by hand here.
 */
import heart from 'fluentui-emoji/icons/flat/red-heart.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { useOnReturn } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { DisconnectButton } from '../page/watchButtons';
import { WatchConnected } from '../page/WatchConnected';
import { WatchText } from '../page/WatchText';
import { smartWatchStatuses } from '../smartWatchTypes';
import type { ExternalWatch } from './externalWatch';
import { useExternalWatchStore } from './ExternalWatchStore';

type MerovaWatch = NonNullable<ExternalWatch['merova']>;

interface Props {
  merova: MerovaWatch;
  /**
   * Taken from the wording's keys, which leave out `disconnected`: the parent must handle that
   * status before it renders this view.
   */
  status: keyof MerovaWatch['wording'];
  lastSync: string | null;
}

/** Merova's connected view, which also tells a pending watch and a missing heart-rate permission. */
export const MerovaConnected = observer(function MerovaConnected({ merova, status, lastSync }: Props) {
  const { rootStore, watch, isLinked, askForHeartRate, disconnect } = useExternalWatchStore();
  const user = rootStore.userInfoStore;
  const wording = merova.wording[status];
  // It may have been granted in the phone's settings.
  useOnReturn(() => user.getIsHasHeartRatePermission());
  // The sync text is held back until `syncedField` is set, as a watch may be pending or known only
  // by its heart-rate sync. The disconnect button needs a linked account as well as its feature
  // flag, so Amazfit, which has no `account`, never gets one.
  return (
    <>
      <WatchConnected
        picture={watch.picture}
        wording={wording}
        lastSyncFromNow={user[merova.syncedField] ? lastSync : undefined}
        isPending={status === smartWatchStatuses.PENDING}
        bodyPicture={status === smartWatchStatuses.HEART_RATE_UNAVAILABLE ? heart : undefined}
      >
        {status === smartWatchStatuses.HEART_RATE_UNAVAILABLE && (
          <PendrixButton testID="watchHeartRate" text={t(merova.permissionButton)} onPress={askForHeartRate.run} />
        )}
        {user.isSmartWatchFeatureFlag && wording.heartRateNote && <HeartRateNote text={wording.heartRateNote} />}
      </WatchConnected>
      {isLinked && watch.account && user.featureFlags?.isXiaomiPolarNewLogicFeatureFlag && (
        <DisconnectButton
          text={watch.account.disconnectButton}
          isLoading={disconnect.isRunning}
          onPress={disconnect.run}
        />
      )}
    </>
  );
});

/**
 * The title is the same Polar text for every watch; only the line under it comes from the watch's
 * wording.
 */
function HeartRateNote({ text }: { text: TextKey }) {
  return (
    <View style={styles.note}>
      <View style={styles.title}>
        <WatchText look="note" color={theme.text} text="PolarSmartWatch:connected.googleFitSync.lightText1" />
        <ServedPicture name="heartRateHeart" width={18} standIn={heart} />
      </View>
      <WatchText look="note" text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: 2, paddingTop: 12, borderTopWidth: 1, borderTopColor: theme.border },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
