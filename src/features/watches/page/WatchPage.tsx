import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Base } from '@/ui/layout/Base';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { hasMerovaLook, hasPendrixDesign } from './looks';

interface Props extends PropsWithChildren {
  title?: TextKey;
  testID: string;
}

/** The frame of every watch and scale screen: the edition's top bar over a scrolling column. */
export function WatchPage({ title = 'SmartWatch:title', testID, children }: Props) {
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
  const text = t(title, null, user.segmentId);
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack BodyText={text} />;
  const isPlain = hasPendrixDesign(user);
  return (
    <TopBar
      isBack
      isMerova={hasMerovaLook(user)}
      isTransparent={isPlain}
      isDontShowGradient={isPlain}
      center={<HeadLine>{text}</HeadLine>}
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, padding: 20 },
});
