/*
 * Shows components for finding shops, each as a pair of a name and a function that draws it. Hooks
 * run inside some of these functions, so they must be called while React renders, not when the
 * module loads. The map's size, region and markers are worked out once at module load and shared
 * by later renders.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AroundYouStores } from '../../../features/emi/stores/AroundYouStores';
import { DistanceSlider } from '../../../shared/nearby/DistanceSlider';
import { StoreCard } from '../../../shared/nearby/stores/StoreCard';
import { Icon } from '../../../ui/icons/Icon';
import { DrawnMap } from '../../../ui/map/DrawnMap';
import { regionAround } from '../../../ui/map/regionAround';
import { TimedProgressBar } from '../../../ui/TimedProgressBar';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { areas } from '../../records/shops';
import { Column } from '../Row';
import type { Section } from '../Section';
import { LONG_NAME } from './samples';

/**
 * Used both to compute the region and to size the view around the map. If the two differed, the
 * padding in `region` would no longer fit the drawn map.
 */
const size = { width: SCREEN_WIDTH, height: 320 };
/**
 * Fits the first two areas. With 60 of padding on each side, a height of 320 leaves 200 for the
 * places themselves.
 */
const region = regionAround(areas.slice(0, 2), size, { top: 60, right: 60, bottom: 60, left: 60 });
const markers = areas.slice(0, 2).map((area) => ({
  id: area.id,
  place: area,
  title: area.name,
  picture: <Icon name="location-on" />,
}));

export const shops: Section = {
  title: 'Shops',
  specimens: [
    [
      'DrawnMap',
      () => (
        <View style={size}>
          <DrawnMap region={region} markers={markers} customer={areas[0]} onCalloutPress={() => {}} />
        </View>
      ),
    ],
    [
      'DistanceSlider',
      () => {
        // The slider gets its value back through `onChange`, so without this state it would be
        // handed 5 again after each drag.
        const [distance, setDistance] = useState(5);
        return (
          <Column>
            <DistanceSlider distance={distance} onChange={setDistance} />
          </Column>
        );
      },
    ],
    [
      'TimedProgressBar',
      () => (
        <Column>
          <TimedProgressBar totalDuration={30} remainingDuration={12} />
          <TimedProgressBar totalDuration={3} remainingDuration={3} barColor="red" height={3} />
        </Column>
      ),
    ],
    [
      'StoreCard',
      () => (
        <View style={{ width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' }}>
          <StoreCard
            data={{
              storeUuid: 'gold-1',
              merchantName: LONG_NAME,
              exclusiveOfferExpiry: Date.now() + 600_000,
              record: { storeGifts: [] },
            }}
            navigation={useNavigation()}
          />
        </View>
      ),
    ],
    ['AroundYouStores', () => <AroundYouStores navigation={useNavigation()} />],
  ],
};
