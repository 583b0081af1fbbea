/*
 * Two text links around the native heart-rate permission: one reports its state in an alert, the
 * other requests it. Both run through one runner, which is given the work of the tapped link.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { showAlert } from '@/platform/alert';
import { NativeService } from '@/platform/nativeService';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { WatchText } from '../page/WatchText';

async function reportPermission(): Promise<void> {
  const { isHasPermission } = await NativeService.heartRateIsHasPermission();
  showAlert(t(isHasPermission ? 'SmartWatch:debug.connected' : 'SmartWatch:debug.notConnected'));
}

/**
 * `reportPermission` only reads the state and never asks. The request shows no result of its own,
 * so the check link is the way to see what came of it.
 */
const links = [
  { text: 'SmartWatch:debug.check', run: reportPermission },
  { text: 'SmartWatch:debug.connect', run: () => NativeService.heartRateRequestPermission() },
] as const;

/** Lets a tester check and ask for the heart-rate permission. */
export function HeartRateDebugLinks() {
  // The work is an argument, not fixed here, so that both links share a single running state.
  const action = useOneAtATime('HeartRateDebugLinks', (work: () => Promise<void>) => work());
  return (
    <View style={styles.links}>
      {links.map(({ text, run }) => (
        <PlatformTouchable key={text} role="link" hitSlop={6} onPress={() => action.run(run)}>
          <WatchText look="link" text={text} />
        </PlatformTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'center', gap: 12 },
});
