import { config } from '@/core/config';
import { ShowMessage } from '@/core/notices';
import { PATIENCE } from '@/core/patience';
import { inPlainLetters, type Place } from '@/domain/place';

export interface Suggestion {
  place_id: string;
  description: string;
}

async function ask(path: string, parameters: Record<string, string>, signal: AbortSignal) {
  const all = { ...parameters, key: config.google_places_api_key, language: 'en' };
  const query = Object.entries(all).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  try {
    const response = await fetch(`${config.placesUrl}/${path}/json?${query.join('&')}`, {
      signal: AbortSignal.any([signal, AbortSignal.timeout(PATIENCE)]),
    });
    const reply = await response.json();
    if (reply.status === 'OK' || reply.status === 'ZERO_RESULTS') return reply;
    throw new Error(`The places service answered ${reply.status ?? response.status}`);
  } catch (error) {
    if (!signal.aborted) ShowMessage.consoleError(error);
    return undefined;
  }
}

/** Nothing when the service can't be reached. */
export async function suggestPlaces(input: string, signal: AbortSignal): Promise<Suggestion[] | undefined> {
  const found: Suggestion[] | undefined = (await ask('autocomplete', { input }, signal))?.predictions;
  return found?.map((its) => ({ ...its, description: inPlainLetters(its.description) }));
}

/** Nothing when the details can't be had. */
export async function fetchPlace(
  { place_id, description }: Suggestion,
  signal: AbortSignal,
): Promise<Place | undefined> {
  const { address_components, geometry } = (await ask('details', { place_id }, signal))?.result ?? {};
  return address_components && geometry?.location
    ? { description, address_components, geometry: { location: geometry.location } }
    : undefined;
}
