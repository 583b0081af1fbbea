/*
 * Frames a measurement card with a header and ties its buttons and the system's back action to the
 * step kept in the shared store. On the first step, back closes the card; on a later one it
 * returns the card to its start. The input is reset both on closing and on unmounting, so the next
 * card does not open halfway through.
 */
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { guardAnswers } from '@/navigation/secondTap';
import { useOwnBack } from '@/navigation/useOwnBack';
import { TitleMedMerova } from '@/ui/text/texts';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { cardSteps } from './cardTables';
import { ROUND_BUTTON_SIZE, RoundButton } from './RoundButton';

export interface CardProps {
  closeCard: () => void;
}

interface Props extends CardProps, PropsWithChildren {
  title: string;
  /** Adds a help button. */
  onHelp?: () => void;
}

/** What every measurement card stands in: its title between the close button and the back or help button. */
export const CardFrame = observer(function CardFrame({ title, closeCard, onHelp, children }: Props) {
  // The effect below returns the reset as its cleanup, so it runs when the card goes and not when
  // it appears.
  const store = useHomeMerovaStore();
  // The cards share one step, so each leaves it as the next one expects it.
  useEffect(() => store.resetCardInput, [store]);

  // Shared by the close button and the back action, so both block stray taps first and reset the
  // step last.
  function close() {
    // The ring turns back, and another circle may come to lie under the finger.
    guardAnswers();
    closeCard();
    store.resetCardInput();
  }

  // Changing the hours of sleep counts as being further in, even while the step is still the
  // first. Back then leaves that change and keeps the card open.
  const isAtFirstStep = store.cardStepToShow === cardSteps.STEP_ONE && !store.isWantToChangeHoursOfSleep;
  useOwnBack(isAtFirstStep ? close : store.resetCardInput);

  return (
    <View testID="measurementCard" style={styles.card}>
      <View style={styles.header}>
        <RoundButton
          icon="close"
          aria-label={t('HomeMerova:AccessibilityMerova:ButtonCloseBack.label')}
          testID="cardClose"
          onPress={close}
        />
        <TitleMedMerova role="heading" fontSize={19} style={styles.title}>
          {title}
        </TitleMedMerova>
        <View style={styles.slot}>
          {store.cardStepToShow === cardSteps.STEP_TWO && (
            <RoundButton
              icon="chevron-back"
              aria-label={t('HomeMerova:AccessibilityMerova:BackButton.label')}
              testID="cardBack"
              onPress={store.resetCardInput}
            />
          )}
          {onHelp && (
            <RoundButton icon="help" aria-label={t('HomeMerova:cards.help')} testID="cardHelp" onPress={onHelp} />
          )}
        </View>
      </View>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 18,
    padding: 16,
    paddingBottom: 22,
    borderRadius: theme.radius.card,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  header: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: -8 },
  title: { flex: 1 },
  slot: { minWidth: ROUND_BUTTON_SIZE, flexDirection: 'row' },
});
