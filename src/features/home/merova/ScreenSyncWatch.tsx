import arrows from 'fluentui-emoji/icons/flat/counterclockwise-arrows-button.svg';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HelpTopBar } from '@/features/help/questions/HelpTopBar';
import watch from '@/resources/pictures/watches/merova/mi.svg';
import { Illustration } from '@/ui/images/Illustration';
import { Base } from '@/ui/layout/Base';
import { TextBigMerova } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';

/** Why the home reminds the user to open their watch's app. The reminder, which made way for it, returns afterwards. */
export function ScreenSyncWatch() {
  const { homeMerovaStore } = useRootStore();
  useEffect(() => () => homeMerovaStore.setShowModalSyncExternalWatchApp(true), [homeMerovaStore]);

  return (
    <Base>
      <CrossPlatformStatusBar />
      <HelpTopBar isSyncWatch />
      <ScrollView testID="syncWatchScreen" contentContainerStyle={styles.content}>
        <Illustration pictures={[watch, arrows]} size={168} />
        <TextBigMerova fontSize={16}>{t('HomeMerova:SyncExternalWatchAppPopup.SyncWatch.explanation')}</TextBigMerova>
      </ScrollView>
    </Base>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 20 },
});
