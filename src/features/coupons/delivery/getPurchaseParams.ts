/*
 * Turns the state of the delivery form into the parameters of a purchase. The recipient and
 * address come from store.tidyDetails, not from the text as typed; the rest comes from the store's
 * choices and the params of the form. getDeliveryInfo picks one shape for the destination, and
 * getPurchaseParams wraps it with the coupon, the location and the wish to save.
 */
import type { DeliveryInfo, PurchaseParams } from '../purchase/contract';
import type { DeliveryFormStore } from './DeliveryFormStore';

/** The address as one text, in the layout that the server hands to the courier. */
function getFullAddress({ tidyDetails, isSelfService }: DeliveryFormStore): string {
  // Missing parts become empty texts, so "undefined" never gets into the address, and the commas
  // keep their places. The apartment has no default because it is tested before use.
  const { city = '', zipCode = '', street = '', houseNumber = '', apartment } = tidyDetails;
  // For self-service, city Riga, zip code 1010, street Main, house 12 and apartment 4 give
  // "Riga,1010,Main,12 apartment: 4 ". Without an apartment the text ends in "12 ", with the
  // space.
  return isSelfService
    ? `${city},${zipCode},${street},${houseNumber} ${apartment ? `apartment: ${apartment} ` : ''}`
    : `${city},${street},${houseNumber} ${apartment ? `, מספר דירה:${apartment} ` : ''}`;
}

function getDeliveryInfo(store: DeliveryFormStore): DeliveryInfo {
  const { selectedShippingPointFromList: shippingPoint, selectedPickupPoint } = store;
  const { userName, phone, email, city, street, houseNumber, apartment, address, country, zipCode, comment } =
    store.tidyDetails;
  const recipient = { userName, email, phone };
  const product = { color: store.selectedColor, size: store.selectedSize };
  const home = { ...recipient, ...product, fullAddress: getFullAddress(store), city, street, houseNumber, apartment };

  // The first case that fits decides: self-service ignores any chosen point, and a shipping point
  // goes before a pick-up point. With neither, the home address is sent.
  if (store.isSelfService) return { ...home, address, country, zipCode, comment };
  if (shippingPoint) return { ...recipient, ...product, isShippingPointFromList: true, fullAddress: shippingPoint };
  // The fields of the chosen point are spread as they are; colour and size come after them and win
  // if a name occurs in both.
  if (selectedPickupPoint) return { ...recipient, ...selectedPickupPoint, pickupType: store.pickupCompany, ...product };
  return home;
}

/** What tells the server how the product reaches the user, whether it is paid in coins or in money. */
export function getPurchaseParams(store: DeliveryFormStore): PurchaseParams {
  const { couponTypeId, activationType, selectedDeliveryMethod, dremwellChallengeId, storeCouponInfo } = store.params;
  return {
    couponTypeId,
    locationCoord: store.rootStore.userInfoStore.locationCoord,
    extra: {
      deliveryInfo: getDeliveryInfo(store),
      activationType,
      selectedDeliveryMethod,
      personalDetails: storeCouponInfo?.personalDetails.confirmed,
    },
    isSaveDeliveryInfo: store.isSave,
    dremwellChallengeId: store.isSelfService ? undefined : dremwellChallengeId,
  };
}
