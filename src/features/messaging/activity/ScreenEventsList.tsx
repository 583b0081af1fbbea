/*
 * Loads the recent events of a group, a segment or everyone and lists them. The route's parameters
 * go through the provider into a store, whose Load makes the request and holds the answer. The
 * list below observes that Load and draws rows, a placeholder or an empty state from it.
 */
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { byEdition } from '@/editions/byEdition';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Base } from '@/ui/layout/Base';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { RowsSkeleton } from '@/ui/states/ListSkeletons';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import type { EventsListParams } from './contract';
import { EventItem } from './EventItem';

const SKELETON_ROWS = 11;

class StoreEventsList {
  /**
   * The callback reads this.params when the load runs, not when the field is set up, so it is
   * enough that the constructor has stored them by then.
   */
  readonly load = new Load('StoreEventsList getEventsForList', () => {
    // Picking the four fields by name keeps anything else that was passed to the provider out of
    // the request.
    const { groupId, segmentId, isAllPendrix, isopenOnMe } = this.params;
    return httpCall('getEventsForList', { groupId, segmentId, isAllPendrix, isopenOnMe });
  });

  constructor(private readonly params: EventsListParams) {}

  onMount() {
    void this.load.run();
  }
}

const [StoreProvider, useStore] = createStoreContext(
  (_rootStore, params: EventsListParams) => new StoreEventsList(params),
);

/** What a group, a segment or everyone has been doing lately. */
export function ScreenEventsList({ params }: ScreenProps<'EVENTS_LIST'>) {
  return (
    <StoreProvider {...params}>
      <Base>
        <CrossPlatformStatusBar />
        <TopBar isBack center={<HeadLine>{t('EventsList:topBar.title')}</HeadLine>} />
        <Events />
      </Base>
    </StoreProvider>
  );
}

/**
 * Kept apart from the screen because useStore has to be called beneath the provider that the
 * screen renders.
 */
const Events = observer(function Events() {
  // The same Load serves useFreshLoad and the list, so a repeated request updates the rows already
  // shown.
  const { load } = useStore();
  useFreshLoad(load);
  // Data is undefined until the first answer, hence the optional chaining. The Pendrix edition
  // waits with eleven skeleton rows, the others with a spinner.
  return (
    <List
      data={load.data?.events}
      load={load}
      placeholder={byEdition({
        default: <LoadingSpinner isFetching />,
        PENDRIX: <RowsSkeleton count={SKELETON_ROWS} />,
      })}
      renderItem={({ item }) => <EventItem {...item} />}
      ListEmptyComponent={
        <EmptyState
          picture={footprints}
          title={t('EventsList:empty.title')}
          description={t('EventsList:empty.description')}
        />
      }
    />
  );
});
