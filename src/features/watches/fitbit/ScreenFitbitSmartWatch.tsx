/*
 * Shows the Fitbit page: how to connect for a user without a link, or the last sync and a
 * disconnect button for one who has it. The provider makes the store, `FitbitLink` chooses the
 * half by the user's `isFitbit`, and the buttons call the store's runners. Since these components
 * are observers, a link that arrives with the user data, or a disconnect that succeeds, swaps the
 * halves without any navigation. Texts are picked by the user's look.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { LoadState } from '@/ui/states/LoadState';
import { createText } from '@/ui/text/createText';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { getLastSyncTextFromTimestamp } from '../lastSyncText';
import { byLook, hasMerovaLook } from '../page/looks';
import { useTimePassing } from '../page/useTimePassing';
import { ConnectButton, DisconnectButton } from '../page/watchButtons';
import { WatchConnected } from '../page/WatchConnected';
import { WatchNotConnected } from '../page/WatchNotConnected';
import { WatchPage } from '../page/WatchPage';
import { FitbitSmartWatchStoreProvider, useFitbitSmartWatchStore } from './FitbitSmartWatchStore';
import { connections, guides, picture, titles } from './fitbitWording';

const ErrorText = createText({
  fontFamily: theme.fonts.regular,
  fontSize: 14,
  color: theme.danger,
  textAlign: 'center',
});

export const ScreenFitbitSmartWatch = observer(function ScreenFitbitSmartWatch() {
  // The provider must stay outside `FitbitLink`, which takes the store from its context. The title
  // needs the root store alone, so it can be read out here.
  return (
    <FitbitSmartWatchStoreProvider>
      <WatchPage title={byLook(useRootStore().userInfoStore, titles)} testID="fitbitScreen">
        <FitbitLink />
      </WatchPage>
    </FitbitSmartWatchStoreProvider>
  );
});

const FitbitLink = observer(function FitbitLink() {
  const store = useFitbitSmartWatchStore();
  const user = store.rootStore.userInfoStore;
  useFreshLoad(store.load);
  // Only connecting needs the load's answer: a linked user can disconnect even when it failed.
  if (user.isFitbit && store.load.status !== 'loading') return <FitbitConnected />;
  // The connect button sits inside `LoadState` because the login address needs the client id that
  // the load brings.
  return (
    <LoadState load={store.load}>
      <WatchNotConnected guide={byLook(user, guides)} />
      <ConnectButton text="FitbitSmartWatch:notConnected.connectButton" onPress={store.loginToFitbit.run} />
    </LoadState>
  );
});

const FitbitConnected = observer(function FitbitConnected() {
  const store = useFitbitSmartWatchStore();
  const user = store.rootStore.userInfoStore;
  useTimePassing();
  // Null for a watch that never synced. The Merova look then gets undefined and the other looks
  // get the null itself, so the two values must not be merged without checking how
  // `WatchConnected` treats them.
  const lastSync = getLastSyncTextFromTimestamp({ timestamp: store.lastSyncWithFitbit, language: user.language });
  return (
    <>
      <WatchConnected
        picture={picture}
        wording={byLook(user, connections)}
        lastSyncFromNow={lastSync || !hasMerovaLook(user) ? lastSync : undefined}
      />
      <DisconnectButton
        text="FitbitSmartWatch:connected.disconnectButton"
        error={store.isDisconnectFitbitError && <ErrorMsg />}
        isLoading={store.disconnect.isRunning}
        onPress={store.disconnect.run}
      />
    </>
  );
});

function mailSupport() {
  const subject = t('FitbitSmartWatch:connected.disconnectRequestError.email.subject');
  return openLink(getMailToUrl({ ...getMailSender(), subject }));
}

/**
 * Mounted while the store's disconnect error is set. The translated sentence comes in two parts,
 * so that the mailbox can stand underlined between them.
 */
function ErrorMsg() {
  const [before, after] = [
    t('FitbitSmartWatch:connected.disconnectRequestError.part1'),
    t('FitbitSmartWatch:connected.disconnectRequestError.part2'),
  ];
  // Repeats the visible sentence as one string, since on screen it is split over nested texts. A
  // change to one has to be made to the other.
  useAnnouncement(`${before} ${getDefaultMail()} ${after}`);
  return (
    <PlatformTouchable role="link" aria-live="polite" testID="fitbitDisconnectError" onPress={mailSupport}>
      <ErrorText>
        {`${before} `}
        <ErrorText style={styles.mailbox}>{getDefaultMail()}</ErrorText> {after}
      </ErrorText>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  mailbox: { textDecorationLine: 'underline' },
});
