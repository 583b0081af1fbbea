/*
 * Shows the user's liked coupons as big cards, with bones while they load and an empty state when
 * there are none. The screen creates the store in a provider, and the list below it loads the data
 * and reads the coupons through that store. The self-service flag comes from the route and is
 * handed down to the cards and to the empty state. Corvena organisations get their own title and
 * their own empty state, with a button that leads back.
 */
import giftHeart from 'fluentui-emoji/icons/flat/heart-with-ribbon.svg';
import yellowHeart from 'fluentui-emoji/icons/flat/yellow-heart.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { PENDRIX_US_SEGMENT_ID } from '@/core/segmentIds';
import { getScreenDimensions } from '@/editions/scale';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon } from '@/ui/Icon';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { useMainColor } from '@/ui/useMainColor';
import { getCustomizeComponents } from '../cards/cardLook';
import { CouponTypesList } from '../lists/CouponTypesList';
import { useOnMoved } from '../lists/useOnMoved';
import { LikedCouponsStoreProvider, useLikedCouponsStore } from './LikedCouponsStore';

interface Props {
  isForSelfService?: boolean;
}

/** The coupons that the user liked, as big cards. */
export function ScreenLikedCoupons({ params }: ScreenProps<'LIKED_COUPONS'>) {
  const { isSelfServiceSegment, isLikedCouponsTopBar } = params;
  // All three must hold for the self-service title. The same route opened without
  // isLikedCouponsTopBar keeps the general title, although its cards still get the self-service
  // flag.
  const hasSelfServiceTitle = getIsCorvenaOrg() && isSelfServiceSegment && isLikedCouponsTopBar;
  const title = hasSelfServiceTitle ? 'SelfService:topBar:title.titleLikedCoupons' : 'likedCouponsScreen:topBar.title';
  // The list is a component of its own because useLikedCouponsStore needs the provider above it;
  // called in this function, it would not find this provider's store.
  return (
    <LikedCouponsStoreProvider>
      <ScreenRoot testID="likedCoupons">
        <CrossPlatformStatusBar />
        <ScreenTopBar isLight isWithCoins title={t(title)} />
        <LikedCouponsList isForSelfService={isSelfServiceSegment} />
      </ScreenRoot>
    </LikedCouponsStoreProvider>
  );
}

const LikedCouponsList = observer(function LikedCouponsList({ isForSelfService }: Props) {
  const store = useLikedCouponsStore();
  useFreshLoad(store.load);
  // The request carries the user's coordinates, so after a move the list is asked for again.
  useOnMoved(store.load.refresh);
  // Decides only which way the placeholder's shimmer sweeps.
  const isAbroad = store.rootStore.userInfoStore.segmentId === PENDRIX_US_SEGMENT_ID;
  // Measured on each render. On a screen 800 points high a bone is 264, and two of them with the
  // gap of 30 and the top padding of 10 take 568.
  const boneHeight = 0.33 * getScreenDimensions().height;
  // Pressing a heart here goes to unlikeTheCoupon, which leaves the card in its place with an
  // empty heart. The empty state therefore does not appear as soon as the last coupon is unliked.
  return (
    <CouponTypesList
      couponTypes={store.likedCouponsArray}
      cardSizes="big"
      cardProps={{
        performanceOrigin: performanceDataForBusinessOrigins.LIKE_COUPONS_LIST,
        analyticsEventName: analyticsEvents.MY_COUPONS_LIKED_COUPONS_LIST,
        isForSelfService,
        onPressLike: store.unlikeTheCoupon,
      }}
      load={store.load}
      placeholder={
        <Skeleton sweepsTo={isAbroad ? 'right' : 'left'} style={styles.bones}>
          <Bone height={boneHeight} radius={10} />
          <Bone height={boneHeight} radius={10} />
        </Skeleton>
      }
      ListEmptyComponent={<NoLikedCoupons isForSelfService={isForSelfService} />}
    />
  );
});

/**
 * The as const keeps the literal types, which t needs to accept these as text keys. Both groups
 * must have the same two fields, as one destructuring reads either.
 */
const corvenaOrgTexts = {
  general: {
    text: 'likedCouponsScreen:CorvenaOrg.emptyState2',
    button: 'likedCouponsScreen:CorvenaOrg.emptyState.button',
  },
  selfService: {
    text: 'SelfService:likedCouponsScreen.emptyState2',
    button: 'SelfService:likedCouponsScreen.emptyState.button',
  },
} as const;

/**
 * Outside Corvena organisations the self-service flag has no effect; there only the picture
 * varies, with a yellow heart for TUSLAN.
 */
const NoLikedCoupons = observer(function NoLikedCoupons({ isForSelfService }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  if (!getIsCorvenaOrg()) {
    return (
      <EmptyState
        testID="noLikedCoupons"
        picture={bySegment(segmentId, { default: giftHeart, TUSLAN: yellowHeart })}
        title={t('likedCouponsScreen:emptyState.title')}
        description={t('likedCouponsScreen:emptyState')}
      />
    );
  }
  return <NoLikedCouponsCorvenaOrg isForSelfService={isForSelfService} />;
});

/** Points at the heart that likes a coupon. */
const NoLikedCouponsCorvenaOrg = observer(function NoLikedCouponsCorvenaOrg({ isForSelfService }: Props) {
  const mainColor = useMainColor();
  const { heartColor } = getCustomizeComponents(useRootStore().userInfoStore.segmentId);
  // A missing flag counts as false and picks the general texts.
  const { text, button } = corvenaOrgTexts[isForSelfService ? 'selfService' : 'general'];
  // The heart beside the heading is a plain picture in a View and takes no presses; only the
  // button at the bottom acts, and it leaves the screen.
  return (
    <View testID="noLikedCoupons" style={styles.empty}>
      <Illustration pictures={[yellowHeart]} size={150} />
      <View style={styles.firstLine}>
        <TitleBig role="heading" style={styles.shrinking}>
          {t('likedCouponsScreen:CorvenaOrg.emptyState1')}
        </TitleBig>
        <View style={styles.heart}>
          <Icon name="heart" size={20} color={heartColor} />
        </View>
      </View>
      <TextMed isCentered fontSize={18} color={theme.text}>
        {t(text)}
      </TextMed>
      <PendrixButton text={t(button)} backgroundColor={mainColor} onPress={goBack} style={styles.button} />
    </View>
  );
});

/**
 * React Native does not shrink flex children by default, so shrinking on the title is what lets a
 * long heading wrap instead of pushing the heart out of the row.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 22, padding: 28 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  shrinking: { flexShrink: 1 },
  heart: {
    width: 40,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  button: { width: '75%', marginTop: 16 },
  bones: { gap: 30, paddingHorizontal: '5%', paddingTop: 10 },
});
