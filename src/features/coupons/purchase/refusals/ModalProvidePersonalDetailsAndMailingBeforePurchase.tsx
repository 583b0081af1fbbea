import memo from 'fluentui-emoji/icons/flat/memo.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
import { FieldError } from '@/ui/fields/FieldError';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TextRegular } from '@/ui/text/texts';
import type { StoreCouponInfo } from '../StoreCouponInfo';
import type { PersonalDetails } from './PersonalDetails';

/** The press of a button that the server refused. */
export interface RefusedPress {
  repeat: () => unknown;
  /** The button takes no presses now. */
  isBusy: boolean;
}

interface Props {
  store: StoreCouponInfo;
  press: RefusedPress;
}

function submit({ store, press }: Props) {
  if (!store.personalDetails.confirm()) return;
  store.closeRefusal();
  press.repeat();
}

/** Asks for the name and phone that the business needs, and repeats the press with them. */
export const ModalProvidePersonalDetailsAndMailingBeforePurchase = observer(
  function ModalProvidePersonalDetailsAndMailingBeforePurchase({ store, press }: Props) {
    return (
      <SimpleModal
        isVisible={store.refusal === 'personalDetails'}
        mainImage={<Illustration pictures={[memo, mobilePhone]} size={96} />}
        underImgSpace={8}
        title={t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.title')}
        description={t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.body')}
        okText={t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.okButton')}
        isLoading={press.isBusy}
        onOkPress={() => submit({ store, press })}
        testIdOkBtn="personalDetailsOk"
        cancelText={t('CouponInfo:ModalConfirmPurchase.cancelButton')}
        onCancelPress={store.closeRefusal}
        onBackdropPress={store.closeRefusal}
        bottomComponent={<DetailsForm details={store.personalDetails} />}
      />
    );
  },
);

const DetailsForm = observer(function DetailsForm({ details }: { details: PersonalDetails }) {
  return (
    <View style={styles.form}>
      <PendrixTextInput
        label={t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.fullNameInput.label')}
        autoComplete="name"
        value={details.fullName}
        onChangeText={details.setFullName}
      />
      <PendrixTextInput
        label={t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.phoneNumberInput.label')}
        autoComplete="tel"
        keyboardType="phone-pad"
        value={details.phoneNumber}
        onChangeText={details.setPhoneNumber}
      />
      <Checkbox value={details.isMailingApproved} onPress={details.toggleMailing} style={styles.mailing}>
        <TextRegular color={theme.textMuted} style={styles.mailingText}>
          {t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.mailing')}
        </TextRegular>
      </Checkbox>
      <FieldError text={details.errorText} />
    </View>
  );
});

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 10 },
  mailing: { marginTop: 4 },
  mailingText: { flex: 1 },
});
