/*
 * Keeps one flag, whether the permission to read steps is still missing, and draws a card with a
 * button only while it is set. The flag is written from two sides: by a native check on mount and
 * on each return to the foreground, and by the outcome of the request behind the button. On iOS
 * the check never runs, so the flag keeps its first value and nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { appState } from '@/platform/appState';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { askForStoredHealth } from '../healthConnect';
import { panelStyle } from './panel';
import { WatchText } from './WatchText';

/**
 * On Android a watch's steps arrive through Health Connect. Asks for them until they may be read. `isLesser` leaves the
 * look of a main button to another one on the screen.
 */
export const HealthConnectPanel = observer(function HealthConnectPanel({ isLesser }: { isLesser?: boolean }) {
  const [isNeeded, setIsNeeded] = useState(false);
  const allow = useOneAtATime('HealthConnectPanel', async () => setIsNeeded(!(await askForStoredHealth('steps'))));

  // The check is repeated on 'active' because the permission can change outside the app. A check
  // that fails is logged and leaves the flag as it was, so a failure on mount shows no panel.
  useEffect(() => {
    if (isIos()) return;
    const check = () =>
      NativeService.watchStepsIsHasPermission().then(
        ({ isHasPermission }) => setIsNeeded(!isHasPermission),
        (error: unknown) => logException(error, 'watchStepsIsHasPermission'),
      );
    void check();
    return appState.subscribe((state) => void (state === 'active' && check()));
  }, []);

  if (!isNeeded) return null;
  return (
    <View testID="healthConnectPanel" style={styles.panel}>
      <WatchText text="healthConnect:explanation" />
      <PendrixButton
        variant={isLesser ? 'outlined' : 'filled'}
        testID="healthConnectBtn"
        text={t('healthConnect:allow')}
        isLoading={allow.isRunning}
        onPress={() => allow.run()}
      />
    </View>
  );
});

const styles = StyleSheet.create({ panel: { ...panelStyle, gap: 14 } });
