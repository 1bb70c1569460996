import { useEffect, useState } from 'react';

import { suggestPlaces, type Suggestion } from './placesService';

/** Nobody is asked while the seller still types. */
const PAUSE = 300;

/** The places that fit what was typed; nothing until the service has answered. The newest answer counts. */
export function useSuggestions(text: string) {
  const [answer, setAnswer] = useState<{ text: string; found: Suggestion[] | undefined }>();

  useEffect(() => {
    if (!text.trim()) return;
    const leave = new AbortController();
    const timer = setTimeout(async () => {
      const found = await suggestPlaces(text, leave.signal);
      if (!leave.signal.aborted) setAnswer({ text, found });
    }, PAUSE);
    return () => {
      clearTimeout(timer);
      leave.abort();
    };
  }, [text]);

  return text.trim() ? answer : undefined;
}
