import calendar from 'fluentui-emoji/icons/flat/tear-off-calendar.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useFreshLoad } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Chip } from '@/ui/choices/Chip';
import { Base } from '@/ui/layout/Base';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Siblings } from '@/ui/states/Boundary';
import { EmptyState } from '@/ui/states/EmptyState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TopBarIcon } from '@/ui/topBar/TopBarIcon';
import { ALL_CATEGORIES } from '../contract';
import { EventsTopBar } from '../EventsTopBar';
import { PublicEventsList } from './PublicEventsList';

export const ScreenPublicEvents = observer(function ScreenPublicEvents() {
  const store = useRootStore().uiStore.uiStorePublicEvents;
  const { load } = store;
  const isFiltered = !store.checkedCategories.includes(ALL_CATEGORIES);
  useEffect(() => void store.fetchPublicEvents(true), [store]);
  useFreshLoad(load);

  const filter = (
    <TopBarIcon
      iconName="options-outline"
      accessibilityLabel={t('publicEvents:filter.title')}
      onPress={store.onPressFilterBar}
      testID="eventsFilter"
    />
  );
  return (
    <Base>
      <CrossPlatformStatusBar />
      <EventsTopBar title={t('publicEvents:publicEvents.header')} right={filter} />
      <PublicEventsList
        data={load.data?.publicEvents}
        load={load}
        isLoadingMore={load.isRefreshing}
        ListEmptyComponent={
          <EmptyState
            picture={calendar}
            title={t(isFiltered ? 'publicEvents:filter.noMatch' : 'corvenaOrg:publicEvents:NoEvents.header')}
          />
        }
      />
      <CategoryChooser />
    </Base>
  );
});

const CategoryChooser = observer(function CategoryChooser() {
  const store = useRootStore().uiStore.uiStorePublicEvents;
  const single = store.load.data?.categories?.filter(({ id }) => id !== ALL_CATEGORIES) ?? [];
  return (
    <BottomSheet
      isVisible={store.isCategoriesModalVisible}
      title={t('publicEvents:filter.title')}
      onClose={store.onFilterCancel}
    >
      <View style={styles.sheet}>
        <View style={styles.chips}>
          <Siblings subject={store.load.data}>
            {[{ id: ALL_CATEGORIES, name: t('publicEvents:filter.all') }, ...single].map(({ id, name }) => (
              <Chip
                key={id}
                text={name}
                isSelected={store.checkedCategoriesTemp.includes(id)}
                onPress={() => store.onPressCategory(id)}
              />
            ))}
          </Siblings>
        </View>
        <PendrixButton
          text={t('publicEvents:filter.show')}
          isLoading={store.onFilterOk.isRunning}
          onPress={store.onFilterOk.run}
          testID="eventsFilterOk"
        />
      </View>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingVertical: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
