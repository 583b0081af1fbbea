/*
 * Shows the running groups in two columns on a purple gradient, headed by the user's own group or,
 * without one, by an introduction. The provider holds the store, and the list, its footer, the
 * introduction and the modal read the same one from context. Opening the screen loads the first
 * page, reaching the end of the list asks for the next, and coming back lets the store decide
 * whether anything must be loaded again. The state of the first load decides what fills the
 * screen, while the state of later pages shows only in the footer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { HALVREN_RUNNING_GROUP_DARK_PURPLE, HALVREN_RUNNING_GROUP_LIGHT_PURPLE, TEXT_WHITE } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { useOnReturn, useWhenOutdated } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Card } from '@/ui/cards/Card';
import { Illustration } from '@/ui/images/Illustration';
import { List } from '@/ui/lists/List';
import { Popups } from '@/ui/overlay/Popups';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { Body, Heading } from '@/ui/text/typography';
import { GroupCard, MainGroupCard } from './groupCards';
import { ModalAfterRegisterGroup } from './ModalAfterRegisterGroup';
import { RunningGroupsStoreProvider, useRunningGroupsStore } from './StoreRunningGroups';
import { TopBarWithChevron } from './TopBarWithChevron';

/**
 * The `as const` keeps this a tuple of exactly two colours instead of an array of unknown length.
 */
const PURPLES = [HALVREN_RUNNING_GROUP_LIGHT_PURPLE, HALVREN_RUNNING_GROUP_DARK_PURPLE] as const;

/**
 * The modal is a sibling of the list, not its child: the list swaps itself for a spinner or a
 * failure card, and the modal stays mounted through both.
 */
export function ScreenRunningGroups({ params }: ScreenProps<'RUNNING_GROUPS'>) {
  return (
    <RunningGroupsStoreProvider>
      <LinearGradient colors={PURPLES} start={[0, 0]} end={[1, 1]} style={styles.growing}>
        <TopBarWithChevron title={t('RunningGroups:topbar.title')} color={TEXT_WHITE} />
        <GroupsList isFromPurchase={params.isFromPurchase} />
        <Popups>
          <ModalAfterRegisterGroup />
        </Popups>
      </LinearGradient>
    </RunningGroupsStoreProvider>
  );
}

const GroupsList = observer(function GroupsList({ isFromPurchase }: { isFromPurchase?: boolean }) {
  const store = useRunningGroupsStore();
  const { load, mainRunningGroupInfo } = store;
  // With `isFromPurchase` the store raises the modal's flag before it awaits the load, so a failed
  // load doesn't lose it. A changed `isFromPurchase` runs the effect again: one more event is
  // logged and the list starts over.
  useEffect(() => {
    logAnalyticEvent(analyticEventNumbers.SHOW_RUNNING_GROUPS_LIST_SCREEN);
    void store.getScreenData(true, isFromPurchase);
  }, [store, isFromPurchase]);
  // `comeBack` can be handed over bare because the store binds its actions. Both hooks must stay
  // above the early returns below, since hooks have to run in the same order on every render.
  useOnReturn(store.comeBack);
  useWhenOutdated(store.comeBack);

  if (load.status === 'loading') return <LoadingSpinner isFetching incomingColor={TEXT_WHITE} />;
  // The kit's failed and empty views are dark, so on this ground they stand on a card.
  if (load.status === 'failed') {
    // This retry repeats the first page. A later page that fails leaves the list standing and has
    // a retry of its own in the footer.
    return (
      <Card style={styles.failure}>
        <FailedState error={load.error} onRetry={load.retry} />
      </Card>
    );
  }
  // `onEndReached` may fire as often as it likes: without arguments the store asks for a page only
  // if the last one was full, none is under way and none has failed. After a page of 6 it asks
  // again, after a page of 2 it doesn't.
  return (
    <List
      data={store.groupsList}
      numColumns={2}
      keyExtractor={({ groupId }) => String(groupId)}
      renderItem={({ item }) => <GroupCard group={item} />}
      onEndReached={() => void store.getScreenData()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      columnWrapperStyle={styles.columns}
      ListHeaderComponent={
        mainRunningGroupInfo ? <MainGroupCard group={mainRunningGroupInfo} /> : <TitleAndDescription />
      }
      ListEmptyComponent={
        <Card>
          <EmptyState picture={runningShoe} title={t('RunningGroups:empty')} />
        </Card>
      }
      ListFooterComponent={<NextPageState />}
    />
  );
});

/**
 * Reads `nextPage` in an observer of its own, so a page that starts or fails renders the footer
 * again and not the whole list.
 */
const NextPageState = observer(function NextPageState() {
  const { nextPage } = useRunningGroupsStore();
  if (nextPage.status !== 'failed')
    return <LoadingSpinner isFetching={nextPage.isFetching} incomingColor={TEXT_WHITE} />;
  return (
    <Card>
      <FailedState isCompact error={nextPage.error} onRetry={nextPage.retry} />
    </Card>
  );
});

const TitleAndDescription = observer(function TitleAndDescription() {
  // The open flag lives in the store, so the text stays open when the spinner takes the list's
  // place for a while and this header mounts anew.
  const { load, isInformationButtonOpen: isOpen, toggleInformationButton } = useRunningGroupsStore();
  return (
    <View style={styles.introduction}>
      <View style={styles.titleRow}>
        <Heading role="heading" color={TEXT_WHITE} style={styles.growing}>
          {t('RunningGroups:title')}
        </Heading>
        <Illustration pictures={[images.groupRun, images.coinsImage]} size={104} />
      </View>
      {isOpen && <Body color={TEXT_WHITE}>{t('RunningGroups:description', { price: load.data?.price })}</Body>}
      <PlatformTouchable
        aria-expanded={isOpen}
        onPress={toggleInformationButton}
        hitSlop={12}
        testID="runningGroupsInfo"
      >
        <Body color={TEXT_WHITE} style={styles.link}>
          {t(
            isOpen ? 'RunningGroups:openCloseInformationButton:close' : 'RunningGroups:openCloseInformationButton:open',
          )}
        </Body>
      </PlatformTouchable>
    </View>
  );
});

/**
 * `growing` serves twice: it lets the gradient fill the screen, and in the title's row it gives
 * the heading the width that the picture leaves.
 */
const styles = StyleSheet.create({
  growing: { flex: 1 },
  failure: { margin: 16 },
  list: { gap: 12, padding: 14, paddingTop: 4 },
  columns: { justifyContent: 'space-between' },
  introduction: { gap: 8, paddingHorizontal: 4, paddingBottom: 6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { textDecorationLine: 'underline' },
});
