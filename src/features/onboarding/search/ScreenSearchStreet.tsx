import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { closeScreen } from '@/navigation/closeScreen';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { TopHeader } from '@/ui/topBar/TopHeader';
import type { Street } from '../contract';
import { usePlaceSearch } from './PlaceSearch';
import { SearchScreen } from './SearchScreen';

async function getSearchResults(searchText: string): Promise<Street[]> {
  const answer = await httpCall('screens/searchStreet/getSearchStreetResult', { searchText });
  if (!answer.isSuccess) throw new Error('The server refused the street search');
  return answer.streetsArray;
}

/** Finds a street for a delivery form, and hands it back with its city. */
export const ScreenSearchStreet = observer(function ScreenSearchStreet({
  params: { onSelectStreet },
}: ScreenProps<'SEARCH_STREET'>) {
  const { places, load, search, clear } = usePlaceSearch('getSearchStreetResult', getSearchResults);

  function choose({ street, city, fullText }: Street) {
    if (!onSelectStreet || !closeScreen(routes.SEARCH_STREET)) return;
    onSelectStreet({ street, city, streetWithCity: fullText });
  }

  return (
    <SearchScreen
      kind="street"
      header={
        <TopHeader
          isBack
          isSearch
          titleText={t('SearchStreet.topBarInput.placeholder')}
          onTextSearchChanged={search}
          onClearPressed={clear}
        />
      }
      places={places}
      isFetching={load.isFetching}
      load={load}
      keyOf={({ id }) => id}
      nameOf={({ fullText }) => fullText}
      onChoose={choose}
    />
  );
});
