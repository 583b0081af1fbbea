/*
 * Shows a banner that tells the user what bonus the BMI entry earned and why. A phase drives it:
 * open gives it its full height, closing glides that to zero, and closed takes it off the screen.
 * The wording comes from describeBonus, and where that gives none, nothing is drawn. The reward
 * text is also passed on to be announced.
 */
import cartwheeling from 'fluentui-emoji/icons/flat/person-cartwheeling-default.svg';
import running from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { getEnvironmentParameter } from '@/core/environment';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import * as colors from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { useGlidingValue } from '@/ui/progress/useGlidingValue';
import { createText } from '@/ui/text/createText';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import type { BmiBonus } from './contract';
import { describeBonus } from './describeBonus';

/**
 * Both the height the window opens to and the fixed height of the gradient inside, so that an open
 * window shows exactly the whole banner.
 */
const ELEMENT_HEIGHT = 160;
/**
 * Times the glide as well as the timer that ends the closing phase; the two must stay equal, or
 * the banner would vanish too early or linger at zero height.
 */
const ANIMATION_DURATION = 350;

/**
 * Colours and figure by user segment.
 */
const looks = {
  default: {
    gradient: { colorFrom: colors.GRADIENT_GREEN_START, colorTo: colors.GRADIENT_GREEN_END },
    buttonColor: colors.GRADIENT_YELLOW_LIGHT,
    humanImg: cartwheeling,
  },
  HALVREN: {
    gradient: { colorFrom: colors.HALVREN_COLOR, colorTo: colors.HALVREN_GRADIENT_COLOR_TO },
    buttonColor: colors.HALVREN_DARK_YELLOW,
    humanImg: running,
  },
};

const MessageText = createText({ fontFamily: theme.fonts.regular, fontSize: 15, color: colors.TEXT_WHITE });
const BoldText = createText({ fontFamily: theme.fonts.bold, fontSize: 17, color: colors.TEXT_WHITE });

/** Drops in when the entry earned coins, and stays until it is closed. */
export function BMIBanner(bonus: BmiBonus) {
  const look = bySegment(useRootStore().userInfoStore.segmentId, looks);
  // Three phases rather than a flag, because the banner has to stay mounted while its height
  // shrinks.
  const [phase, setPhase] = useState<'open' | 'closing' | 'closed'>('open');
  const height = useGlidingValue(phase === 'open' ? ELEMENT_HEIGHT : 0, ANIMATION_DURATION);
  // Runs as an animated style, so the height can change from frame to frame without rendering the
  // component again.
  const growth = useAnimatedStyle(() => ({ height: height.get() }));

  // Removes the banner once the glide is over. The cleanup stops the timer if the screen is left
  // first, and a second press while closing sets the same phase, so the timer does not start over.
  useEffect(() => {
    if (phase !== 'closing') return undefined;
    const timer = setTimeout(() => setPhase('closed'), ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [phase]);

  // Under the end-to-end test setting the banner is not shown at all, whatever the bonus.
  const isShown = phase !== 'closed' && !getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE');
  const texts = isShown ? describeBonus(bonus) : undefined;
  // Must stay above the early return, since hooks have to run in the same order on each render;
  // null stands for nothing to announce.
  useAnnouncement(texts?.reward ?? null);
  if (!texts) return null;

  return (
    <Animated.View role="alert" aria-live="polite" testID="bmiBanner" style={[styles.window, growth]}>
      <Gradient {...look.gradient} height={ELEMENT_HEIGHT} style={styles.banner}>
        <View style={styles.disc}>
          <CommonImage source={look.humanImg} width={56} height={56} />
        </View>
        <View style={styles.content}>
          <BoldText fontSize={20}>{t('BmiResults:banner.title')}</BoldText>
          <MessageText>{texts.reason}</MessageText>
          <View style={styles.lastRow}>
            <BoldText style={styles.content}>{texts.reward}</BoldText>
            <PendrixButton
              text={t('BmiResults:banner.text.closeButton')}
              backgroundColor={look.buttonColor}
              onPress={() => setPhase('closing')}
              testID="bmiResultsPopupBtn"
              style={styles.button}
            />
          </View>
        </View>
      </Gradient>
    </Animated.View>
  );
}

/**
 * The window clips the banner and holds it at its bottom edge. At a height of 60 the lowest 60 of
 * its 160 points are visible, so it seems to slide down from above instead of being uncovered in
 * place.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden', justifyContent: 'flex-end' },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  disc: { padding: 12, borderRadius: 40, backgroundColor: theme.surface },
  content: { flex: 1 },
  lastRow: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  button: { height: 40, minWidth: 84 },
});
