import { openMap } from '@/core/helpers';

import { BrowserConfirmation } from '../BrowserConfirmation';

interface Props {
  /** Asks while there is one. */
  place: string | undefined;
  onClose: () => void;
}

/** Asks before it leaves the app for a map. */
export function MapQuestion({ place, onClose }: Props) {
  function redirectTo(answer: string | undefined) {
    onClose();
    if (answer === 'openMap' && place) void openMap(place);
  }
  return (
    <BrowserConfirmation
      key={String(place)}
      visibility={place !== undefined}
      txt="openMap"
      txtToShow="Map"
      update={redirectTo}
    />
  );
}
