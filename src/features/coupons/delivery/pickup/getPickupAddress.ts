import type { PickupPoint } from '../contract';

export const getPickupAddress = ({ street, house, city }: PickupPoint) => `${street} ${house}, ${city}`;
