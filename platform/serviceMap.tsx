import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { MapMarker, MapProps } from './map';

export default function ServiceMap({ region, markers, customer, onCalloutPress }: MapProps) {
  const map = useRef<MapView>(null);
  const [first] = useState(region);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // Android's map can't move before its size is known.
    if (isReady) map.current?.animateToRegion(region);
  }, [region, isReady]);
  return (
    <MapView
      ref={map}
      initialRegion={first}
      onMapReady={() => setIsReady(true)}
      showsUserLocation={customer !== null}
      showsMyLocationButton={false}
      showsScale
      toolbarEnabled={false}
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker) => (
        <Pin key={marker.id} {...marker} onCalloutPress={onCalloutPress} />
      ))}
    </MapView>
  );
}

type PinProps = MapMarker & Pick<MapProps, 'onCalloutPress'>;

function Pin({ id, place, title, picture, drawnAfter = 1000, onCalloutPress }: PinProps) {
  // Android redraws a marker's image while `tracksViewChanges` is true, which makes the map slow. So `isDrawing` turns
  // false after `drawnAfter` milliseconds.
  const [isDrawing, setIsDrawing] = useState(true);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawing(false), drawnAfter);
    return () => clearTimeout(timer);
  }, [drawnAfter]);
  return (
    <Marker
      identifier={id}
      coordinate={place}
      title={title}
      tracksViewChanges={isDrawing}
      // Moves the marker's picture up by half its height on Apple's map, which places the centre of the picture on the
      // location. Google's map places the lower edge there.
      centerOffset={{ x: 0, y: -height / 2 }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onCalloutPress={() => onCalloutPress(id)}
    >
      {picture}
    </Marker>
  );
}
