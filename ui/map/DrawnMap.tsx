import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapProps } from '../../platform/map';
import type { LatLng } from '../../platform/position';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { palette } from '../theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, SHADOW, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { MapGround } from './MapGround';
import { ScaleBar } from './ScaleBar';
import { useMapRegion } from './useMapRegion';

/** Draws a simple map with the markers, for platforms without a system map. Works without a network. */
export function DrawnMap({ region, markers, customer, onCalloutPress }: MapProps) {
  const [size, setSize] = useState({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT });
  const { shown, zoom, panHandlers } = useMapRegion(region, size);
  const [opened, setOpened] = useState<string | null>(null);
  const callout = markers.find(({ id }) => id === opened);
  const at = ({ latitude, longitude }: LatLng) => ({
    left: ((longitude - shown.longitude) / shown.longitudeDelta + 0.5) * size.width,
    top: ((shown.latitude - latitude) / shown.latitudeDelta + 0.5) * size.height,
  });
  /**
   * Returns the position of a marker's callout. If the marker is near the left or right edge of the map, the callout
   * moves inwards so that it is fully visible.
   */
  const bubbleAt = (place: LatLng) => {
    const { left, top } = at(place);
    const room = BUBBLE / 2 + 8;
    return { top, left: Math.min(Math.max(left, room), size.width - room) };
  };
  /**
   * Returns true if a place is in the visible part of the map. Only these places get markers, because a browser would
   * scroll the page if a marker outside received the keyboard focus.
   */
  const isInView = ({ latitude, longitude }: LatLng) =>
    Math.abs(latitude - shown.latitude) < shown.latitudeDelta / 2 &&
    Math.abs(longitude - shown.longitude) < shown.longitudeDelta / 2;
  return (
    <View
      {...panHandlers}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={styles.map}
    >
      <Touchable
        role="none"
        pressedOpacity={1}
        onPress={() => setOpened(null)}
        style={StyleSheet.absoluteFill}
      >
        <MapGround region={shown} {...size} />
      </Touchable>
      {customer && <View style={[styles.customer, at(customer)]} />}
      {markers
        .filter(({ place }) => isInView(place))
        .map(({ id, place, title, picture }) => (
          <View key={id} style={[styles.place, at(place)]}>
            <Touchable label={title} hitSlop={6} onPress={() => setOpened(id)}>
              {picture}
            </Touchable>
          </View>
        ))}
      {callout && isInView(callout.place) && (
        <View style={[styles.place, styles.above, bubbleAt(callout.place)]}>
          <Touchable
            label={`Open ${callout.title}`}
            onPress={() => onCalloutPress(callout.id)}
            style={styles.callout}
          >
            <VynText size="xxs" fontStyle="semiBold" numberOfLines={2} style={styles.title}>
              {callout.title}
            </VynText>
            <Icon name="chevron-right" size={18} color={THEME.text_gray} />
          </Touchable>
        </View>
      )}
      <View style={styles.zoom}>
        <Touchable label="Zoom in" onPress={() => zoom(0.5)} style={styles.button}>
          <Icon name="add" size={20} />
        </Touchable>
        <Touchable label="Zoom out" onPress={() => zoom(2)} style={styles.button}>
          <Icon name="remove" size={20} />
        </Touchable>
        <ScaleBar region={shown} height={size.height} />
      </View>
    </View>
  );
}

const DOT = 18;
const BUBBLE = 200;
const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: palette.line },
  customer: {
    position: 'absolute',
    width: DOT,
    height: DOT,
    marginLeft: -DOT / 2,
    marginTop: -DOT / 2,
    borderWidth: 3,
    borderColor: palette.white,
    borderRadius: DOT / 2,
    backgroundColor: palette.blue,
    ...SHADOW.level_1,
  },
  // Aligns a marker above its coordinates, so that the tip of the marker points at them.
  place: { position: 'absolute', width: 0, height: 0, alignItems: 'center', justifyContent: 'flex-end' },
  above: { paddingBottom: 36 },
  callout: {
    width: BUBBLE,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.s,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_3,
  },
  title: { flex: 1 },
  // The page with the map must leave space for the zoom buttons on the left.
  zoom: { position: 'absolute', left: 8, top: '42%', gap: DIMENSIONS.SPACING.s },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
});
