/*
 * Closes a mindfulness session by showing the coins gained, or a note that there are none this
 * time. The route's coins parameter alone decides between the two, and nothing is fetched here.
 * From here the user goes home, by the button or the back arrow, or follows the link to the list
 * of sessions.
 */
import dove from 'fluentui-emoji/icons/flat/dove.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CoinImage } from '@/ui/images/CoinImage';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { directionStyles } from '@/ui/text/direction';
import { Description, MindfulnessPage, OkButton, TitleText } from './MindfulnessPage';
import { spacing } from './spacing';

/**
 * Shared by the back arrow and the main button, so going back from here does not return to the
 * finished session.
 */
const goHome = () => navigate(routes.BOTTOM_TAB_HOME);

/**
 * The amount is forced left to right so that the plus stays in front of the number in a
 * right-to-left language: 5 coins read +5 in both.
 */
function CoinRow({ coins }: { coins: number }) {
  return (
    <View testID="mindfulnessReward" style={styles.reward}>
      <Description>{t('Mindfulness:endScreen.reward')}</Description>
      <CoinImage size={18} />
      <Description style={directionStyles.ltr}>{`+${coins}`}</Description>
    </View>
  );
}

/**
 * Only an undefined coins means no reward. A zero is a number like any other and would show as +0,
 * so a caller without a reward must leave the parameter out.
 */
export function ScreenMindfulnessEnd({ params: { coins } }: ScreenProps<'MINDFULNESS_END'>) {
  // The gaps are taken by position, from the top of the page to the bottom, so their order in
  // spacing.end matters.
  const [betweenTexts, aboveButton, underButton, underLink] = spacing.end;
  return (
    <MindfulnessPage picture={dove} onBackPressed={goHome}>
      <TitleText role="heading">{t('Mindfulness:endScreen.description.1')}</TitleText>
      <VerticalSpace height={betweenTexts} />
      <Description>{t('Mindfulness:endScreen.description.2')}</Description>
      {coins === undefined ? (
        <Description testID="mindfulnessNoReward" style={styles.noReward}>
          {t('mindfulness:end.alreadyEarned')}
        </Description>
      ) : (
        <CoinRow coins={coins} />
      )}
      <VerticalSpace height={aboveButton} />
      <OkButton text={t('Mindfulness:endScreen.button')} onPress={goHome} />
      <VerticalSpace height={underButton} />
      <PlatformTouchable
        testID="mindfulnessListLink"
        hitSlop={10}
        onPress={() => navigate(routes.MINDFULNESS_SESSIONS_LIST)}
      >
        <Description style={styles.link}>{t('Mindfulness:endScreen.url')}</Description>
      </PlatformTouchable>
      <VerticalSpace height={underLink} />
    </MindfulnessPage>
  );
}

/**
 * Both reward variants have the same top margin, so the row starts at the same distance under the
 * description in either case.
 */
const styles = StyleSheet.create({
  reward: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 15 },
  noReward: { marginTop: 15 },
  link: { textDecorationLine: 'underline' },
});
