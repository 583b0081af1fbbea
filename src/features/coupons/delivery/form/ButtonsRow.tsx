/*
 * Draws the foot of the delivery form and settles what its buttons say, when they can be pressed
 * and whether they show at all. Its components take no props; they read the form's store inside
 * observers, so a new destination, a chosen point or a running purchase redraws them. The main
 * button runs store.purchase, while the extra one for a race gift goes through leaveForm and
 * orders nothing. Both ask lacksPoint: the same missing point that disables the first brings out
 * the second.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { Switch } from '@/ui/choices/Switch';
import { TextMed } from '@/ui/text/texts';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { useMainColor } from '@/ui/useMainColor';
import { SafePurchaseText } from '../../purchase/look/SafePurchaseText';
import { formatShekels } from '../../purchase/shekels';
import { type DeliveryFormStore, useDeliveryFormStore } from '../DeliveryFormStore';
import { leaveForm } from '../purchaseCoupon';

/**
 * The cases run from narrow to wide, and the first that fits wins. With 500 coins and 20 in ils, a
 * self-service form gets the key that ends in "purchase.withMoney" and both amounts; with ils
 * missing or 0 it gets the plain "purchase" key and an empty shekels text.
 */
function getButtonText({ isSelfService, params }: DeliveryFormStore) {
  const { storeCouponInfo, priceInCurrency, isRaceJoiningGift } = params;
  const couponPrice = storeCouponInfo?.coupon?.couponCoins;
  // Compared with undefined rather than tested for truth, so that a coupon of 0 coins still has
  // its price on the button.
  if (isSelfService && couponPrice !== undefined) {
    const ils = priceInCurrency?.ils;
    return t(`DeliveryForm:form.inputs.button.purchase${ils ? '.withMoney' : ''}`, {
      coins: formatWithCommas(couponPrice),
      shekels: ils ? formatShekels(ils) : '',
    });
  }
  // A self-service form whose coupon price is not known yet also comes down here and gets a text
  // without a price.
  if (getIsCorvenaOrg()) return t('CorvenaOrg:DeliveryForm:Hfd.button.finish');
  return t(isRaceJoiningGift ? 'Halvren:Race:deliveryForm.buttontext' : 'DeliveryForm:Hfd.button.finish');
}

/**
 * Home delivery needs no point; every other destination does, until the store reports one as
 * chosen.
 */
const lacksPoint = ({ destination, isPointChosen }: DeliveryFormStore) => destination !== 'address' && !isPointChosen;

/** The foot of the form: whether to keep the details, and the button that places the order. */
export const ButtonsRow = observer(function ButtonsRow() {
  const store = useDeliveryFormStore();
  const mainColor = useMainColor();
  // The button also waits while the coupon reloads, not just while the purchase runs. Without
  // storeCouponInfo the second half is undefined, which counts as not loading.
  const isLoading = store.purchase.isRunning || store.params.storeCouponInfo?.load.isRefreshing;
  return (
    <ClearOfToasts style={styles.foot}>
      {!store.params.isRaceJoiningGift && <SwitchSaveInfo />}
      <PendrixButton
        testID="placeOrder"
        isFinal
        text={getButtonText(store)}
        backgroundColor={mainColor}
        disabled={lacksPoint(store)}
        isLoading={isLoading}
        onPress={store.purchase.run}
      />
      <RaceWithoutGift />
      {!store.isSelfService && <SafePurchaseText priceInCurrency={store.params.priceInCurrency} />}
    </ClearOfToasts>
  );
});

/** A gift that cannot be ordered, or not in their city, must not keep anyone from the race that they have paid for. */
const RaceWithoutGift = observer(function RaceWithoutGift() {
  const store = useDeliveryFormStore();
  const { params, isTried, order, purchase } = store;
  // The way out appears after an attempt to order, or at once when there is no point to send the
  // gift to. Before that the user sees just the main button.
  const isOffered = params.isRaceJoiningGift && (isTried || lacksPoint(store));
  // Once there is an order, or while one is being placed, leaving without the gift would
  // contradict what is under way, so the button goes.
  if (!isOffered || order || purchase.isRunning) return null;
  return (
    <PendrixButton
      testID="raceWithoutGift"
      isFinal
      variant="plain"
      text={t('Halvren:Race:deliveryForm.withoutGift')}
      textStyle={styles.withoutGift}
      onPress={() => leaveForm(store)}
    />
  );
});

const SwitchSaveInfo = observer(function SwitchSaveInfo() {
  const { isSave, toggleIsSaveValue, rootStore } = useDeliveryFormStore();
  // Changes the wording alone: the value and its toggle are the same in every edition.
  const isConsent = getAppType() === appTypes.TUSLAN || getAppType() === appTypes.HALVREN;
  const text = t(`DeliveryForm:saveInfo.switch.label${isConsent ? '.tuslan_or_halvren' : ''}`);
  const label = (
    <TextMed fontSize={15} color={theme.text} style={styles.label}>
      {text}
    </TextMed>
  );

  // The switch stands beside its label instead of around it, so it needs the text again as its
  // accessibility label.
  if (getIsCorvenaOrg() || rootStore.userInfoStore.segmentId === MEROVA_SEGMENT_ID) {
    return (
      <View style={styles.save}>
        <Switch testID="saveDetails" accessibilityLabel={text} value={isSave} onValueChange={toggleIsSaveValue} />
        {label}
      </View>
    );
  }
  // Here the label is a child of the checkbox, so it belongs to the control and is not passed a
  // second time.
  return (
    <Checkbox
      testID="saveDetails"
      value={isSave}
      borderColor={theme.textMuted}
      onPress={toggleIsSaveValue}
      style={styles.save}
    >
      {label}
    </Checkbox>
  );
});

const styles = StyleSheet.create({
  foot: { marginTop: 6 },
  save: { flexDirection: 'row', alignItems: 'center', gap: 13, marginBottom: 20 },
  label: { flex: 1 },
  withoutGift: { fontSize: 16 },
});
