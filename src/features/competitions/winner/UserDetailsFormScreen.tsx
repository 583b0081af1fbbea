import parcel from 'fluentui-emoji/icons/flat/package.svg';
import questionMark from 'fluentui-emoji/icons/flat/red-question-mark.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Body, Heading } from '@/features/groups/typography';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { FieldError } from '@/ui/fields/FieldError';
import { FieldFrame } from '@/ui/fields/FieldFrame';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { type TypedField, UserDetailsFormStoreProvider, useUserDetailsFormStore } from './UserDetailsFormStore';

const INPUTS: Record<
  TypedField,
  { hint: TextKey; label?: TextKey } & Pick<TextFieldProps, 'iconName' | 'keyboardType' | 'autoCapitalize'>
> = {
  userName: {
    iconName: 'person-outline',
    label: 'PersonalDetailsCorvenaOrg:editInput.firstName',
    hint: 'DeliveryForm:placeholder.name',
  },
  houseNumber: { iconName: 'home-outline', hint: 'DeliveryForm:placeholder.houseNumber', keyboardType: 'numeric' },
  apartment: { iconName: 'key-outline', hint: 'DeliveryForm:placeholder.apartment' },
  phone: {
    iconName: 'call-outline',
    label: 'PersonalDetailsCorvenaOrg:editInput.phone',
    hint: 'DeliveryForm:placeholder.phone',
    keyboardType: 'phone-pad',
  },
  email: {
    iconName: 'mail-outline',
    label: 'PersonalDetailsCorvenaOrg:editInput.email',
    hint: 'DeliveryForm:placeholder.email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
};

/** Asks a winner where to deliver their prize. */
export const UserDetailsFormScreen = observer(function UserDetailsFormScreen({
  params,
}: ScreenProps<'USER_DETAILS_FORM'>) {
  return (
    <UserDetailsFormStoreProvider {...params}>
      <ScreenRoot>
        <CrossPlatformStatusBar backgroundColor={useMainColor()} />
        <FormScroll contentContainerStyle={styles.page}>
          <View>
            <Illustration pictures={[wrappedGift, parcel]} size={96} />
            <Heading role="heading" isCentered>
              {t('CorvenaOrg:rewardForm.title')}
            </Heading>
            <Body isCentered>{t('CorvenaOrg:rewardForm.description')}</Body>
          </View>
          <InputRow field="userName" />
          <StreetInput />
          <View style={styles.pair}>
            <InputRow field="houseNumber" style={styles.wider} />
            <InputRow field="apartment" style={styles.narrower} />
          </View>
          <InputRow field="phone" />
          <InputRow field="email" />
          <ButtonsView />
        </FormScroll>
      </ScreenRoot>
    </UserDetailsFormStoreProvider>
  );
});

const InputRow = observer(function InputRow({ field, style }: { field: TypedField; style?: StyleProp<ViewStyle> }) {
  const store = useUserDetailsFormStore();
  const { label, hint, ...input } = INPUTS[field];
  return (
    <PendrixTextInput
      {...input}
      label={label && t(label)}
      placeholder={t(hint)}
      accessibilityLabel={t(hint)}
      value={store.details[field]}
      onChangeText={(text) => store.setField(field, text)}
      container={style}
    />
  );
});

const StreetInput = observer(function StreetInput() {
  const { streetWithCity, onSelectStreet } = useUserDetailsFormStore();
  return (
    <PlatformTouchable
      accessibilityLabel={t('DeliveryForm:placeholder.streetWithCity')}
      aria-valuetext={streetWithCity}
      onPress={() => navigate(routes.SEARCH_STREET, { onSelectStreet })}
    >
      <FieldFrame iconName="location-outline" isFocused={false}>
        <Body numberOfLines={1} color={streetWithCity ? theme.text : theme.textMuted} style={styles.street}>
          {streetWithCity || t('CorvenaOrg:DeliveryForm:placeholder.streetWithCity')}
        </Body>
      </FieldFrame>
    </PlatformTouchable>
  );
});

const ButtonsView = observer(function ButtonsView() {
  const store = useUserDetailsFormStore();
  const keepPrize = () => store.setIsDeclineAsked(false);
  return (
    <View style={styles.buttons}>
      <FieldError text={store.errorMessage} isCentered fontSize={15} style={styles.error} />
      <CorvenaOrgButton
        text={t('CorvenaOrg:rewardForm.confirmButton.text')}
        testID="sendUserDetailsBtnCorvena"
        isLoading={store.answer.isRunning}
        onPress={store.onSendButtonPress}
        style={styles.send}
      />
      <PendrixButton
        variant="plain"
        text={t('CorvenaOrg:rewardForm.declineButton.text')}
        testID="declinePrize"
        disabled={store.answer.isRunning}
        onPress={() => store.setIsDeclineAsked(true)}
        textStyle={styles.decline}
      />
      <SimpleModal
        isVisible={store.isDeclineAsked}
        mainImage={<Illustration pictures={[wrappedGift, questionMark]} size={120} />}
        title={t('CorvenaOrg:rewardForm.decline.title')}
        description={t('CorvenaOrg:rewardForm.decline.description')}
        okText={t('CorvenaOrg:rewardForm.decline.confirm')}
        onOkPress={store.onDeclineButtonPress}
        cancelText={t('CorvenaOrg:rewardForm.decline.cancel')}
        onCancelPress={keepPrize}
        onBackdropPress={keepPrize}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 8 },
  pair: { flexDirection: 'row', gap: 10 },
  wider: { flex: 5 },
  narrower: { flex: 4 },
  street: { flex: 1, fontSize: 17 },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 4 },
  error: { marginBottom: 10 },
  send: { width: '100%', height: 50 },
  decline: { textDecorationLine: 'underline' },
});
