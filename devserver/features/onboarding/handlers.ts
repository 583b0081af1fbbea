/*
 * Handles where a member lives: when the location and city prompts were shown, whether to offer a
 * nearby city's programme, and the searches for cities and streets. Prompt times go into the
 * member's location record, while the searches and the nearby check only read the fixed lists in
 * `places`. A city search hands out place ids, and `setCityByPlaceId` turns one back into a city
 * for `moveToCity`, which answers 400 if none fits.
 */
import type { LocationCoord } from '@/core/user/fields/phone';
import { defineFeature } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { locationRecordOf, moveToCity } from './locationRecord';
import { CITIES, type City, matches, STREETS } from './places';
import { PLACES_KEY, placesVendor } from './placesVendor';

/** About five kilometres. */
const CITY_RADIUS_DEGREES = 0.05;
const MOST_STREETS = 20;

/**
 * Used both to hand out an id and to recognise it, so the two stay in step: city 5000 is
 * `place-5000`.
 */
const placeIdOf = ({ cityId }: City) => `place-${cityId}`;

/**
 * Treats degrees as a flat plane. From a centre of 32.55, 35.05 the point 32.57, 35.08 is about
 * 0.036 away and near; 32.60, 35.10 is about 0.071 away and not.
 */
function isNear(one: LocationCoord, other: LocationCoord): boolean {
  return Math.hypot(one.latitude - other.latitude, one.longitude - other.longitude) <= CITY_RADIUS_DEGREES;
}

export const onboarding = defineFeature({
  signedIn: {
    setlocationpopupshownat(report, { world, member }) {
      const shownAt = world.now().toISO();
      const record = locationRecordOf(member);
      record.modalLocationShownAt = shownAt;
      // A request without a report counts as not coming from a screen.
      record.newModalLocationShownAt = { shownAt, isFromScreen: report?.isFromScreen ?? false };
      return null;
    },

    setcitypopupshownat(_params, { world, member }) {
      locationRecordOf(member).cityPopupShownAt = world.now().toISO();
      return null;
    },

    'screens/home/getIsShowModalCity'({ locationCoord }, { world, language }) {
      // Without a position no city is found, and the answer is not to show the modal.
      const city = CITIES.find(
        ({ programme }) => programme && locationCoord && isNear(programme.centre, locationCoord),
      );
      if (!city?.programme) return { isShowModal: false };
      // The 240 by 150 of the image fits its ratio of 1.6, so change them together.
      return {
        isShowModal: true,
        segmentId: city.programme.segmentId,
        segmentName: city.name[language],
        cityId: city.cityId,
        image: pictureUrl(world, { of: ['cityscape', 'round-pushpin'], tone: 'sky', ratio: 1.6 }),
        imageWidth: 240,
        imageHeight: 150,
      };
    },

    'screens/chooseCity/setCityByPlaceId': ({ placeId }, call) =>
      moveToCity(CITIES.find((city) => placeIdOf(city) === placeId)?.cityId, call),

    'screens/searchStreet/getSearchStreetResult'({ searchText }, { language }) {
      // Street and city names in all languages are searched together, so `herzl haifa` finds only
      // `4000-Herzl`. `herzl` alone finds 28: that street in 18 cities, and the ten other streets
      // of Herzliya, whose name contains the word. The first 20 are sent.
      const streetsArray = CITIES.flatMap(({ cityId, name }) =>
        STREETS.filter((street) => matches(searchText, [street, name].flatMap(Object.values))).map((street) => ({
          id: `${cityId}-${street.en}`,
          street: street[language],
          city: name[language],
          fullText: [street[language], name[language]].join(language === 'ar' ? '، ' : ', '),
        })),
      );
      return { isSuccess: true, streetsArray: streetsArray.slice(0, MOST_STREETS) };
    },
  },

  // Sign-up searches for a city before there is an account.
  open: {
    'screens/chooseCity/getCitySearchResults': ({ text }, { language }) => ({
      searchResults: CITIES.filter(({ name }) => matches(text, Object.values(name))).map((city) => ({
        placeId: placeIdOf(city),
        name: city.name[language],
      })),
    }),
  },

  vendors: placesVendor,
  // `placesVendor` compares each request with this same key, so the client must get it from here.
  settings: ({ origin }) => ({ GOOGLE_API_KEY: PLACES_KEY, PLACES_URL: `${origin}/vendors/places/` }),
});
