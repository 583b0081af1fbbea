/*
 * Searches the server for a city while the user types and passes the chosen one on. The typed text
 * goes through `DebouncedSearch` to the `PlaceSearch` of this visit, whose places and loading
 * state feed `SearchScreen`. A choice runs `onPlaceChosen` with the store, the city and the
 * route's params. The same session token accompanies the searches and the choice, so it must stay
 * unchanged while the screen is open.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { SEARCH_GRAY } from '@/editions/colors';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { DebouncedSearch } from '@/ui/search/DebouncedSearch';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { TopBarRow } from '@/ui/topBar/TopBarRow';
import { getCitySearchResults, onPlaceChosen } from './chooseCity';
import { usePlaceSearch } from './PlaceSearch';
import { SearchScreen } from './SearchScreen';

const TYPING_PAUSE_MS = 600;

/** Finds the user's city on the server. */
export const ScreenChooseCity = observer(function ScreenChooseCity({ params }: ScreenProps<'SEARCH_CITIES'>) {
  const rootStore = useRootStore();
  const { userId, mainColor } = rootStore.userInfoStore;
  // The initialiser's result is kept across renders: user 4000 at time 1700000000000 keeps
  // `1700000000000-4000` for the whole visit.
  const [sessionToken] = useState(() => `${Date.now()}-${userId}`);
  // `usePlaceSearch` keeps the function from the first render, which works because the token
  // doesn't change. `search` can be taken off its object because the class binds its methods.
  const { places, load, search } = usePlaceSearch('getCitySearchResults', (text) =>
    getCitySearchResults(text, sessionToken),
  );
  const choose = useOneAtATime('onPlaceChosen', onPlaceChosen);

  return (
    <SearchScreen
      kind="city"
      header={
        <TopBarRow
          layout="fill"
          tintColor={theme.text}
          start={<BackIcon testID="citySearchBackBtn" />}
          center={
            <DebouncedSearch
              autoFocus
              pauseMs={TYPING_PAUSE_MS}
              testID="personalDetailsCitySearch"
              placeholder={t('personalDetails:personalDetails.textWithUnderLine1')}
              onTextSearchChanged={search}
              style={styles.field}
            />
          }
          style={[styles.bar, params.isFromCorvenaOrg && styles.roundedBar]}
        />
      }
      places={places}
      isFetching={load.isFetching}
      load={load}
      spinnerColor={params.isFromCorvenaOrg ? mainColor : undefined}
      keyOf={({ placeId }) => placeId}
      nameOf={({ name }) => name}
      onChoose={(city) => choose.run(rootStore, city, { ...params, sessionToken })}
    />
  );
});

/**
 * `roundedBar` follows `bar` in the style list, so it replaces the side margin and the radius and
 * leaves the rest.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    marginTop: 17,
    marginBottom: 6,
    marginHorizontal: 12,
    borderRadius: 8,
    backgroundColor: SEARCH_GRAY,
  },
  roundedBar: { marginHorizontal: '5%', borderRadius: 25, boxShadow: theme.shadow.card },
  // The bar itself is the pill.
  field: { paddingStart: 0, boxShadow: [] },
});
