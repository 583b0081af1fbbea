/*
 * Lets the user look up pick-up points by city in a bottom sheet and choose one. SearchRow writes
 * the city into store.pickupSearch and starts the search; Results reads the outcome from the same
 * object, so the two never speak to each other directly. A chosen point goes to the form's store,
 * which also decides whether the sheet is visible.
 */
import magnifier from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import { observer } from 'mobx-react-lite';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { useWhenOutdated } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon } from '@/ui/Icon';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { SearchField } from '@/ui/search/SearchField';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import { getPickupAddress } from './getPickupAddress';

/** The sheet in which the user searches a city and chooses one of its pick-up points. */
export const ModalChooseCollectionPoint = observer(function ModalChooseCollectionPoint() {
  const store = useDeliveryFormStore();
  return (
    <BottomSheet
      hasOwnScroll
      isVisible={store.isModalChooseCollectionPointVisible}
      title={t('DeliveryForm:Hfd.modal.question')}
      testID="pickupSheet"
      onClose={store.closePickupModal}
      style={styles.sheet}
    >
      <SearchRow />
      <Results />
    </BottomSheet>
  );
});

const SearchRow = observer(function SearchRow() {
  // Taken out of their object and called without it, so these methods have to stay bound to the
  // store.
  const { citySearch, setCitySearch, searchCollectionPoints } = useDeliveryFormStore().pickupSearch;
  // Shared by the button and the keyboard's submit key. The keyboard is put away first, so that it
  // does not cover the results. The promise is not awaited, because the outcome is read from
  // pickupSearch by Results.
  function search() {
    Keyboard.dismiss();
    void searchCollectionPoints();
  }
  // The field takes the focus by itself just when no city is there, so a sheet that opens with an
  // earlier search does not cover its points with the keyboard. A text of spaces alone leaves the
  // button disabled.
  return (
    <View style={styles.searchRow}>
      <SearchField
        autoFocus={citySearch === ''}
        testID="pickupCity"
        placeholder={t('DeliveryForm:Hfd.modal.search.input')}
        value={citySearch}
        onChangeText={setCitySearch}
        onClear={() => setCitySearch('')}
        onSubmitEditing={search}
        style={styles.field}
      />
      <PendrixButton
        testID="pickupSearch"
        text={t('DeliveryForm:Hfd.modal.search.button')}
        disabled={!citySearch.trim()}
        onPress={search}
        style={styles.button}
      />
    </View>
  );
});

const Results = observer(function Results() {
  const { pickupSearch, setSelectedPickupPoint } = useDeliveryFormStore();
  const { isFetchingPickupPoints, pickupErrorMessage, pickupPoints } = pickupSearch;
  // Stands before all the returns below, since a hook has to run whichever state is drawn.
  useWhenOutdated(pickupSearch.catchUp);
  // The states are tested in order: a running search hides the points or the error of the one
  // before, and an error hides any points still held.
  if (isFetchingPickupPoints) {
    const description = t('DeliveryForm:Hfd.modal.fetching.description');
    return (
      <EmptyState
        aria-busy
        picture={magnifier}
        title={t('DeliveryForm:Hfd.modal.fetching.title')}
        description={description}
      />
    );
  }
  if (pickupErrorMessage) {
    return (
      <ScrollView>
        <EmptyState
          role="alert"
          picture={worldMap}
          title={t('DeliveryForm:errorMessage.title')}
          description={pickupErrorMessage}
        />
      </ScrollView>
    );
  }
  // No points at all means that no search has brought a result yet, so the sheet invites one. Taps
  // are let through while the keyboard is up, which it may well be at this stage.
  if (!pickupPoints) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <EmptyState picture={worldMap} title={t('DeliveryForm:Hfd.modal.start')} />
      </ScrollView>
    );
  }
  // The code of a point is its key, so it has to be unique within one result. A press hands over
  // the whole point, not just its code, because its fields are later sent with the order.
  return (
    <List
      data={pickupPoints}
      keyExtractor={({ pickupCode }) => String(pickupCode)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.points}
      renderItem={({ item }) => (
        <ListRow
          testID="pickupPoint"
          leading={<Icon name="location" color={theme.accentText} />}
          title={item.pickupName}
          subtitle={getPickupAddress(item)}
          onPress={() => setSelectedPickupPoint(item)}
          style={styles.point}
        />
      )}
    />
  );
});

/**
 * The sheet has a fixed share of the screen, so it does not jump as results replace the pictures:
 * 544 on a screen 800 high. That height is read once, when the module loads. In a search row 312
 * wide, the gap of 12 leaves 200 for the field and 100 for the button.
 */
const styles = StyleSheet.create({
  sheet: { height: 0.68 * getScreenDimensions().height, gap: 16, paddingBottom: 0 },
  searchRow: { flexDirection: 'row', gap: 12 },
  field: { flex: 2, height: 50, borderRadius: theme.radius.field },
  button: { flex: 1 },
  points: { gap: 12, paddingBottom: 24 },
  point: { minHeight: 72, borderWidth: 1.5, borderColor: theme.accent, borderRadius: theme.radius.field },
});
