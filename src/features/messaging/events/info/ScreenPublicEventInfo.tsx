/*
 * Shows the page of one public event: title, picture, time and place, description, price, social
 * links and participation. The screen creates a store for the event's id, Page draws the frame and
 * the state of the load, and Details gets the event once it is there. Cards take the whole event
 * or single texts from it, so they need no access to the store.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { CoinImage } from '@/ui/images/CoinImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Base } from '@/ui/layout/Base';
import { LoadState } from '@/ui/states/LoadState';
import { TextRegular, TitleMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import type { PublicEvent } from '../contract';
import { EventsTopBar } from '../EventsTopBar';
import { CouponTitle, ParticipationConfirmation, RegistrationLink } from './actions';
import { PriceCard, TextCard } from './cards';
import { PublicEventInfoStoreProvider, usePublicEventInfoStore } from './PublicEventInfoStore';
import { SocialCard } from './SocialCard';

/**
 * How far the cards are drawn up over the picture. On a page 340 wide the picture is 340 / 1.7 =
 * 200 high, and the cards cover its lowest 28.
 */
const OVERLAP = 28;

/**
 * The store takes its id once, so the key is what makes React drop the old store and build one for
 * the new event.
 */
export function ScreenPublicEventInfo({ params: { publicEventId } }: ScreenProps<'PUBLIC_EVENT_INFO'>) {
  return (
    // A notification can bring another event to the open screen.
    <PublicEventInfoStoreProvider key={publicEventId} publicEventId={publicEventId}>
      <Page />
    </PublicEventInfoStoreProvider>
  );
}

/**
 * The top bar scrolls away with the content, while the registration link stands outside the
 * ScrollView and stays in place. Until the event is loaded that link is undefined.
 */
const Page = observer(function Page() {
  const { load } = usePublicEventInfoStore();
  useFreshLoad(load);
  return (
    <Base>
      <CrossPlatformStatusBar />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EventsTopBar title={t('publicEventInfo:publicEventInfo.header')} />
        <LoadState load={load}>{(event) => <Details event={event} />}</LoadState>
      </ScrollView>
      <RegistrationLink link={load.data?.link_registration} />
    </Base>
  );
});

/**
 * The double negation on coins matters: a bare 0 would be passed on as a child of the picture, and
 * React Native does not allow a number outside a text. Corvena shows no coins here. The cards
 * overlap the picture just when the event has a big one; otherwise they start below its space.
 */
function Details({ event }: { event: PublicEvent }) {
  return (
    <>
      <TitleMed role="heading" style={styles.title}>
        {event.title}
      </TitleMed>
      <ImageWithCache uri={event.image_url_big} isBackground style={styles.picture}>
        {!!event.coins && !getIsCorvenaOrg() && (
          <View style={styles.coinCard} testID="eventCoins">
            <CoinImage size={20} />
            <TextRegular color={TEXT_LIGHT_BLACK}>
              {t('publicEvents:publicEventsCard.coinsText', { coins: event.coins })}
            </TextRegular>
          </View>
        )}
        <ImageWithCache uri={event.logo_url} resizeMode="contain" style={styles.logo} />
      </ImageWithCache>
      <View style={[styles.body, !!event.image_url_big && styles.raised]}>
        <View style={styles.timeAndLocation}>
          <TextCard title={t('publicEventInfo:publicEventInfo.when')} text={event.time_display_long} isHalf />
          <TextCard title={t('publicEventInfo:publicEventInfo.where')} text={event.location} isHalf />
        </View>
        <TextCard title={t('publicEventInfo:publicEventInfo.description')} text={event.description} />
        <PriceCard event={event} />
        <SocialCard event={event} />
        <CouponTitle event={event} />
        <ParticipationConfirmation event={event} />
      </View>
    </>
  );
}

/**
 * The coins and the logo lie over the picture in opposite upper corners, 12 from the edges. They
 * are placed by start and end, so they swap sides in a right-to-left layout. With flexGrow the
 * content fills the screen even when it is short.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  title: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 14, fontFamily: theme.fonts.semi },
  picture: { aspectRatio: 1.7 },
  coinCard: {
    position: 'absolute',
    top: 12,
    end: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: theme.surface,
  },
  logo: { position: 'absolute', top: 12, start: 12, width: 48, height: 48, borderRadius: 12 },
  body: { gap: 12, paddingHorizontal: 16 },
  raised: { marginTop: -OVERLAP },
  timeAndLocation: { flexDirection: 'row', justifyContent: 'space-between' },
});
