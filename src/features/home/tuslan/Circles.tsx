import briefcase from 'fluentui-emoji/icons/flat/briefcase.svg';
import heartHands from 'fluentui-emoji/icons/flat/heart-hands-default.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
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
import { TitleMedTuslan } from '@/ui/text/texts';
import { openAuctions } from '../shortcuts/openAuctions';
import { sendHomeClick } from '../shortcuts/sendHomeClick';
import { useStoreHome } from '../store/useStoreHome';
import { circleOf, MENU_HEIGHT, placeAround } from './geometry';
import { type HomeTuslanStore, useHomeTuslanStore } from './HomeTuslanStore';

interface Tab {
  category: string;
  picture: number;
  label: TextKey;
  /** Its place on the ring. */
  degrees: number;
  open(store: HomeTuslanStore): void;
  eventName?: string;
}

const TABS: Tab[] = [
  {
    category: 'community',
    picture: heartHands,
    label: 'HomeTuslan:circles.tab.community.label',
    degrees: -76,
    open: () => navigate(routes.ARTICLES_TUSLAN),
    eventName: analyticsEvents.MY_COMMUNITY_HOME_CLICK,
  },
  {
    category: 'services',
    picture: briefcase,
    label: 'HomeTuslan:circles.tab.services.label',
    degrees: -28,
    open: () => navigate(routes.PROFESSIONAL_SERVICES),
  },
  {
    category: 'benefits',
    picture: wrappedGift,
    label: 'HomeTuslan:circles.tab.benefits.label',
    degrees: 20,
    open: () => navigate(routes.FIND_COUPONS_NEW),
    eventName: analyticsEvents.BOTTOM_BAR_STORE,
  },
  {
    category: 'gym',
    picture: weightLifter,
    label: 'HomeTuslan:circles.tab.gym.label',
    degrees: 72,
    open: (store) => store.setIsFreeFitGymModalVisible(true),
    eventName: analyticsEvents.FITNESS_CLUBS_HOME_CLICK,
  },
];

const TAB_SIZE = { width: scale(100), height: scale(84) };
const RING_RADIUS = scale(148);

function TabButton({ tab }: { tab: Tab }) {
  const store = useHomeTuslanStore();
  function onPress() {
    tab.open(store);
    if (tab.eventName) sendHomeClick(tab.eventName);
  }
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

/** Stacked circles with the edition's four destinations around them. */
export function Circles() {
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

const styles = StyleSheet.create({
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
