import briefcase from 'fluentui-emoji/icons/flat/briefcase.svg';
import heartHands from 'fluentui-emoji/icons/flat/heart-hands-default.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { isRightToLeft } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { TUSLAN_PINK_1, TUSLAN_PINK_2 } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useServedSource } from '@/ui/served/useServedSource';
import { TitleMedTuslan } from '@/ui/text/texts';
import { openAuctions } from '../shortcuts/openAuctions';
import { sendHomeClick } from '../shortcuts/sendHomeClick';
import { useStoreHome } from '../store/useStoreHome';
import {
  circleOf,
  MENU_HEIGHT,
  type PicturePlace,
  placeAround,
  placeOnPicture,
  SERVED_DEPOSIT_ROOM,
  SERVED_MENU,
} from './geometry';
import { type HomeTuslanStore, useHomeTuslanStore } from './HomeTuslanStore';

interface Tab {
  category: string;
  picture: number;
  label: TextKey;
  /** Its place on the ring. */
  degrees: number;
  /** The places on the operator's picture. */
  button: PicturePlace;
  words: PicturePlace;
  open(store: HomeTuslanStore): void;
  eventName?: string;
}

const TABS: Tab[] = [
  {
    category: 'community',
    picture: heartHands,
    label: 'HomeTuslan:circles.tab.community.label',
    degrees: -76,
    button: { top: '12.35%', fromLeft: '8.35%' },
    words: { top: '10.8%', fromLeft: '29.8%' },
    open: () => navigate(routes.ARTICLES_TUSLAN),
    eventName: analyticsEvents.MY_COMMUNITY_HOME_CLICK,
  },
  {
    category: 'services',
    picture: briefcase,
    label: 'HomeTuslan:circles.tab.services.label',
    degrees: -28,
    button: { top: '22.55%', fromLeft: '55.72%' },
    words: { top: '29.9%', fromLeft: '80.2%' },
    open: () => navigate(routes.PROFESSIONAL_SERVICES),
  },
  {
    category: 'benefits',
    picture: wrappedGift,
    label: 'HomeTuslan:circles.tab.benefits.label',
    degrees: 20,
    button: { top: '63.15%', fromLeft: '67.05%' },
    words: { top: '66%', fromLeft: '92%' },
    open: () => navigate(routes.FIND_COUPONS_NEW),
    eventName: analyticsEvents.BOTTOM_BAR_STORE,
  },
  {
    category: 'gym',
    picture: weightLifter,
    label: 'HomeTuslan:circles.tab.gym.label',
    degrees: 72,
    button: { top: '77.25%', fromLeft: '8.15%' },
    words: { top: '95.5%', fromLeft: '7%' },
    open: (store) => store.setIsFreeFitGymModalVisible(true),
    eventName: analyticsEvents.FITNESS_CLUBS_HOME_CLICK,
  },
];

const TAB_SIZE = { width: scale(100), height: scale(84) };
const RING_RADIUS = scale(148);

function usePress(tab: Tab) {
  const store = useHomeTuslanStore();
  return () => {
    tab.open(store);
    if (tab.eventName) sendHomeClick(tab.eventName);
  };
}

function TabButton({ tab }: { tab: Tab }) {
  const onPress = usePress(tab);
  return (
    <PlatformTouchable
      testID={`circle-${tab.category}`}
      style={[styles.centred, placeAround(TAB_SIZE, RING_RADIUS, tab.degrees)]}
      onPress={onPress}
    >
      <View style={[styles.centred, styles.disc]}>
        <CommonImage source={tab.picture} width="58%" height="58%" />
      </View>
      <TitleMedTuslan fontSize={14} numberOfLines={1}>
        {t(tab.label)}
      </TitleMedTuslan>
    </PlatformTouchable>
  );
}

/** A button over its circle on the operator's picture, with its label beside it. */
function ServedTabButton({ tab }: { tab: Tab }) {
  const onPress = usePress(tab);
  return (
    <>
      <PlatformTouchable
        testID={`circle-${tab.category}`}
        accessibilityLabel={t(tab.label)}
        style={[styles.centred, styles.servedButton, placeOnPicture(tab.button)]}
        onPress={onPress}
      >
        <CommonImage source={tab.picture} width="58%" height="58%" />
      </PlatformTouchable>
      <View aria-hidden style={placeOnPicture(tab.words)}>
        <TitleMedTuslan fontSize={14}>{t(tab.label)}</TitleMedTuslan>
      </View>
    </>
  );
}

/** The logo, which gives way to the hammer while auctions are open. */
const Centre = observer(function Centre() {
  const { activeAuctionIds } = useStoreHome();
  if (!activeAuctionIds?.length) {
    return (
      <View style={[styles.centred, styles.centre]}>
        <Logo height={scale(28)} />
      </View>
    );
  }
  return (
    <PlatformTouchable
      testID="openAuctionsIcon"
      style={[styles.centred, styles.centre]}
      onPress={() => openAuctions(activeAuctionIds)}
    >
      <CommonImage source={images.auctionWillStartHummer} width={scale(50)} height={scale(50)} />
      <TitleMedTuslan fontSize={14}>{t('AuctionTuslan:HomeScreen.title')}</TitleMedTuslan>
    </PlatformTouchable>
  );
});

/** The same on the operator's picture, which has a place for each. */
const ServedCentre = observer(function ServedCentre() {
  const { activeAuctionIds } = useStoreHome();
  if (!activeAuctionIds?.length) {
    return (
      <ServedPicture
        name="tuslanLogo"
        ratio={2.4}
        width={0.26 * SERVED_MENU.width}
        standIn={<Logo height={scale(22)} />}
        style={placeOnPicture(SERVED_LOGO)}
      />
    );
  }
  return (
    <PlatformTouchable
      testID="openAuctionsIcon"
      style={[styles.centred, placeOnPicture(SERVED_HAMMER)]}
      onPress={() => openAuctions(activeAuctionIds)}
    >
      <CommonImage source={images.auctionWillStartHummer} width={scale(45)} height={scale(45)} />
      <TitleMedTuslan fontSize={14}>{t('AuctionTuslan:HomeScreen.title')}</TitleMedTuslan>
    </PlatformTouchable>
  );
});

/** Stacked circles with the edition's four destinations around them: the operator's picture, or our own drawing. */
export const Circles = observer(function Circles() {
  const served = useServedSource('tuslanCircles', undefined);
  if (!served) return <DrawnCircles />;
  return (
    <View testID="servedCircles" style={[styles.served, { alignSelf: isRightToLeft() ? 'flex-end' : 'flex-start' }]}>
      <CommonImage source={served} style={StyleSheet.absoluteFill} />
      <ServedCentre />
      {TABS.map((tab) => (
        <ServedTabButton key={tab.category} tab={tab} />
      ))}
    </View>
  );
});

function DrawnCircles() {
  return (
    <View style={styles.menu}>
      <View style={[circleOf(MENU_HEIGHT / 2), styles.outer]} />
      <View style={[circleOf(scale(150)), styles.middle]} />
      <Gradient colorFrom={theme.gradient[0]} colorTo={theme.gradient[1]} style={circleOf(scale(92))} />
      <Centre />
      {TABS.map((tab) => (
        <TabButton key={tab.category} tab={tab} />
      ))}
    </View>
  );
}

const SERVED_BUTTON = SERVED_MENU.width * (15.4 / 84);
const SERVED_LOGO = { top: 0.82 * SERVED_MENU.width, fromLeft: 0.189 * SERVED_MENU.width };
const SERVED_HAMMER = { top: 0.64 * SERVED_MENU.width, fromRight: 0.6075 * SERVED_MENU.width };

const styles = StyleSheet.create({
  served: { ...SERVED_MENU, marginBottom: SERVED_DEPOSIT_ROOM },
  servedButton: { width: SERVED_BUTTON, height: SERVED_BUTTON, borderRadius: SERVED_BUTTON / 2 },
  menu: { height: MENU_HEIGHT, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  outer: { backgroundColor: TUSLAN_PINK_2 },
  middle: { backgroundColor: TUSLAN_PINK_1 },
  centre: { ...circleOf(scale(64)), backgroundColor: theme.surface, boxShadow: theme.shadow.raised },
  disc: {
    width: scale(58),
    height: scale(58),
    marginBottom: 4,
    borderRadius: scale(29),
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
});
