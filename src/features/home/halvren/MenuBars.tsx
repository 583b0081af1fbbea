import clapperBoard from 'fluentui-emoji/icons/flat/clapper-board.svg';
import openBook from 'fluentui-emoji/icons/flat/open-book.svg';
import lotus from 'fluentui-emoji/icons/flat/person-in-lotus-position-default.svg';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_3, HALVREN_YELLOW, TEXT_WHITE } from '@/editions/colors';
import { FONT_BOLD, FONT_SEMI } from '@/editions/fonts';
import { images } from '@/editions/pictures/images';
import { scale } from '@/editions/scale';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { createText } from '@/ui/text/createText';
import { useStoreHome } from '../store/useStoreHome';
import { DEPOSIT_CIRCLE_SIZE } from './CoinsButton';

interface Item {
  picture: number;
  text: TextKey;
  open(): void;
  eventName?: string;
  testID: string;
}

const LEADERS: Item = {
  picture: images.trophy,
  text: 'home:halvrenMenu.button.leaders',
  open: () => navigate(routes.GROUPS),
  eventName: analyticsEvents.COMMUNITY_GOTO_GROUPS,
  testID: 'halvrenWhosLeadingBtn',
};
const CONTENT: Item = {
  picture: clapperBoard,
  text: 'home:halvrenMenu.button.content',
  open: () => navigate(routes.CONTENT_OPTIONS),
  testID: 'contentMiniDashBtn',
};
const ARTICLES: Item = {
  picture: openBook,
  text: 'home:halvrenMenu.button.articles',
  open: () => navigate(routes.ARTICLES),
  testID: 'articlesMiniDashBtn',
};
const MINDFULNESS: Item = {
  picture: lotus,
  text: 'home:halvrenMenu.button.mindfulness',
  open: () => navigate(routes.MINDFULNESS_START),
  eventName: 'mindfullness_home_click',
  testID: 'mindfullnessMiniDashBtn',
};

const Label = createText({
  fontFamily: FONT_SEMI,
  // Beside the deposit circle the smallest phones have little room.
  fontSize: Math.min(15, scale(15)),
  isUnscaled: true,
  color: HALVREN_DARK_BLUE_3,
});
// Arabic's own line is higher, and the sign would cover the picture beneath it.
const Sign = createText({
  fontFamily: FONT_BOLD,
  fontSize: 12,
  lineHeight: 16,
  isUnscaled: true,
  color: HALVREN_DARK_BLUE_3,
});

function MenuItem({ item, children }: PropsWithChildren<{ item: Item }>) {
  const { userInfoStore } = useRootStore();
  function onPress() {
    item.open();
    if (item.eventName) sendAnalyticsEvent(item.eventName, { userId: userInfoStore.userId });
  }
  return (
    <PlatformTouchable testID={item.testID} style={styles.item} onPress={onPress}>
      <CommonImage source={item.picture} width={34} height={34} />
      <Label numberOfLines={1} adjustsFontSizeToFit>
        {t(item.text)}
      </Label>
      {children}
    </PlatformTouchable>
  );
}

const RacePromoSign = observer(function RacePromoSign() {
  if (!useStoreHome().isRacePromoVideo) return null;
  const text = t('home:halvrenMenu.racePromo');
  return (
    <ServedPicture
      isStandInSized
      name="racePromoSign"
      width={56}
      accessibilityLabel={text}
      standIn={
        <View testID="racePromoSign" style={[styles.signPlace, styles.sign]}>
          <CommonImage source={images.victoryFlag} width={14} height={14} />
          <Sign numberOfLines={1}>{text}</Sign>
        </View>
      }
      style={styles.signPlace}
    />
  );
});

/** Two bars of two shortcuts, each with a gap in the middle for the deposit circle. */
export function MenuBars() {
  return (
    <View style={styles.bars}>
      <View style={styles.bar}>
        <MenuItem item={LEADERS} />
        <MenuItem item={CONTENT}>
          <RacePromoSign />
        </MenuItem>
      </View>
      <View style={styles.bar}>
        <MenuItem item={ARTICLES} />
        <MenuItem item={MINDFULNESS} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { width: '90%', gap: 6 },
  bar: { height: 70, flexDirection: 'row', gap: DEPOSIT_CIRCLE_SIZE, borderRadius: 15, backgroundColor: TEXT_WHITE },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  signPlace: { position: 'absolute', top: -14 },
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: HALVREN_YELLOW,
  },
});
