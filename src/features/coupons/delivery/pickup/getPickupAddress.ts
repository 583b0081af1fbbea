/*
 * Joins street and house with a space, then lists them with the city.
 */
import { formatList } from '@/core/format/list';
import type { PickupPoint } from '../contract';

export const getPickupAddress = ({ street, house, city }: PickupPoint) => formatList([`${street} ${house}`, city]);
