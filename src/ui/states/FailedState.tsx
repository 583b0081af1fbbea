import { NavigationContext } from '@react-navigation/native';
import type { ImageProps } from 'expo-image';
import bandage from 'fluentui-emoji/icons/flat/adhesive-bandage.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import antenna from 'fluentui-emoji/icons/flat/satellite-antenna.svg';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { onReconnected } from '@/core/server/connection';
import { type FailureReason, whyFailed } from '@/core/server/whyFailed';
import { theme } from '@/editions/theme';
import { useLatest } from '@/navigation/focus';
import { appState } from '@/platform/appState';
import { PendrixButton } from '../buttons/PendrixButton';
import { useIsScreenInView } from '../overlay/screenInView';
import { TextBase } from '../text/texts';
import { useAnnouncement } from '../text/useAnnouncement';
import { EmptyState } from './EmptyState';

interface Props {
  onRetry: () => void;
  /** What the load failed on: the words are true of it. */
  error?: unknown;
  /** One line and a plain button: for a card or the end of a list. */
  isCompact?: boolean;
  /** The retry leads elsewhere, so it waits for the button. */
  isManual?: boolean;
}

type Cause = 'connection' | 'session' | 'refusal' | 'fault';

const CAUSES: Record<FailureReason, Cause> = {
  offline: 'connection',
  noAnswer: 'connection',
  maybeDone: 'connection',
  loggedOut: 'session',
  refused: 'refusal',
  ourFault: 'fault',
};

const looks: Record<Cause, { picture: ImageProps['source']; description: TextKey }> = {
  connection: { picture: antenna, description: 'displays:failed.description' },
  session: { picture: key, description: 'displays:failed.loggedOut' },
  refusal: { picture: bandage, description: 'displays:failed.refused' },
  fault: { picture: bandage, description: 'displays:failed.ourFault' },
};

/** Tries again when the user or the connection comes back, unless that has already made it load anew. */
function useRetryOnReturn({ onRetry, isCompact, isManual }: Props) {
  const screen = use(NavigationContext);
  const latest = useLatest(onRetry);
  useEffect(() => {
    if (!screen || isManual) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const retrySoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current(), 0);
    };
    // A screen's opening is told as a focus, too.
    let hasLeft = !screen.isFocused();
    const stopWatchingBlur = screen.addListener('blur', () => (hasLeft = true));
    const stopWatchingFocus = screen.addListener('focus', () => hasLeft && retrySoon());
    // A home, which says so in a compact form, does this by itself.
    const retryInView = () => !isCompact && screen.isFocused() && retrySoon();
    const stopWatchingApp = appState.subscribe((state) => state === 'active' && retryInView());
    const stopWatchingConnection = onReconnected(retryInView);
    return () => {
      stopWatchingBlur();
      stopWatchingFocus();
      stopWatchingApp();
      stopWatchingConnection();
      clearTimeout(timer);
    };
  }, [screen, isCompact, isManual, latest]);
}

/** Says that something could not be loaded or drawn, and offers to try again. */
export function FailedState(props: Props) {
  const { onRetry, isCompact, error } = props;
  const cause = CAUSES[whyFailed(error)];
  const { picture, description } = looks[cause];
  useRetryOnReturn(props);
  // Whoever comes back to it hears what becomes of the next try.
  const [wasInView] = useState(useIsScreenInView());
  // Of several cards that failed, each would say so.
  useAnnouncement(wasInView && !isCompact ? `${t('displays:failed.title')}. ${t(description)}` : null);
  if (isCompact) {
    return (
      <View role="alert" testID="failedState" style={styles.compact}>
        <TextBase isCentered style={styles.line}>
          {t(cause === 'session' ? description : 'displays:failed.title')}
        </TextBase>
        <PendrixButton variant="plain" text={t('displays:failed.retry')} onPress={onRetry} />
      </View>
    );
  }
  return (
    <EmptyState
      role="alert"
      aria-live="polite"
      testID="failedState"
      picture={picture}
      title={t('displays:failed.title')}
      description={t(description)}
      action={{ text: t('displays:failed.retry'), onPress: onRetry }}
    />
  );
}

const styles = StyleSheet.create({
  compact: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingTop: 12 },
  line: { fontSize: 15, fontFamily: theme.fonts.regular, color: theme.textMuted },
});
