import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { Animation } from '@/platform/animation';
import pointingHand from '@/resources/animations/pointingHand.json';
import { getCoinsDecimal } from '@/ui/coins/coinFigures';
import { Icon } from '@/ui/Icon';
import { useLoop } from '@/ui/motion/useLoop';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TextSmall, TitleBig, TitleSmall } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { CircleButton } from './CircleButton';
import { convertStepsConfig } from './convertStepsConfig';
import type { StepsConversion } from './StepsConversion';

const { CENTER_COMPONENT_HEIGHT, CONVERTER_WIDTH, CIRCLE_ROOM } = convertStepsConfig;

const ARROW_DELAYS_MS = [0, 200, 400];

const BECKON: CSSAnimationProperties = {
  animationName: { from: { opacity: 0.25 }, '50%': { opacity: 1 }, to: { opacity: 0.25 } },
  animationDuration: 1200,
};

interface Props {
  conversion: StepsConversion;
  /** The circle ignores touches, as it does during the home tour. */
  isLocked?: boolean;
  /** The tour's hand points at the pill. */
  isHandShown?: boolean;
}

/** The pill: an invitation to swipe before the touch, and the coins earned after it. */
export const CenterComponent = observer(function CenterComponent({ conversion, isLocked, isHandShown }: Props) {
  const coins = conversion.coinsFromStepsConversion;
  return (
    <View style={styles.pill}>
      {!conversion.isTouchedConvert && <CenterTextBeforeConversion />}
      {!!coins && <CenterTextAfterConversion coins={Number(coins)} />}
      <CircleButton conversion={conversion} isLocked={isLocked} />
      {isHandShown && <Animation source={pointingHand} loop style={styles.hand} />}
    </View>
  );
});

function CenterTextBeforeConversion() {
  const beckon = useLoop(BECKON);
  return (
    <View style={styles.invitation}>
      <TextRegular isCentered numberOfLines={2} adjustsFontSizeToFit color={theme.textMuted} style={styles.prompt}>
        {t('corvenaOrgHome:stepsConversion.swipe')}
      </TextRegular>
      {ARROW_DELAYS_MS.map((animationDelay) => (
        <Animated.View key={animationDelay} style={[styles.arrow, beckon && { ...beckon, animationDelay }]}>
          <Icon name="chevron-forward" isMirrored size={16} color={theme.accentText} />
        </Animated.View>
      ))}
    </View>
  );
}

function CenterTextAfterConversion({ coins }: { coins: number }) {
  const [whole, decimals] = [`+${formatWithCommas(Math.trunc(coins))}`, getCoinsDecimal(coins)];
  const earned = t('corvenaOrgHome:stepsConversion.earned', { count: coins });
  useAnnouncement(`${whole}${decimals} ${earned}`);
  return (
    <View collapsable={false} aria-live="polite" style={styles.earned}>
      <TitleBig testID="coinsFromStepsConversion" style={directionStyles.ltr}>
        {whole}
        <TitleSmall>{decimals}</TitleSmall>
      </TitleBig>
      <TextSmall color={theme.textMuted}>{earned}</TextSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: CONVERTER_WIDTH,
    height: CENTER_COMPONENT_HEIGHT,
    justifyContent: 'center',
    borderRadius: CENTER_COMPONENT_HEIGHT / 2,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  invitation: { flexDirection: 'row', alignItems: 'center', marginStart: CIRCLE_ROOM + 2, marginEnd: 12 },
  // It grows with the text: Android cuts the tail of a "ק" in a tighter line.
  prompt: { flex: 1, marginEnd: 4, lineHeight: scaleText(17) },
  // A phone cuts a letter at its own view's edge, so the view is as wide as the letter.
  arrow: { marginHorizontal: -4 },
  earned: { alignItems: 'center', marginStart: 8, marginEnd: CIRCLE_ROOM },
  hand: {
    position: 'absolute',
    start: '22%',
    bottom: '-55%',
    width: CENTER_COMPONENT_HEIGHT,
    height: 1.4 * CENTER_COMPONENT_HEIGHT,
  },
});
