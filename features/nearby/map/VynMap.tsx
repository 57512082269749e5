import { useEffect, useMemo, useState } from 'react';
import type { LatLng } from '../../../platform/position';
import { useActiveOffer } from '../../../shared/nearby/activeOffer';
import type { StorePin } from '../../../shared/nearby/Brand';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { MapView } from '../../../ui/map/MapView';
import { regionAround } from '../../../ui/map/regionAround';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { MarkerPicture } from './MarkerPicture';
import { grownAfter, StoreMapMarker } from './StoreMapMarker';

interface VynMapProps {
  /**
   * Location around which the app searches stores. The name is misleading: the customer may have selected another
   * location than their own.
   */
  userPosition: LatLng;
  /** Stores of the brand that the customer has scrolled to in `BrandPager`. */
  markersList: readonly StorePin[];
  markerPressAction: (storeUuid: string) => void;
}

const screen = { width: SCREEN_WIDTH, height: SCREEN_HEIGHT };
/** Map padding if the map shows a single location: the height of the bars at the top of the page. */
const barsOnly = { top: 150, right: 0, bottom: 0, left: 0 };
const SPAN = 0.0421;
/** Delay before the map moves to the stores, in milliseconds, so that the page is rendered first. */
const FIT_DELAY_MS = 40;
/** Maximum number of markers. More markers would overlap and make the map slow. */
const MOST_PINS = 150;

/** Shows the stores of one brand on a map, together with the other stores near the customer. */
export function VynMap({ userPosition, markersList, markerPressAction }: VynMapProps) {
  const hasActiveOffer = Boolean(useActiveOffer());
  const { coordinates, storePins } = useOfferAroundYouStore();
  const [region, setRegion] = useState(() =>
    regionAround([markersList[0]?.place ?? userPosition], screen, barsOnly, SPAN),
  );

  useEffect(() => {
    const margins = hasActiveOffer
      ? { top: 500, right: 0, bottom: 500, left: 50 }
      : { top: 400, right: 50, bottom: 500, left: 50 };
    const fit = () =>
      setRegion(
        markersList.length > 0
          ? regionAround(
              markersList.map(({ place }) => place),
              screen,
              margins,
            )
          : regionAround([userPosition], screen, barsOnly, SPAN),
      );
    const timer = setTimeout(fit, FIT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [markersList, userPosition, hasActiveOffer]);

  const markers = useMemo(() => {
    const shown = new Set(markersList.map(({ storeUuid }) => storeUuid));
    const others = storePins.filter(({ storeUuid }) => !shown.has(storeUuid)).slice(0, MOST_PINS);
    return [
      ...others.map(({ storeUuid, merchantName, place }, index) => ({
        id: storeUuid,
        title: merchantName,
        place,
        picture: <StoreMapMarker index={index} />,
        drawnAfter: grownAfter(index) + 500,
      })),
      ...markersList.map(({ storeUuid, merchantName, place }) => ({
        id: storeUuid,
        title: merchantName,
        place,
        picture: <MarkerPicture size={30} />,
      })),
    ];
  }, [markersList, storePins]);

  return (
    <MapView region={region} markers={markers} customer={coordinates} onCalloutPress={markerPressAction} />
  );
}
