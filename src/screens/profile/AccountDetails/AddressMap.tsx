/*
 * Shows a small map with a pin at the seller's address. A place that was just picked goes before
 * the stored coordinates, and without either no map is drawn. The map is for looking at: its
 * callbacks do nothing.
 */
import { StyleSheet, View } from 'react-native';

import type { SellerDetails } from '@/core/records';
import { MapView } from '@/device/MapView';
import { readPlace, type PlaceEntry } from '@/domain/place';

interface Props {
  entry: PlaceEntry;
  seller: SellerDetails;
}

/** Degrees around an address that is stored, and around one that was just picked. */
const SPAN = { stored: 0.0122, picked: 0.0922 };

/**
 * Turns either source into one shape: coordinates, a title for the pin and a span. A picked place
 * is shown with a span about seven times as wide as a stored one.
 */
function spotOf({ place, stored }: PlaceEntry, seller: SellerDetails) {
  if (place) {
    const { city, state, country } = readPlace(place);
    return { ...place.geometry.location, title: `${city}, ${state} ${country}`, span: SPAN.picked };
  }
  const { lat, lng, city, area, country } = seller;
  if (!stored || !lat || !lng) return undefined;
  const title = `${city ?? ''}, ${area ?? ''} ${country ?? ''}`;
  return { lat, lng, title, span: SPAN.stored };
}

/** Shows where the mailing address is, so that a wrong one is noticed. */
export function AddressMap({ entry, seller }: Props) {
  // The coordinates are also the map's key, so picking another place mounts a new map that starts
  // there.
  const spot = spotOf(entry, seller);
  if (!spot) return null;
  return (
    <View style={styles.map}>
      <MapView
        key={`${spot.lat} ${spot.lng}`}
        start={spot}
        span={spot.span}
        pin={spot}
        markers={[]}
        drawing={<View />}
        onPress={ignore}
        onLeave={ignore}
        onMove={ignore}
      />
    </View>
  );
}

function ignore() {}

const styles = StyleSheet.create({
  map: { height: 200, marginTop: 16, borderRadius: 6, overflow: 'hidden' },
});
