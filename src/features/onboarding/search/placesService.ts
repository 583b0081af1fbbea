import { httpClient } from '@/core/server/httpClient';
import { getErrorMessage } from '@/core/server/httpErrors';
import { settings } from '@/platform/settings';

const GOOGLE_PLACES_URL = 'https://maps.googleapis.com/maps/api/place/';

export interface AddressOffer {
  place_id: string;
  description: string;
}

/** Whether this build can search for addresses. */
export const isPlacesAvailable = () => Boolean(settings.GOOGLE_API_KEY);

// Not `httpRequest`: the vendor must not get our device headers.
async function ask<Answer>(service: string, query: Record<string, string | undefined>): Promise<Answer> {
  const url = `${settings.PLACES_URL ?? GOOGLE_PLACES_URL}${service}/json`;
  // Parcels are addressed in English, whatever the app's language.
  const params = { ...query, key: settings.GOOGLE_API_KEY, language: 'en' };
  const { data } = await httpClient.get<Answer & { status: string }>(url, { params }).catch((error: unknown) => {
    // The client's own error holds the address with the key, and would carry it into the log.
    throw new Error(getErrorMessage(error));
  });
  if (data.status !== 'OK' && data.status !== 'ZERO_RESULTS')
    throw new Error(`The places service answered ${data.status}`);
  return data;
}

/** The addresses that a text may be the beginning of, in one country or in all. */
export async function getAddressOffers(input: string, countryCode?: string | null): Promise<AddressOffer[]> {
  const components = countryCode ? `country:${countryCode}` : undefined;
  return (await ask<{ predictions: AddressOffer[] }>('autocomplete', { input, components })).predictions;
}

export const getPlaceDetails = ({ place_id }: AddressOffer) => ask<{ result: object }>('details', { place_id });
