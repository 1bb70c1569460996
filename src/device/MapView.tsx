import { useRef, useState, type ReactElement } from 'react';
import { StyleSheet, type LayoutChangeEvent } from 'react-native';
import Map, { Marker } from 'react-native-maps';

import {
  sectionAround,
  sectionOf,
  ZOOM,
  type Region,
  type Section,
  type Size,
  type Spot,
} from './mapSection';
import { platform } from './platform';

export interface MapMarker extends Spot {
  id: string;
  /** For people who can't see where it is. */
  label: string;
}

export interface MapViewProps {
  /** What it opens on, with so many degrees around it. Later changes don't move it. */
  start: Spot;
  span: number;
  /** A pin that shows its title when it is pressed. */
  pin?: Spot & { title: string };
  markers: MapMarker[];
  /** How each of them looks. Phones make one picture of it. */
  drawing: ReactElement;
  onPress: (id: string) => void;
  /** Another place was pressed than this marker. */
  onLeave: (id: string) => void;
  /** What is seen, from the beginning and at each change. */
  onMove: (section: Section, size: Size) => void;
}

const coordinateOf = ({ lat, lng }: Spot) => ({ latitude: lat, longitude: lng });

/** The phone's own map. */
export function MapView({ start, span, pin, markers, drawing, onPress, onLeave, onMove }: MapViewProps) {
  const [first] = useState({ ...coordinateOf(start), latitudeDelta: span, longitudeDelta: span });
  const shown = useRef<{ size?: Size; region?: Region }>({});

  function tell({ size, region }: typeof shown.current) {
    shown.current = { size, region };
    if (!size) return;
    // The map itself says nothing before it has moved.
    onMove(region ? sectionOf(region, size, platform === 'android') : sectionAround(start, span, size), size);
  }
  const move = (region: Region) => tell({ ...shown.current, region });
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    tell({ ...shown.current, size: nativeEvent.layout });

  return (
    <Map
      initialRegion={first}
      minZoomLevel={ZOOM.farthest}
      maxZoomLevel={ZOOM.nearest}
      zoomControlEnabled={false}
      toolbarEnabled={false}
      // What stands over the map is placed as if north were up.
      rotateEnabled={false}
      pitchEnabled={false}
      moveOnMarkerPress={false}
      userInterfaceStyle="light"
      onLayout={measure}
      onRegionChange={move}
      onRegionChangeComplete={move}
      style={StyleSheet.absoluteFill}
    >
      {pin && <Marker coordinate={coordinateOf(pin)} title={pin.title} tracksViewChanges={false} />}
      {markers.map((marker) => (
        <Marker
          key={marker.id}
          coordinate={coordinateOf(marker)}
          // iPhones put the middle there by themselves.
          anchor={{ x: 0.5, y: 0.5 }}
          tracksViewChanges={false}
          onPress={() => onPress(marker.id)}
          onDeselect={() => onLeave(marker.id)}
        >
          {drawing}
        </Marker>
      ))}
    </Map>
  );
}
