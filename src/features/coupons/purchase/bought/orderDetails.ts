import { formatList } from '@/core/format/list';
import { formatPhone } from '@/core/format/phone';
import { isolate } from '@/core/format/range';
import { getLanguage } from '@/core/i18n/locale';
import { setApart } from '@/core/i18n/placeholders';
import { t } from '@/core/i18n/t';
import type { DeliveryInfo } from '../contract';
import type { Detail } from './DetailRows';

export const getPickupName = (info: DeliveryInfo) => info.pickupName || info.selectedPickupPoint?.pickupName;

/** Each part in its own direction: a street abroad begins with its number. */
const list = (...parts: (string | undefined)[]) =>
  formatList(parts.flatMap((part) => (part ? setApart(part, getLanguage()) : [])));

const inOrder = (digits: string | null | undefined) => digits && isolate(digits);

function getAddress(info: DeliveryInfo) {
  const { street, houseNumber, house, apartment, city, address, country, zipCode, fullAddress } = info;
  // Whoever lives in a house abroad has entered a 0, since the form needs something.
  const flat =
    apartment && apartment !== '0'
      ? t('DeliveryForm:ModalCouponPurchaseSuccessful.apartment', { apartment })
      : undefined;
  // A place that was searched for mostly ends with its country.
  if (address) return list(address, flat, zipCode, country && address.endsWith(country) ? undefined : country);
  // The server's one-line address is made for the courier, so the parts read better where there are any.
  if (street) return list([street, houseNumber || house].filter(Boolean).join(' '), flat, city, zipCode, country);
  return fullAddress || list(city, country);
}

/** The lines of an order's summary, from its delivery details in any of their shapes. */
export function getOrderDetails(info: DeliveryInfo): Detail[] {
  const pickupName = getPickupName(info);
  return [
    { title: t('DeliveryForm:ModalCouponPurchaseSuccessful.orderId'), text: inOrder(info.orderId) },
    { title: t('DeliveryForm:ModalCouponPurchaseSuccessful.userName'), text: info.userName },
    { title: t('DeliveryForm:ModalCouponPurchaseSuccessful.pickupPoint'), text: pickupName },
    {
      title: t(
        info.isShippingPointFromList
          ? 'DeliveryForm:ModalCouponPurchaseSuccessful.shippingPoint'
          : 'DeliveryForm:ModalCouponPurchaseSuccessful.address',
      ),
      text: getAddress(info),
    },
    {
      title: t('DeliveryForm:ModalCouponPurchaseSuccessful.phone'),
      text: inOrder(pickupName ? formatPhone(info.phone) : info.phone),
    },
    { title: t('DeliveryForm:ModalCouponPurchaseSuccessful.email'), text: info.email },
    { title: t('couponInfoScreen:SelfService.colorAndSize.colorLabel'), text: info.color || info.selectedColor },
    { title: t('couponInfoScreen:SelfService.colorAndSize.sizeLabel'), text: info.size || info.selectedSize },
  ];
}
