import cityscape from 'fluentui-emoji/icons/flat/cityscape.svg';
import house from 'fluentui-emoji/icons/flat/house-with-garden.svg';
import houses from 'fluentui-emoji/icons/flat/houses.svg';
import magnifyingGlass from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import type { ReactNode } from 'react';
import { StyleSheet, type FlatListProps } from 'react-native';
import { t } from '@/core/i18n/t';
import type { Load } from '@/core/state/Load';
import { theme } from '@/editions/theme';
import { isIos } from '@/platform/device';
import { Icon } from '@/ui/Icon';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedState } from '@/ui/states/FailedState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';

const PICTURES = { city: cityscape, street: houses, address: house };

interface Props<Place> extends Pick<FlatListProps<Place>, 'keyboardDismissMode'> {
  /** Chooses the invitation to type, and begins the rows' test ids. */
  kind: keyof typeof PICTURES;
  /** The bar with the search field. */
  header: ReactNode;
  /** Nothing before the first search. */
  places: readonly Place[] | undefined;
  isFetching?: boolean;
  /** The search on the server. While its last one stands failed, the places of an earlier text must not answer it. */
  load?: Pick<Load<unknown>, 'status' | 'error' | 'retry'>;
  spinnerColor?: string;
  keyOf: (place: Place) => string | number;
  nameOf: (place: Place) => string;
  onChoose: (place: Place) => unknown;
}

/** A search field above the places it found, to choose one from. */
export function SearchScreen<Place>(props: Props<Place>) {
  const {
    kind,
    header,
    places,
    isFetching = false,
    load,
    spinnerColor,
    keyOf,
    nameOf,
    onChoose,
    keyboardDismissMode,
  } = props;
  const withoutRows = places ? (
    <EmptyState
      picture={magnifyingGlass}
      title={t('placeSearch:empty.title')}
      description={t('placeSearch:empty.description')}
    />
  ) : (
    <EmptyState
      picture={PICTURES[kind]}
      title={t(`placeSearch:${kind}.title`)}
      description={t(`placeSearch:${kind}.description`)}
    />
  );

  return (
    <ScreenRoot>
      <CrossPlatformStatusBar />
      {/* On iOS the list makes room for the keyboard by itself. */}
      <AboveKeyboard enabled={!isIos()}>
        {header}
        <LoadingSpinner isFetching={isFetching} incomingColor={spinnerColor}>
          {load?.status === 'failed' ? (
            <FailedState error={load.error} onRetry={load.retry} />
          ) : (
            <List
              automaticallyAdjustKeyboardInsets
              keyboardDismissMode={keyboardDismissMode}
              initialNumToRender={100}
              data={places}
              keyExtractor={(place) => String(keyOf(place))}
              renderItem={({ item, index }) => (
                <ListRow
                  testID={`${kind}Found${index}`}
                  title={nameOf(item)}
                  leading={<Icon name="location-outline" size={20} color={theme.accentText} />}
                  style={styles.row}
                  onPress={() => onChoose(item)}
                />
              )}
              ListEmptyComponent={withoutRows}
            />
          )}
        </LoadingSpinner>
      </AboveKeyboard>
    </ScreenRoot>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    marginHorizontal: 20,
    paddingHorizontal: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border,
  },
});
