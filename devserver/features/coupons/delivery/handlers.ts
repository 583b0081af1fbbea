/*
 * Serves the order form with a member's details and lists pickup points in a city. The saved
 * details are spread last, so what an earlier order kept wins over the member's own phone and
 * email. Pickup points are not stored: each request builds them from the fixed shops and streets.
 */
import { pickupErrorCodes } from '@/features/coupons/delivery/contract';
import { defineFeature } from '../../../api/feature';
import type { Localized } from '../../../localized';
import { chance } from '../../../world';
import { CITIES, matches, STREETS } from '../../onboarding/places';
import { savedDetailsOf } from './savedDetails';

const SHOPS: Localized[] = [
  { en: 'The Corner Kiosk', he: 'הקיוסק בפינה', ar: 'كشك الزاوية' },
  { en: 'Vine Pharmacy', he: 'בית מרקחת הגפן', ar: 'صيدلية الكرمة' },
  { en: 'Olive Minimarket', he: 'מינימרקט הזית', ar: 'بقالة الزيتون' },
  { en: 'Station Lockers', he: 'הלוקרים בתחנה', ar: 'خزائن المحطة' },
  { en: 'Paper & Pen', he: 'נייר ועט', ar: 'ورقة وقلم' },
  { en: 'Boulevard Flowers', he: 'פרחי השדרה', ar: 'زهور الجادة' },
];

export const delivery = defineFeature({
  signedIn: {
    'screens/deliveryForm/getScreenData': (_params, { member, language }) => ({
      userName: member.name[language],
      phone: member.phone,
      email: member.email,
      ...savedDetailsOf(member),
    }),

    'screens/deliveryPickup/getPickupPointsHFD'({ city: text }, { language }) {
      // The text is compared with the city's names in all languages, whatever the caller's own.
      // Empty text skips the search and ends in the same refusal as an unknown place.
      const city = text && CITIES.find(({ name }) => matches(text, Object.values(name)));
      if (!city) return { errorCode: pickupErrorCodes.ERROR_LOCATION_NOT_FOUND };
      // The code joins city and shop: city 7 gives 70 to 75. The codes stay distinct between
      // cities only while there are at most ten shops.
      const pickupPoints = SHOPS.map((shop, index) => ({
        pickupName: shop[language],
        pickupCode: city.cityId * 10 + index,
        street: STREETS[index]?.[language] ?? '',
        house: String(1 + Math.floor(chance(city.cityId, index) * 80)),
        city: city.name[language],
        openingHours: '08:00-20:00',
      }));
      return { extra: { pickupCompany: 'HFD', pickupPoints } };
    },
  },
});
