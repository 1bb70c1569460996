import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { gridOf } from './browserMap';
import { pointOf, sectionAround, type Section, type Size } from './mapSection';
import type { MapViewProps } from './MapView';
import { useMapTouch } from './useMapTouch';

/** A map of our own, without streets or towns: what stands on it can be found, moved and pressed. */
export function MapView(props: MapViewProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View style={styles.map} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size && <Sheet {...props} size={size} />}
    </View>
  );
}

interface SheetProps extends MapViewProps {
  size: Size;
}

function Sheet({ start, span, pin, markers, drawing, onPress, onLeave, onMove, size }: SheetProps) {
  const [section, setSection] = useState<Section>(() => sectionAround(start, span, size));
  const [pressed, setPressed] = useState<string>();

  const tell = useEffectEvent(onMove);
  useEffect(() => tell(section, size), [section, size]);

  function press(id: string | undefined) {
    if (pressed && pressed !== id) onLeave(pressed);
    if (id && id !== PIN) onPress(id);
    setPressed(id);
  }
  const touch = useMapTouch(size, setSection, () => press(undefined));

  const grid = gridOf(section, size);
  const placed = (spot: MapViewProps['start']) => {
    const { x, y } = pointOf(section, size, spot);
    const isSeen = Math.abs(x - size.width / 2) < size.width && Math.abs(y - size.height / 2) < size.height;
    return isSeen && [styles.placed, { left: x, top: y }];
  };

  return (
    <View {...touch} role="group" aria-label="Map" style={styles.sheet}>
      {grid.across.map(({ at, name }) => (
        <View key={name} style={[styles.across, { top: at }]}>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
      {grid.down.map(({ at, name }) => (
        <View key={name} style={[styles.down, { left: at }]}>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
      {markers.map((marker) => {
        const place = placed(marker);
        return (
          place && (
            <Pressable
              key={marker.id}
              accessibilityRole="button"
              accessibilityLabel={marker.label}
              onPress={() => press(marker.id)}
              style={place}
            >
              {drawing}
            </Pressable>
          )
        );
      })}
      {pin && placed(pin) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={pin.title}
          onPress={() => press(PIN)}
          style={placed(pin)}
        >
          <View style={styles.place}>
            {pressed === PIN && <Text style={styles.title}>{pin.title}</Text>}
            <View style={styles.pin} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

const PIN = 'pin';
const LINE = '#d9e0d9';

const styles = StyleSheet.create({
  // What is merely hidden, a browser scrolls to when it gets the focus.
  map: { ...StyleSheet.absoluteFill, backgroundColor: '#f1f4ef', overflow: 'clip' } as object,
  sheet: { flex: 1, touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object,
  across: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: LINE },
  down: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: LINE },
  name: { position: 'absolute', left: 4, top: 2, width: 80, fontSize: 10, color: '#8a948a' },
  // Around its place, whatever its size.
  placed: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  // Its point stands there.
  place: { width: 30, height: 60, alignItems: 'center', paddingTop: 3 },
  pin: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderBottomRightRadius: 0,
    borderWidth: 7,
    borderColor: '#d93025',
    backgroundColor: '#7c130c',
    transform: [{ rotate: '45deg' }],
  },
  title: {
    position: 'absolute',
    bottom: 62,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    fontSize: 14,
    backgroundColor: 'white',
    whiteSpace: 'nowrap',
  } as object,
});
