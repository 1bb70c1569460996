import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pointOf, type Section, type Size, type Spot } from '@/device/mapSection';
import { MapView, type MapMarker } from '@/device/MapView';

import { Callout } from './Callout';

interface Props {
  /** What it opens on, with so many degrees around it. Later changes don't move it. */
  start: Spot;
  span?: number;
  /** A pin that shows its title when it is pressed. */
  pin?: Spot & { title: string };
  markers?: MapMarker[];
  /** How each marker looks, and how far it reaches from its middle. */
  drawing: ReactElement;
  reach: number;
  onPress?: (id: string) => void;
  /** What opens over a marker that was pressed. */
  callout: (id: string) => ReactNode;
  calloutWidth: number;
  /** How much of its foot a button floats over: callouts stand above. */
  covered: number;
}

/**
 * The phone's map with callouts of our own. Those of the phones differ: Android makes a picture of them, in which
 * no button can be pressed and nothing changes any more.
 */
export function PlacesMap({
  start,
  span = 0.05,
  pin,
  markers = [],
  drawing,
  reach,
  onPress,
  callout,
  calloutWidth,
  covered,
}: Props) {
  const [seen, setSeen] = useState<{ section: Section; size: Size }>();
  const [pressed, setPressed] = useState<string>();
  const marker = markers.find(({ id }) => id === pressed);

  return (
    <View style={styles.map}>
      <MapView
        start={start}
        span={span}
        pin={pin}
        markers={markers}
        drawing={drawing}
        onPress={(id) => {
          setPressed(id);
          onPress?.(id);
        }}
        onLeave={(id) => setPressed((now) => (now === id ? undefined : now))}
        onMove={(section, size) => setSeen({ section, size })}
      />
      {marker && seen && (
        <Callout
          key={marker.id}
          at={pointOf(seen.section, seen.size, marker)}
          reach={reach}
          map={{ ...seen.size, height: seen.size.height - covered }}
          width={calloutWidth}
        >
          {callout(marker.id)}
        </Callout>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1, overflow: 'hidden' } });
