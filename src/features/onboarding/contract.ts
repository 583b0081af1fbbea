import type { Acknowledgement } from '@/core/server/functions';
import type { LocationCoord } from '@/core/user/fields/phone';
import type { Segment } from '@/core/user/segment';

/** The id of the Pelvaro municipality. */
export const CITY_PELVARO = 70;

export interface LocationReport {
  /** A home has just opened the modal. */
  isFromScreen?: true;
  /** The user has answered it. */
  isFromModal?: true;
}

/** A nearby city that has a segment of its own. */
export interface CityOffer {
  segmentId: number;
  segmentName: string;
  cityId: number;
  image?: string;
  imageHeight?: number;
  imageWidth?: number;
}

export interface CityResult {
  placeId: string;
  name: string;
}

export interface Street {
  id: number | string;
  street: string;
  city: string;
  /** The street with its city. */
  fullText: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * The app asked for the location. Until the home's data gives the time back, as `modalLocationShownAt` and
     * `newModalLocationShownAt`, it asks again.
     */
    setlocationpopupshownat: { params: LocationReport | undefined; answer: Acknowledgement };
    setcitypopupshownat: { params: void; answer: Acknowledgement };
    'screens/home/getIsShowModalCity': {
      params: { locationCoord: LocationCoord | null };
      answer: { isShowModal: false } | ({ isShowModal: true } & CityOffer);
    };
    'screens/chooseCity/getCitySearchResults': {
      params: { text: string; sessionToken: string };
      answer: { searchResults: CityResult[] };
    };
    /** @changing */
    'screens/chooseCity/setCityByPlaceId': {
      params: { placeId: string; sessionToken: string };
      answer: { segment?: Segment | null; cityName: string };
    };
    'screens/searchStreet/getSearchStreetResult': {
      params: { searchText: string };
      answer: { isSuccess: true; streetsArray: Street[] } | { isSuccess: false };
    };
  }
}
