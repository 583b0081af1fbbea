/*
 * Shows a returning member the restored balance and lets them go on once they have ticked a
 * confirmation. The amount arrives in the route's parameters and is only formatted here, with no
 * request to the server from this component. The button then leads to the loading screen, which
 * moves on to the home screen by itself after a pause.
 */
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { navigateToLoadingScreen } from '@/navigation/shortcuts';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { CoinImage } from '@/ui/images/CoinImage';
import { TextMedMerova, TitleBigMerova } from '@/ui/text/texts';

/** Welcomes back a Merova member who was away, with the coins that are restored to them. */
export function ScreenReturningAfterInactivity({ params }: ScreenProps<'RETURN_AFTER_INACTIVITY'>) {
  // Starts unticked on each mount, so the confirmation has to be given anew whenever the screen is
  // opened afresh.
  const [hasRead, setHasRead] = useState(false);
  // The checkbox hands over the value it had before the press, hence the negation: a first press
  // passes false and stores true, which enables the button, and a second passes true and disables
  // it again.
  return (
    <EntryFrame testID="welcomeBack">
      <EntryHeading
        pictures={[wavingHand, wrappedGift, sparkles]}
        pictureSize={150}
        title={t('HomeMerova:welcomeBack.screen.title')}
        subtitle={t('HomeMerova:welcomeBack.screen.openedANewPage')}
      />
      <FormCard>
        <TextMedMerova isCentered>{t('HomeMerova:welcomeBack.screen.welcomeBackPresent')}</TextMedMerova>
        <View style={styles.balance}>
          <TitleBigMerova fontSize={32}>{formatWithCommas(params.balanceToRestore)}</TitleBigMerova>
          <CoinImage size={32} segmentId={convertAppTypeToSegment()} />
        </View>
        <TextMedMerova isCentered>{t('HomeMerova:welcomeBack.screen.ShallWeStart')}</TextMedMerova>
      </FormCard>
      <Checkbox value={hasRead} testID="welcomeBackConfirm" onPress={(wasChecked) => setHasRead(!wasChecked)}>
        <TextMedMerova fontSize={14} style={styles.confirmation}>
          <TextMedMerova color={theme.accentText}>{'* '}</TextMedMerova>
          {t('HomeMerova:welcomeBack.screen.confirmRead')}
        </TextMedMerova>
      </Checkbox>
      <PendrixButton
        text={t('HomeMerova:welcomeBack.screen.button')}
        disabled={!hasRead}
        testID="welcomeBackBtn"
        onPress={navigateToLoadingScreen}
      />
    </EntryFrame>
  );
}

/**
 * The negative margin draws the lines above and below 6 units closer to the balance. With flex 1
 * the confirmation takes the width left beside the box and wraps there instead of running off the
 * row.
 */
const styles = StyleSheet.create({
  balance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: -6 },
  confirmation: { flex: 1 },
});
