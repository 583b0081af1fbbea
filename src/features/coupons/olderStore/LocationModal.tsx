import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Icon } from '@/ui/Icon';
import { List } from '@/ui/lists/List';
import { SearchField } from '@/ui/search/SearchField';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextMed } from '@/ui/text/texts';
import { cities } from '../catalogue/cities';
import { getLocationTypeDisplay, LOCATION_FILTER_NEAR_ME, LOCATION_FILTER_NONE } from './filters';

function findLocations(text: string): number[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return [LOCATION_FILTER_NONE, LOCATION_FILTER_NEAR_ME, ...cities.map(({ id }) => id)];
  return cities
    .filter(({ names }) => Object.values(names).some((name) => name.toLowerCase().includes(wanted)))
    .map(({ id }) => id);
}

/** The older store's choice of a location: anywhere, near the user, or a city. */
export const LocationModal = observer(function LocationModal() {
  const store = useRootStore().screens.storeFindCoupons;
  const close = () => store.setIsLocationModalOpen(false);

  function choose(selectedLocation: number) {
    close();
    void store.getScreenData({ selectedLocation });
  }

  return (
    <BottomSheet
      hasOwnScroll
      isVisible={store.isLocationModalOpen}
      onClose={close}
      title={t('findCoupons:locationModal.header')}
      style={styles.content}
    >
      <Locations selected={store.selectedLocation} onChoose={choose} />
    </BottomSheet>
  );
});

function Locations({ selected, onChoose }: { selected: number; onChoose: (locationId: number) => void }) {
  const [text, setText] = useState('');
  return (
    <>
      <SearchField
        value={text}
        onChangeText={setText}
        onClear={() => setText('')}
        placeholder={t('findCoupons:locationModal.placeholder')}
        testID="citySearch"
      />
      <List
        data={findLocations(text)}
        keyExtractor={String}
        role="radiogroup"
        ListEmptyComponent={<EmptyState picture={worldMap} title={t('findCoupons:locationModal.empty')} />}
        renderItem={({ item }) => (
          <ButtonFlat role="radio" aria-checked={item === selected} onPress={() => onChoose(item)} style={styles.row}>
            <TextMed color={theme.text}>{getLocationTypeDisplay(item)}</TextMed>
            {item === selected && <Icon name="checkmark" size={22} color={theme.accentText} />}
          </ButtonFlat>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { height: 0.7 * getScreenDimensions().height, gap: 6, paddingBottom: 0 },
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: theme.border,
  },
});
