import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { getFailureText } from '@/core/toast/showFailureToast';
import { tidyText } from '@/core/validation/tidyText';
import { pickupErrorCodes } from '../contract';

/** The search for the courier's pick-up points in a city. */
export class PickupSearch {
  citySearch = '';
  /** The last search had a city to look in. */
  private hasOutcome = false;

  private readonly load = new Load('searchCollectionPoints deliveryForm', (city: string) =>
    httpCall('screens/deliveryPickup/getPickupPointsHFD', { city, couponTypeId: this.couponTypeId }),
  );

  constructor(private readonly couponTypeId: number) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  private get answer() {
    return this.hasOutcome && this.load.status === 'ready' ? this.load.data : undefined;
  }

  get isFetchingPickupPoints() {
    return this.load.isFetching;
  }

  get pickupPoints() {
    return this.answer?.errorCode ? undefined : this.answer?.extra?.pickupPoints;
  }

  get pickupCompany() {
    return this.answer?.extra?.pickupCompany;
  }

  get pickupErrorMessage(): string | null {
    const errorCode = this.answer?.errorCode;
    if (errorCode === pickupErrorCodes.ERROR_LOCATION_NOT_FOUND || this.pickupPoints?.length === 0)
      return t('DeliveryForm:errorMessageLocationNotFound');
    if (this.hasOutcome && this.load.status === 'failed')
      return getFailureText(this.load.error, 'DeliveryForm:errorMessagePickupGeneral');
    return errorCode ? t('DeliveryForm:errorMessagePickupGeneral') : null;
  }

  setCitySearch(text: string) {
    this.citySearch = text;
  }

  /** Drops the last outcome, and searches unless the field is empty. Never rejects. */
  async searchCollectionPoints() {
    this.load.cancel();
    const city = tidyText(this.citySearch);
    this.hasOutcome = city !== '';
    if (this.hasOutcome) await this.load.run(city);
  }

  /** Searches again after a failure, for a user who has a connection again. */
  catchUp() {
    if (this.hasOutcome && this.load.status === 'failed') void this.searchCollectionPoints();
  }
}
