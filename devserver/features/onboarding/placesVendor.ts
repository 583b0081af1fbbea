/*
 * Answers autocomplete and details requests for addresses from fixed lists. No state is kept
 * between the two: the place id is the address text itself, and the details route returns it as
 * the formatted address.
 */
import type { Hono } from 'hono';
import { CITIES, matches, STREETS } from './places';

export const PLACES_KEY = 'development-places-key';

const MOST_OFFERS = 5;

const ABROAD = {
  US: [
    'Market Street, San Francisco, CA, USA',
    'Maple Avenue, Austin, TX, USA',
    'Main Street, Boston, MA, USA',
    'Broadway, New York, NY, USA',
  ],
  GB: ['Market Street, Manchester, UK', 'Baker Street, London, UK', 'High Street, Oxford, UK'],
  DE: ['Marktstraße, Hamburg, Germany', 'Hauptstraße, Berlin, Germany'],
};

/**
 * Keyed by country code in capitals. `IL` pairs each street with each city, 18 times 11 or 198
 * addresses, in English only.
 */
const ADDRESSES: Record<string, string[]> = {
  ...ABROAD,
  IL: CITIES.flatMap((city) => STREETS.map((street) => `${street.en} Street, ${city.name.en}, Israel`)),
};

const countryNames = new Intl.DisplayNames('en', { type: 'region' });

/** Any house number is taken to exist, and in the other countries any street. */
function offersFor(input: string, countryCode: string | undefined) {
  const houseNumber = /\d+/.exec(input)?.[0];
  // Digits are taken out because the lists hold no house numbers and would not match them. `12
  // Baker` searches for `Baker` and gives `12 Baker Street, London, UK`.
  const street = input.replaceAll(/\d/g, '').trim();
  const code = countryCode?.toUpperCase();
  // A country without a list echoes the input: `5 Rue Haute` with `fr` becomes `5 Rue Haute,
  // France`. With no country, all lists are searched together.
  const known = code
    ? (ADDRESSES[code] ?? [`${street || 'Main Street'}, ${countryNames.of(code)}`])
    : Object.values(ADDRESSES).flat();
  return known
    .filter((address) => matches(street, [address]))
    .slice(0, MOST_OFFERS)
    .map((address) => (houseNumber ? `${houseNumber} ${address}` : address))
    .map((description) => ({ place_id: description, description }));
}

/** Stands in for the places autocomplete. */
export function placesVendor(routes: Hono): void {
  // Registered before the routes, since Hono runs handlers in the order they are added.
  routes.use('/places/*', async (context, next) =>
    context.req.query('key') === PLACES_KEY ? next() : context.json({ status: 'REQUEST_DENIED' }),
  );
  routes.get('/places/autocomplete/json', (context) => {
    const { input = '', components } = context.req.query();
    const predictions = offersFor(input, components?.replace('country:', ''));
    return context.json({ status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
  });
  routes.get('/places/details/json', (context) =>
    context.json({ status: 'OK', result: { formatted_address: context.req.query('place_id') } }),
  );
}
