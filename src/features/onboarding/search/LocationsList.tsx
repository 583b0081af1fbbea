/*
 * Lists cities from the app's own table and narrows the list as the user types. The header's
 * search replaces `shown`, `SearchScreen` draws it, and a chosen city closes the screen before
 * `onPress` hears of it.
 */
import { useState } from 'react';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { isFoundIn } from '@/core/validation/tidyText';
import { closeScreen } from '@/navigation/closeScreen';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { cities, type City } from '@/resources/cities';
import { TopHeader } from '@/ui/topBar/TopHeader';
import { SearchScreen } from './SearchScreen';

const CITIES_AT_FIRST = 99;

const nameOf = ({ names }: City) => names[getLanguage()];

/** Picks a city from the app's own table, without asking the server. */
export function LocationsList({ params: { onPress } }: ScreenProps<'LOCATIONS_LIST'>) {
  // Opens with the first 99 cities at most, while a search filters the whole table. Clearing sets
  // `undefined`, not these first cities again.
  const [shown, setShown] = useState<City[] | undefined>(() => cities.slice(0, CITIES_AT_FIRST));

  function choose(city: City) {
    // Closing comes first and decides: where `closeScreen` reports false, the choice is dropped.
    if (closeScreen(routes.LOCATIONS_LIST)) onPress?.(city);
  }

  return (
    <SearchScreen
      kind="city"
      header={
        <TopHeader
          isBack
          isSearch
          titleText={t('personalDetails:personalDetails.textWithUnderLine1')}
          onTextSearchChanged={(text) => setShown(cities.filter((city) => isFoundIn(nameOf(city), text)))}
          onClearPressed={() => setShown(undefined)}
        />
      }
      places={shown}
      keyboardDismissMode="on-drag"
      keyOf={({ name }) => name}
      nameOf={nameOf}
      onChoose={choose}
    />
  );
}
