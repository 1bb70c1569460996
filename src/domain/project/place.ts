import type { ServerText } from '@/core/records';

interface Town {
  city?: ServerText;
  area?: ServerText;
  country?: ServerText;
  google_address?: ServerText;
}

/** The address as the client picked it stands in only where none of the parts is known. */
export function placeText({ city, area, country, google_address }: Town) {
  if ((city ?? area ?? country ?? null) === null) return google_address ?? '';
  const before = [city, area].map((part) => (part ? `${part}, ` : ''));
  return before.join('') + (country ?? '');
}
