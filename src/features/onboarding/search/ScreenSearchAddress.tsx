import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { closeScreen } from '@/navigation/closeScreen';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { DebouncedSearch } from '@/ui/search/DebouncedSearch';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { usePlaceSearch } from './PlaceSearch';
import { type AddressOffer, getAddressOffers, getPlaceDetails, isPlacesAvailable } from './placesService';
import { SearchScreen } from './SearchScreen';

/** Keeps the house number at the start of an English address in a right-to-left row. */
const LEFT_TO_RIGHT_MARK = '\u200e';

/** Finds a full postal address, and writes it into the delivery form that opened the screen. */
export const ScreenSearchAddress = observer(function ScreenSearchAddress({
  params: { store },
}: ScreenProps<'SEARCH_ADDRESS'>) {
  const { places, load, search, clear } = usePlaceSearch('getAddressOffers', (text) =>
    getAddressOffers(text, store.countryCode),
  );
  const topBar = <CorvenaOrgCommonTopBar isBack BodyText={t('searchAddress:topbar:title')} />;
  if (!isPlacesAvailable()) return <ScreenRoot>{topBar}</ScreenRoot>;

  function choose(offer: AddressOffer) {
    if (!closeScreen(routes.SEARCH_ADDRESS)) return;
    getPlaceDetails(offer).catch((error: unknown) => logException(error, 'getPlaceDetails'));
    store.setAddress(offer.description);
  }

  return (
    <SearchScreen
      kind="address"
      header={
        <>
          {topBar}
          <DebouncedSearch
            autoFocus
            pauseMs={0}
            testID="addressSearch"
            placeholder={t('searchAddress:input:placeholder')}
            onTextSearchChanged={(text) => (text ? search(text) : clear())}
            style={styles.field}
          />
        </>
      }
      places={places}
      // Every key searches, so a spinner in place of the offers would flicker.
      isFetching={load.isFetching && !places}
      load={load}
      keyOf={({ place_id }) => place_id}
      nameOf={({ description }) => LEFT_TO_RIGHT_MARK + description}
      onChoose={choose}
    />
  );
});

const styles = StyleSheet.create({
  field: { marginHorizontal: 20, marginVertical: 8 },
});
