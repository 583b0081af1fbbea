/*
 * Shows the fit credit balance on a card that leads to the fit credit screen. It draws nothing
 * until the segment's features are there and include fit credit. As an observer it appears, and
 * updates its balance, when the store changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { isolate } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MAIN_GREEN_1, TEXT_WHITE } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular, TitleReg } from '@/ui/text/texts';

/** The way to fit credit, for organisations that offer it. */
export const FitCreditButton = observer(function FitCreditButton() {
  // Hooks must stay above the early return below, or their number would change between renders.
  const { userInfoStore, screens } = useRootStore();
  const { activeSegmentFeatures, fitCreditTotal } = userInfoStore;
  if (!activeSegmentFeatures?.isFitCredit) return null;

  // The period is checked at the press, so the choice follows the store's state at that moment.
  // Without a period the user gets an explanation and stays on the home.
  function open() {
    if (screens.storeHome.isNoPeriodForFitCredit) screens.storeHome.showPopup('modalNoPeriodForFitCreditIsVisible');
    else navigate(routes.FIT_CREDIT);
  }

  // The amount and its currency are isolated as one piece: 120 becomes ₪120 between direction
  // marks, so the Arabic or Hebrew words around it cannot move the sign to the other side.
  const balance = isolate(t('home:miniDashboard.money', { amount: formatWithCommas(fitCreditTotal) }));
  return (
    <Card testID="fitCreditButton" style={styles.card} onPress={open}>
      <CommonImage source={images.CreditCardIcon} width={48} height={34} />
      <View style={styles.words}>
        <TitleReg color={TEXT_WHITE}>{t('home:fitCreditButton.title')}</TitleReg>
        <TextRegular color={TEXT_WHITE}>
          {t('home:availableFitRow.regularText1')} {balance} {t('home:availableFitRow.regularText2')}
        </TextRegular>
      </View>
      <Icon name="chevron-forward" size={20} color={TEXT_WHITE} isMirrored />
    </Card>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 16,
    marginHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: MAIN_GREEN_1,
  },
  words: { flex: 1 },
});
