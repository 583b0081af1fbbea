/*
 * Explains filming, checking and earning as a card with a heading and three rows, each a picture
 * beside a text. It takes no props and touches no store, so it can be placed anywhere.
 */
import clipboard from 'fluentui-emoji/icons/flat/clipboard.svg';
import selfie from 'fluentui-emoji/icons/flat/selfie-default.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getCoin } from '@/editions/pictures/coins';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';
import { SectionHeader } from '../SectionHeader';

/**
 * A function and not a constant, so that getCoin is asked when the steps are drawn and not when
 * the module loads. `as const` keeps the text keys literal for t.
 */
const getSteps = () =>
  [
    { picture: selfie, text: 'trainings:howItWorks.film' },
    { picture: clipboard, text: 'trainings:howItWorks.check' },
    { picture: getCoin(), text: 'trainings:howItWorks.earn' },
  ] as const;

export function HowItWorksSteps() {
  // The text keys also serve as React keys, so two steps must not share one.
  return (
    <View style={styles.section}>
      <SectionHeader role="heading">{t('trainings:howItWorks.title')}</SectionHeader>
      <View style={styles.steps}>
        {getSteps().map(({ picture, text }) => (
          <View key={text} style={styles.step}>
            <CommonImage source={picture} width={30} height={30} />
            <TextRegular style={styles.text}>{t(text)}</TextRegular>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * flex: 1 gives the text the width left beside the 30-wide picture, so a long translation wraps
 * inside the card.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  steps: { gap: 12, padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.background },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, fontFamily: theme.fonts.semi, color: theme.text },
});
