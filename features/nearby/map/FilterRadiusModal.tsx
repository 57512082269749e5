/*
 * Holds the slider's distance in local state until the customer applies it. Applying writes it to
 * the shared store and loads the map pins again, while closing the sheet in another way leaves the
 * search unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { DistanceSlider } from '../../../shared/nearby/DistanceSlider';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { getStoreMapPins } from './getStoreMapPins';

interface FilterRadiusModalProps {
  isVisible: boolean;
  close: () => void;
}

/**
 * Lets the customer choose the radius of the store search on the map. A radius that was selected but not applied is
 * still selected when the sheet opens again.
 */
export function FilterRadiusModal({ isVisible, close }: FilterRadiusModalProps) {
  // The store is read for the first render only, so a later change of `radius` elsewhere doesn't
  // move the slider.
  const [distance, setDistance] = useState(() => useOfferAroundYouStore.getState().radius);
  const apply = () => {
    EventLogger.actionEvent({ pageName: 'AroundYou', action: 'ApplyFilter' });
    // The radius must be in the store before the next call, because `getStoreMapPins` gets no
    // argument that could carry it.
    useOfferAroundYouStore.setState({ radius: distance });
    getStoreMapPins();
    close();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="Distance">
      <DrawerMarker />
      <View style={styles.column}>
        <DistanceSlider distance={distance} onChange={setDistance} />
        <VynButton text="Apply Filter" onPress={apply} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({ column: { gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.s } });
