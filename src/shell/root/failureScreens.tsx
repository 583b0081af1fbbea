import bandage from 'fluentui-emoji/icons/flat/adhesive-bandage.svg';
import antenna from 'fluentui-emoji/icons/flat/satellite-antenna.svg';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { onReconnected } from '@/core/server/connection';
import { useLatest } from '@/navigation/focus';
import { restartApp } from '@/platform/restart';
import { Logo } from '@/ui/images/Logo';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';

interface Props {
  kind: 'failed' | 'crashed';
  picture: number;
  onPress: () => void;
}

function FailureScreen({ kind, picture, onPress }: Props) {
  return (
    <ScreenRoot>
      <Logo style={styles.logo} />
      <EmptyState
        role="alert"
        picture={picture}
        title={t(`startup:${kind}.title`)}
        description={t(`startup:${kind}.text`)}
        action={{ text: t(`startup:${kind}.button`), onPress }}
        style={styles.message}
      />
    </ScreenRoot>
  );
}

/** The app could not get as far as its first screen. It tries again by itself once the connection is back. */
export function ScreenStartFailed({ onRetry }: { onRetry: () => void }) {
  const latest = useLatest(onRetry);
  useEffect(() => onReconnected(() => latest.current()), [latest]);
  return <FailureScreen kind="failed" picture={antenna} onPress={onRetry} />;
}

/** A screen failed while it was drawn. */
export function ScreenCrashed() {
  return <FailureScreen kind="crashed" picture={bandage} onPress={restartApp} />;
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginTop: 55 },
  message: { paddingBottom: 90 },
});
