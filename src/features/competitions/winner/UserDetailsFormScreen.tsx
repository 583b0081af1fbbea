/*
 * Draws the form in which a winner gives their address and contact details, or turns the prize
 * down. The route's params become the options of a store made by the provider, and the rows and
 * buttons read that store from context rather than from props. Typing goes into the store through
 * its actions, and the values and the error come back because the rows and buttons are observers.
 * Sending and declining share the store's one answer runner, so while either is under way the send
 * button shows it and the decline link is disabled.
 */
import parcel from 'fluentui-emoji/icons/flat/package.svg';
import questionMark from 'fluentui-emoji/icons/flat/red-question-mark.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { DeliveryInput } from '@/features/coupons/delivery/fields/DeliveryInput';
import { StreetInput } from '@/features/coupons/delivery/fields/StreetInput';
import type { ScreenProps } from '@/navigation/params';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FieldError } from '@/ui/fields/FieldError';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Body, Heading } from '@/ui/text/typography';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { type TypedField, UserDetailsFormStoreProvider, useUserDetailsFormStore } from './UserDetailsFormStore';

/** Asks a winner where to deliver their prize. */
export const UserDetailsFormScreen = observer(function UserDetailsFormScreen({
  params,
}: ScreenProps<'USER_DETAILS_FORM'>) {
  // Whatever calls useUserDetailsFormStore has to be rendered inside this provider. This component
  // stands outside it and cannot call that hook itself, which is why the rows and the buttons are
  // components of their own.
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
          <StreetRow />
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

/**
 * Binds one typed field to the store by its key, so a new field needs only a row here and a key in
 * WinnerInfo. MobX tracks just details[field] for each row, so typing a phone number does not by
 * itself redraw the email row.
 */
const InputRow = observer(function InputRow({ field, style }: { field: TypedField; style?: StyleProp<ViewStyle> }) {
  const store = useUserDetailsFormStore();
  return (
    <DeliveryInput
      field={field}
      value={store.details[field]}
      onChangeText={(text) => store.setField(field, text)}
      container={style}
    />
  );
});

/**
 * The street and the city come together from one chosen place, so they have a row of their own
 * instead of an InputRow. The handler can be taken off the store like this because the store binds
 * its actions.
 */
const StreetRow = observer(function StreetRow() {
  const { details, onSelectStreet } = useUserDetailsFormStore();
  return <StreetInput street={details.street} city={details.city} onSelectStreet={onSelectStreet} />;
});

const ButtonsView = observer(function ButtonsView() {
  const store = useUserDetailsFormStore();
  // Serves both the OK button and a tap beside the modal. The modal's slots are turned round on
  // purpose: OK keeps the prize, and the cancel slot is the one that declines it, so a stray tap
  // never gives a prize up.
  const keepPrize = () => store.setIsDeclineAsked(false);
  return (
    <View style={styles.buttons}>
      <FieldError text={store.errorMessage} isCentered fontSize={15} style={styles.error} />
      <CorvenaOrgButton
        text={t('CorvenaOrg:rewardForm.confirmButton.text')}
        testID="sendUserDetailsBtnCorvena"
        isFinal
        isLoading={store.answer.isRunning}
        onPress={store.onSendButtonPress}
        style={styles.send}
      />
      <PendrixButton
        variant="link"
        text={t('CorvenaOrg:rewardForm.declineButton.text')}
        testID="declinePrize"
        disabled={store.answer.isRunning}
        onPress={() => store.setIsDeclineAsked(true)}
      />
      <SimpleModal
        isVisible={store.isDeclineAsked}
        mainImage={<Illustration pictures={[wrappedGift, questionMark]} size={120} />}
        title={t('CorvenaOrg:rewardForm.decline.title')}
        description={t('CorvenaOrg:rewardForm.decline.description')}
        okText={t('CorvenaOrg:rewardForm.decline.cancel')}
        onOkPress={keepPrize}
        cancelText={t('CorvenaOrg:rewardForm.decline.confirm')}
        onCancelPress={store.onDeclineButtonPress}
        onBackdropPress={keepPrize}
      />
    </View>
  );
});

/**
 * The pair shares its row 5 to 4: on a window 360 wide, the padding of 20 on each side and the gap
 * of 10 leave 310, or about 172 for the house number and 138 for the apartment. The buttons grow
 * into whatever height the page has left over and sit at its bottom.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 8 },
  pair: { flexDirection: 'row', gap: 10 },
  wider: { flex: 5 },
  narrower: { flex: 4 },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 4 },
  error: { marginBottom: 10 },
  send: { width: '100%', height: 50 },
});
