/*
 * Keeps the visible region in the state `shown`, which drags and animations both write. A drag
 * sets it directly on each move, while zooming and a new `region` go through `goTo`, which
 * animates from the region shown at that moment. Both handlers are created once and read the
 * latest values from a ref.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import type { Region } from '../../platform/map';

const DURATION = 350;

const between = (a: Region, b: Region, share: number): Region => ({
  latitude: a.latitude + (b.latitude - a.latitude) * share,
  longitude: a.longitude + (b.longitude - a.longitude) * share,
  latitudeDelta: a.latitudeDelta + (b.latitudeDelta - a.latitudeDelta) * share,
  longitudeDelta: a.longitudeDelta + (b.longitudeDelta - a.longitudeDelta) * share,
});

/**
 * Lets the customer drag and zoom a `DrawnMap`, and returns the visible region. If `region` changes, the map moves to
 * the new region.
 */
export function useMapRegion(region: Region, size: { width: number; height: number }) {
  const [shown, setShown] = useState(region);
  // `goTo` and the pan responder keep the variables of the first render. Without this ref, they
  // would start from an outdated region and size.
  const newest = useRef({ shown, size });
  newest.current = { shown, size };

  const [goTo] = useState(() => {
    let stop = () => {};
    return (target: Region) => {
      // Ends the previous animation first, because two running animations would both set the
      // region.
      stop();
      if (displayInfo.reducesMotion()) return setShown(target);
      const start = newest.current.shown;
      const share = new Animated.Value(0);
      share.addListener(({ value }) => setShown(between(start, target, value)));
      const way = Animated.timing(share, { toValue: 1, duration: DURATION, useNativeDriver: false });
      stop = () => {
        way.stop();
        share.removeAllListeners();
      };
      way.start();
      return stop;
    };
  });
  // The returned `stop` is the cleanup of the effect, so unmounting ends the animation. `region`
  // is compared by identity: a new object with equal values also moves the map back to it.
  useEffect(() => goTo(region), [goTo, region]);

  const [responder] = useState(() => {
    let start = region;
    return PanResponder.create({
      // Movements of up to 3 points don't start a drag, so that a slightly unsteady tap still
      // presses a marker or button.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 3,
      onPanResponderGrant: () => {
        // `dx` and `dy` count from the start of the gesture, so they must be added to the region
        // at that time. Dragging down by a tenth of the height moves the centre north by a tenth
        // of `latitudeDelta`.
        start = newest.current.shown;
      },
      onPanResponderMove(_, { dx, dy }) {
        const { width, height } = newest.current.size;
        setShown({
          ...start,
          latitude: start.latitude + (dy / height) * start.latitudeDelta,
          longitude: start.longitude - (dx / width) * start.longitudeDelta,
        });
      },
    });
  });

  /** Zooms by a factor: 2 shows an area that is twice as high and wide. */
  const zoom = (by: number) =>
    goTo({
      ...shown,
      latitudeDelta: shown.latitudeDelta * by,
      longitudeDelta: shown.longitudeDelta * by,
    });
  return { shown, zoom, panHandlers: responder.panHandlers };
}
