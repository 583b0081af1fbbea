import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { refreshBalance } from '@/core/user/refreshBalance';
import { useWhenOutdated } from '@/navigation/focus';
import { Base } from '@/ui/layout/Base';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { hasPendrixDesign } from './looks';

interface Props extends PropsWithChildren {
  title?: TextKey;
  testID: string;
}

/** The frame of every watch and scale screen: the edition's top bar over a scrolling column. */
export function WatchPage({ title = 'SmartWatch:title', testID, children }: Props) {
  const rootStore = useRootStore();
  // A watch that was linked in the browser shows in the user's record, which the return may have been too early to get.
  useWhenOutdated(() => refreshBalance(rootStore));
  return (
    <Base>
      <CrossPlatformStatusBar />
      <WatchTopBar title={title} />
      <ScrollView
        testID={testID}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </Base>
  );
}

const WatchTopBar = observer(function WatchTopBar({ title }: { title: TextKey }) {
  const user = useRootStore().userInfoStore;
  return <ScreenTopBar isLight={hasPendrixDesign(user)} title={t(title, null, user.segmentId)} />;
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, padding: 20 },
});
