import { useEffect, useRef } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { readActiveOffer } from '../../../shared/nearby/activeOffer';
import { useLocationAccess } from '../../../shared/nearby/useLocationAccess';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { setCurrentPlace } from './places';

/**
 * Finds the customer's location and loads the active offer, for the list or the map of nearby stores. If `isNewVisit`
 * is true, the current location replaces the location of an earlier visit.
 */
export function useShopsAround(isNewVisit: boolean) {
  const navigation = useNavigation();
  const chosenBefore = useRef(useOfferAroundYouStore.getState().selectedCoordinates);
  const access = useLocationAccess((place) => setCurrentPlace(place, chosenBefore.current));
  const { look } = access;
  useEffect(() => {
    if (isNewVisit || !chosenBefore.current) look();
  }, [isNewVisit, look]);
  useFocusEffect(readActiveOffer);
  useOnForeground(() => void (navigation.isFocused() && readActiveOffer()));
  return access;
}
