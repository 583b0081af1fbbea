/*
 * Puts the delivery form together: it creates the store from the route's params, then draws the
 * top bar, the fields and the popups beneath its provider. InputForm chooses between the
 * self-service and the standard fields, and holds them back while saved details load. The error
 * and the buttons follow whichever set is shown, so both sets share one way to report and to
 * order.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { useOnReturn } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { FieldError } from '@/ui/fields/FieldError';
import { FormScroll } from '@/ui/fields/FormScroll';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { TextMed } from '@/ui/text/texts';
import { DeliveryFormStoreProvider, useDeliveryFormStore } from '../DeliveryFormStore';
import { ButtonsRow } from './ButtonsRow';
import { DeliveryFormSelfService } from './DeliveryFormSelfService';
import { DeliveryModals } from './DeliveryModals';
import { DeliveryTopBar } from './DeliveryTopBar';
import { RaceUpperDescription } from './RaceUpperDescription';
import { StandardInputs } from './StandardInputs';

/** Where the user says who gets a product and where, and places the order. */
export function ScreenDeliveryForm({ params }: ScreenProps<'DELIVERY_FORM'>) {
  // The key ties the store to one coupon type. With other params under the same key the provider
  // stays mounted; a new couponTypeId mounts a fresh one, so nothing typed for the last product is
  // carried over.
  return (
    <DeliveryFormStoreProvider key={params.couponTypeId} params={params}>
      <ScreenRoot testID="deliveryForm">
        <DeliveryTopBar {...params} />
        <InputForm />
        <DeliveryModals />
      </ScreenRoot>
    </DeliveryFormStoreProvider>
  );
}

const InputForm = observer(function InputForm() {
  const store = useDeliveryFormStore();
  // Has to stay above the early return for loading, because hooks must run in the same order at
  // every render. Without storeCouponInfo a return to the screen does nothing.
  useOnReturn(() => store.params.storeCouponInfo?.catchUp());
  // The saved details would replace what is typed meanwhile. If they fail to load, the form is simply empty.
  if (store.load.status === 'loading') return <LoadingSpinner isFetching />;
  return (
    <FormScroll contentContainerStyle={styles.form}>
      {store.params.isRaceJoiningGift && <RaceUpperDescription />}
      {store.destination === 'pickupPoint' && (
        <TextMed isCentered color={theme.text} style={styles.description}>
          {t('DeliveryForm:Hfd.description')}
        </TextMed>
      )}
      {store.isSelfService ? <DeliveryFormSelfService /> : <StandardInputs />}
      <FieldError isCentered fontSize={14} testID="deliveryError" text={store.errorMessage} />
      <ButtonsRow />
    </FormScroll>
  );
});

const styles = StyleSheet.create({
  form: { gap: 14, padding: 20 },
  description: { marginBottom: 6 },
});
