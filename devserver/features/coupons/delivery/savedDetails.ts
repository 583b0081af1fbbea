import type { SavedDeliveryDetails } from '@/features/coupons/delivery/contract';
import type { DeliveryInfo } from '@/features/coupons/purchase/contract';
import type { Member } from '../../../people/members';
import { slice } from '../../../world';

/** What a member asked to keep for their next order. */
export const savedDetailsOf = slice((_member: Member): SavedDeliveryDetails => ({}));

/** Keeps the recipient of an order, and its address unless that is a courier's or a shop's. */
export function saveDetails(member: Member, info: DeliveryInfo): void {
  const { userName, phone, email, country, zipCode, address, city, street, houseNumber, apartment, comment } = info;
  const isOwnAddress = !info.pickupName && !info.isShippingPointFromList;
  const place = isOwnAddress && { country, zipCode, address, city, street, houseNumber, apartment, comment };
  Object.assign(savedDetailsOf(member), { userName, phone, email }, place);
}
