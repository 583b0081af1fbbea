/*
 * Draws a strip in the main colour that tells in three short texts how a choice leads to coins,
 * with a chevron between neighbours. The caller says only whether trainings are on offer, which
 * changes the first text and nothing else.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TitleSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';

/** The three steps from a choice to coins. */
export const HowItWorks = observer(function HowItWorks({ hasTrainings }: { hasTrainings: boolean }) {
  const backgroundColor = useMainColor();
  const color = readableOn(backgroundColor);
  // Without trainings the keys are text1.challenge, text2 and text3. They double as React keys, so
  // they must differ from one another, and `as const` keeps them literal so that the key built for
  // t stays precisely typed.
  const steps = [hasTrainings ? 'text1.training' : 'text1.challenge', 'text2', 'text3'] as const;
  return (
    <View testID="howItWorks" style={[styles.strip, { backgroundColor }]}>
      {steps.map((step, index) => (
        <Fragment key={step}>
          {index > 0 && <Icon isMirrored name="chevron-forward" size={20} color={color} />}
          <TitleSmall isCentered color={color} style={styles.step}>
            {t(`TrainingSelfRecordNew:HowItWorks.${step}`)}
          </TitleSmall>
        </Fragment>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    minHeight: 75,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 10,
    borderRadius: theme.radius.card,
  },
  step: { flex: 1 },
});
