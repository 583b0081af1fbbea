import { NavigationContext } from '@react-navigation/native';
import bandage from 'fluentui-emoji/icons/flat/adhesive-bandage.svg';
import antenna from 'fluentui-emoji/icons/flat/satellite-antenna.svg';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { useLatest } from '@/navigation/focus';
import { appState } from '@/platform/appState';
import { PendrixButton } from '../buttons/PendrixButton';
import { TextBase } from '../text/texts';
import { EmptyState } from './EmptyState';

interface Props {
  onRetry: () => void;
  /** One line and a plain button: for a card or the end of a list. */
  isCompact?: boolean;
  /** The connection was not to blame. */
  isOurFault?: boolean;
}

/** Tries again when the user comes back to the screen, unless that has already made it load anew. */
function useRetryOnReturn({ onRetry, isCompact, isOurFault }: Props) {
  const screen = use(NavigationContext);
  const latest = useLatest(onRetry);
  useEffect(() => {
    if (!screen || isOurFault) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const retrySoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current(), 0);
    };
    // A screen's opening is told as a focus, too.
    let hasLeft = !screen.isFocused();
    const stopWatchingBlur = screen.addListener('blur', () => (hasLeft = true));
    const stopWatchingFocus = screen.addListener('focus', () => hasLeft && retrySoon());
    // A home, which says so in a compact form, loads anew on every return to the app.
    const stopWatchingApp = appState.subscribe((state) => {
      if (state === 'active' && !isCompact && screen.isFocused()) retrySoon();
    });
    return () => {
      stopWatchingBlur();
      stopWatchingFocus();
      stopWatchingApp();
      clearTimeout(timer);
    };
  }, [screen, isCompact, isOurFault, latest]);
}

/** Says that something could not be loaded or drawn, and offers to try again. */
export function FailedState(props: Props) {
  const { onRetry, isCompact, isOurFault } = props;
  useRetryOnReturn(props);
  if (isCompact) {
    return (
      <View role="alert" testID="failedState" style={styles.compact}>
        <TextBase isCentered style={styles.line}>
          {t('displays:failed.title')}
        </TextBase>
        <PendrixButton variant="plain" text={t('displays:failed.retry')} onPress={onRetry} />
      </View>
    );
  }
  return (
    <EmptyState
      role="alert"
      testID="failedState"
      picture={isOurFault ? bandage : antenna}
      title={t('displays:failed.title')}
      description={t(isOurFault ? 'displays:failed.ourFault' : 'displays:failed.description')}
      action={{ text: t('displays:failed.retry'), onPress: onRetry }}
    />
  );
}

const styles = StyleSheet.create({
  compact: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingTop: 12 },
  line: { fontSize: 15, fontFamily: theme.fonts.regular, color: theme.textMuted },
});
