/*
 * Shows the community tab: a top bar over either a loading view or a scrolling page of sections.
 * The outer component hands the store's load method to the navigation hooks, and the inner one
 * observes the store and redraws as the load moves on. The sections get their data as props from
 * the same `figures` object, and most of them leave themselves out when their part is missing.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_COLOR } from '@/editions/colors';
import { getMainColorByAppType } from '@/editions/mainColor';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Siblings } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CommunityFigures } from './CommunityFigures';
import { MyGroups } from './MyGroups';
import { PublicEventsCarousel } from './PublicEventsCarousel';
import { Activity, Article, DailyLeader, Fundraiser, Referrals, RunningClub } from './summaries';

export function ScreenCommunity() {
  // The method can be taken off its store like this because the store binds its actions to itself.
  const { getScreenData } = useRootStore().screens.storeCommunity;
  useOnReturn(getScreenData);
  useOnChange(getScreenData);
  useWhenOutdated(getScreenData);
  return (
    <ScreenRoot style={styles.root}>
      <TopBar isHamburger center={<HeadLine>{t('Community:topBar.title')}</HeadLine>} right={<TopBarCoins />} />
      <Content />
    </ScreenRoot>
  );
}

const Content = observer(function Content() {
  const { screens, userInfoStore } = useRootStore();
  const { load, figures, getScreenData } = screens.storeCommunity;

  // The second half covers a fetch made while there is no total to show, be it missing or zero.
  // Once a total is known, a reload leaves the page in view.
  if (load.status === 'loading' || (load.isFetching && !figures.totalCommunitySteps)) {
    if (getAppType() === appTypes.PENDRIX) return <CommunityScreenLoader />;
    const color = bySegment(userInfoStore.segmentId, { default: getMainColorByAppType(), HALVREN: HALVREN_COLOR });
    return <LoadingSpinner isFetching incomingColor={color} />;
  }
  // A failure is shown above the sections and not in their place, so figures from an earlier load
  // stay readable. MyGroups gets undefined before the first answer and an empty array when the
  // answer names no groups. Referrals waits for the data because it has no check of its own and
  // would show zeros.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {load.status === 'failed' && <FailedState isCompact error={load.error} onRetry={() => void getScreenData()} />}
      <Siblings subject={figures}>
        <CommunityFigures {...figures} />
        <Activity {...figures} />
        <MyGroups groupsArray={load.data && (load.data.topGroups ?? [])} />
        <Fundraiser {...figures} />
        {!!figures.topPublicEvents?.length && <PublicEventsCarousel items={figures.topPublicEvents} />}
        <DailyLeader {...figures} />
        <Article {...figures} />
        <RunningClub />
        {load.data && <Referrals {...figures} />}
      </Siblings>
    </ScrollView>
  );
});

/**
 * The heights double as React keys, so they must differ from one another.
 */
function CommunityScreenLoader() {
  return (
    <Skeleton style={styles.page}>
      {[170, 150, 240].map((height) => (
        <Bone key={height} height={height} radius={theme.radius.card} />
      ))}
    </Skeleton>
  );
}

/**
 * The skeleton and the loaded page share the `page` style, so the insets stay put when one
 * replaces the other. The events carousel counts on the side padding of 16.
 */
const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  page: { gap: 14, padding: 16, paddingBottom: 32 },
});
