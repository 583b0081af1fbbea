import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { activationTypeCodes } from '../catalogue/activationTypes';
import type { DeliveryInfo, PurchaseResult } from '../purchase/contract';
import { toPickerOptions } from '../purchase/options/colorAndSize';
import { showPurchaseFailure } from '../purchase/showPurchaseFailure';
import type { DeliveryDetail, PickupPoint, SavedDeliveryDetails } from './contract';
import { tidyDetails } from './fields/tidyDetails';
import { PickupSearch } from './pickup/PickupSearch';
import { purchaseCoupon } from './purchaseCoupon';
import type { DeliveryFormParams } from './screens';

const WITHOUT_STREET = { city: undefined, street: undefined, houseNumber: undefined };

/** The details of one order: who gets the product, where, and in which colour and size. */
export class DeliveryFormStore {
  details: Partial<Record<DeliveryDetail, string>> = {};
  /** Keeps the address search to the chosen country. It is not sent. */
  countryCode: string | undefined = undefined;
  selectedColor: string | undefined = undefined;
  selectedSize: string | undefined = undefined;
  selectedShippingPointFromList: string | undefined = undefined;
  selectedPickupPoint: PickupPoint | undefined = undefined;
  /** The courier of the chosen point. */
  pickupCompany: string | undefined = undefined;
  isSave = false;

  errorMessage: string | null = null;
  inputErrorName: string | null = null;
  inputErrorEmail: string | null = null;

  /** The price in coins that the user has seen. */
  agreedCoins: number | undefined = undefined;
  /** The order has been tried at least once, whatever came of it. */
  isTried = false;
  /** The order that was placed for coins. */
  order: DeliveryInfo | undefined = undefined;
  attributes: PurchaseResult['attributes'] = undefined;

  isModalChooseCollectionPointVisible = false;
  isModalSelectShippingPointFromList = false;
  isModalSelectColorVisible = false;
  isModalSelectSizeVisible = false;
  isModalCouponPurchaseSuccessVisible = false;
  isModalCouponByBraddelVisible = false;

  readonly pickupSearch: PickupSearch;
  readonly load = new Load(
    'getScreenData deliveryForm',
    () => httpCall('screens/deliveryForm/getScreenData', { activationType: this.params.activationType }),
    (saved) => this.setDeliveryFormData(saved),
  );
  readonly purchase: OneAtATime<void> = new OneAtATime(
    'deliveryform-purchaseCoupon',
    () => stayHere(() => purchaseCoupon(this)),
    showPurchaseFailure,
  );

  constructor(
    readonly rootStore: RootStore,
    readonly params: DeliveryFormParams,
  ) {
    this.selectedColor = params.selectedColor;
    this.selectedSize = params.selectedSize;
    this.agreedCoins = params.storeCouponInfo?.coupon?.couponCoins;
    this.pickupSearch = new PickupSearch(params.couponTypeId);
    makeAutoObservable(
      this,
      { rootStore: false, params: false, selectedPickupPoint: observableRef },
      { autoBind: true },
    );
  }

  /** The details as they are checked and sent. */
  get tidyDetails(): DeliveryFormStore['details'] {
    return tidyDetails(this.details);
  }

  get isSelfService(): boolean {
    return Boolean(this.rootStore.userInfoStore.isSelfServiceSegment);
  }

  /** Where the product goes. The self-service form always asks for a postal address. */
  get destination(): 'address' | 'pickupPoint' | 'shippingPoint' {
    if (this.isSelfService) return 'address';
    if (this.params.activationType === activationTypeCodes.PICK_UP) return 'pickupPoint';
    return this.params.activationTypeAttributes?.isFromShippingPointsList ? 'shippingPoint' : 'address';
  }

  get isPointChosen(): boolean {
    return Boolean(this.selectedPickupPoint || this.selectedShippingPointFromList);
  }

  /** After a refusal that names no field, the same details are not sent again. */
  get isLocked(): boolean {
    return this.errorMessage === t('DeliveryForm:errorMessageGeneral');
  }

  get colorPickerOptions() {
    return toPickerOptions(this.params.activationTypeAttributes?.colors);
  }

  get sizePickerOptions() {
    return toPickerOptions(this.params.activationTypeAttributes?.sizes);
  }

  get shippingPointFromListPickerOptions() {
    return toPickerOptions(this.params.activationTypeAttributes?.shippingPointsFromList);
  }

  onMount() {
    void this.load.run();
  }

  setDeliveryFormData(saved: SavedDeliveryDetails) {
    const filled = Object.fromEntries(
      Object.entries(saved).flatMap(([name, value]) => (value ? [[name, `${value}`]] : [])),
    );
    this.details = saved.city && saved.street ? filled : { ...filled, ...WITHOUT_STREET };
  }

  /** Takes a typed text. An emptied field says at once that it is needed; the full rules wait for the purchase. */
  setDetail(field: DeliveryDetail, text: string) {
    this.details[field] = text;
    if (!this.isSelfService) {
      this.errorMessage = text ? null : t('DeliveryForm:errorMessageRequired');
      return;
    }
    this.clearError();
    if (field === 'userName') this.inputErrorName = text ? null : t('DeliveryForm:input.error.name');
    else if (field === 'email') this.inputErrorEmail = text ? null : t('DeliveryForm:input.error.email');
    else if (field !== 'phone' && field !== 'comment')
      this.errorMessage = text ? null : t('DeliveryForm:input.error.common');
  }

  setStreet(selection?: { street: string; city: string }) {
    if (selection) this.details = { ...this.details, street: selection.street, city: selection.city };
    this.errorMessage = selection ? null : t('DeliveryForm:errorMessageRequired');
  }

  /** An address was searched for within its country, so it does not move to another one. */
  setCountry({ name, code }: { name: string; code: string }) {
    if (this.details.country && this.details.country !== name) this.details.address = '';
    this.details.country = name;
    this.countryCode = code;
    if (this.isLocked) this.clearError();
  }

  /** The parts of an older address must not travel beside the new one. */
  setAddress(address: string) {
    this.details = { ...this.details, ...WITHOUT_STREET, address };
    this.clearError();
  }

  openPickupModal() {
    this.isModalChooseCollectionPointVisible = true;
  }

  closePickupModal() {
    this.isModalChooseCollectionPointVisible = false;
  }

  setSelectedPickupPoint(point: PickupPoint) {
    this.selectedPickupPoint = point;
    this.pickupCompany = this.pickupSearch.pickupCompany;
    this.clearError();
    this.closePickupModal();
  }

  setIsModalSelectShippingPointFromList(isVisible: boolean) {
    this.isModalSelectShippingPointFromList = isVisible;
  }

  setSelectedShippingPoint(point: string) {
    this.selectedShippingPointFromList = point;
    this.isModalSelectShippingPointFromList = false;
    this.clearError();
  }

  toggleIsSaveValue() {
    this.isSave = !this.isSave;
  }

  clearError() {
    this.errorMessage = null;
  }
}

export const [DeliveryFormStoreProvider, useDeliveryFormStore] = createStoreContext(
  (rootStore, { params }: { params: DeliveryFormParams }) => new DeliveryFormStore(rootStore, params),
);
