import calendar from 'fluentui-emoji/icons/flat/tear-off-calendar.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { getClientName } from '@/editions/appName';
import { goBack } from '@/navigation/actions';
import { useFreshLoad } from '@/navigation/focus';
import { Base } from '@/ui/layout/Base';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { EventsTopBar } from '../EventsTopBar';
import { PublicEventsList } from './PublicEventsList';

class StorePublicEventsCorvena {
  readonly load = new Load('StorePublicEventsCorvena-fetchPublicEvents', () => httpCall('getPublicEventsCorvena'));

  onMount() {
    void this.load.run();
  }
}

const [StoreProvider, useStore] = createStoreContext(() => new StorePublicEventsCorvena());

export function ScreenPublicEventsCorvena() {
  return (
    <StoreProvider>
      <Base>
        <CrossPlatformStatusBar />
        <EventsTopBar title={t('publicEvents:publicEvents.header')} />
        <Events />
      </Base>
    </StoreProvider>
  );
}

const Events = observer(function Events() {
  const { load } = useStore();
  useFreshLoad(load);
  const noEvents = (
    <EmptyState
      picture={calendar}
      title={t('corvenaOrg:publicEvents:NoEvents.header')}
      description={t('corvenaOrg:publicEvents:NoEvents.description', { segmentName: getClientName() })}
      action={{ text: t('corvenaOrg:publicEvents:NoEvents.button'), onPress: goBack }}
      testID="noEvents"
    />
  );
  return (
    <PublicEventsList
      data={load.data?.publicEvents}
      load={load}
      placeholder={<LoadingSpinner isFetching />}
      ListEmptyComponent={noEvents}
    />
  );
});
