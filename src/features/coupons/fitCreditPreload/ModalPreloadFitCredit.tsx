/*
 * Draws the explanation that FitCreditPreload puts between a list and a coupon paid with fit
 * credit. The store's openCoupon remembers the coupon and makes the modal visible; OK hides it and
 * opens that coupon, while cancelling only hides it. The component keeps no state of its own and
 * rerenders as an observer when the store's flag changes.
 */
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import creditCard from 'fluentui-emoji/icons/flat/credit-card.svg';
import weights from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TextRegular } from '@/ui/text/texts';
import type { FitCreditPreload } from './FitCreditPreload';

/** Explains fit credit before a coupon that is paid with it opens. */
export const ModalPreloadFitCredit = observer(function ModalPreloadFitCredit({ store }: { store: FitCreditPreload }) {
  // The handlers are passed without their store, which works because the store is made with
  // autoBind. A press on the backdrop counts as cancelling, so it never opens the coupon.
  return (
    <SimpleModal
      isVisible={store.modalPreloadFitCreditIsVisible}
      title={t('ModalPreloadFitCredit:title')}
      description={t('ModalPreloadFitCredit:subtitle')}
      additionalTextLines={
        <View style={styles.below}>
          <Illustration pictures={[creditCard, checkMark, weights]} size={150} />
          <TextRegular isCentered color={theme.textMuted}>
            {t('ModalPreloadFitCredit:footnote')}
          </TextRegular>
        </View>
      }
      okText={t('ModalPreloadFitCredit:ok')}
      onOkPress={store.onPressModalPreLoadFitCreditOk}
      testIdOkBtn="preloadFitCreditOk"
      cancelText={t('ModalPreloadFitCredit:cancel')}
      onCancelPress={store.onPressModalPreLoadFitCreditCancel}
      onBackdropPress={store.onPressModalPreLoadFitCreditCancel}
      testID="preloadFitCreditCancel"
    />
  );
});

const styles = StyleSheet.create({
  below: { gap: 12, marginTop: 8 },
});
