import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { MapMarker, MapProps } from './map';

/** The map that the phone's system or its service draws. */
export default function ServiceMap({ region, markers, customer, onCalloutPress }: MapProps) {
  const map = useRef<MapView>(null);
  const [first] = useState(region);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // Before it has its size Android's map can't move.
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
  // Android keeps an image of each marker, and making it anew all the time takes the map's breath.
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
      // Apple's map puts the middle of the picture on the place, Google's map its lower end.
      centerOffset={{ x: 0, y: -height / 2 }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onCalloutPress={() => onCalloutPress(id)}
    >
      {picture}
    </Marker>
  );
}
