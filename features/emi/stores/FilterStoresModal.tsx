/*
 * Lets the customer choose a category and a distance in a sheet, and hands both over when "Apply
 * Filter" is pressed. Until then the choices are local state, so the shared filter and the
 * caller's radius stay as they are. On apply, the category goes to `AROUND_YOU_FILTER_DATA` and
 * the distance to the `onApply` callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AROUND_YOU_FILTER_DATA } from '../../../shared/nearby/AROUND_YOU_FILTER_DATA';
import { DistanceSlider } from '../../../shared/nearby/DistanceSlider';
import { emiStore } from '../../../shared/nearby/emiStore';
import { logStorePress } from '../../../shared/nearby/stores/logStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Chip } from '../../../ui/forms/Chip';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FilterStoresModalProps {
  isVisible: boolean;
  close: () => void;
  /**
   * Distance that is selected at first. It is read at mount, so a later value doesn't move the
   * slider.
   */
  radius: number;
  /** Called with the selected distance in kilometres. The selected category is in `AROUND_YOU_FILTER_DATA`. */
  onApply: (radius: number) => void;
}

/**
 * Filters the nearby stores by category and distance. If the customer closes the sheet without applying the selected
 * filters, the list doesn't change, but the filters are still selected when the sheet opens again.
 */
export function FilterStoresModal({ isVisible, close, radius, onApply }: FilterStoresModalProps) {
  // Uses '' for no category, whereas the shared filter uses null. The shared filter is read once,
  // at mount, so a change made elsewhere doesn't reach this sheet while it stays mounted.
  const [category, setCategory] = useState(() => AROUND_YOU_FILTER_DATA.storeFilter ?? '');
  const [distance, setDistance] = useState(radius);
  // Logs the choice, stores it, tells the caller and then closes the sheet. The category has to be
  // stored before `onApply`, because the callback gets just the distance and finds the category in
  // the shared data.
  const apply = () => {
    logStorePress('FilterStoresModal', 'ApplyFilter', { category, distance });
    // Turns '' back into null. A second press on the selected chip sets '', so applying after that
    // removes the category filter.
    AROUND_YOU_FILTER_DATA.storeFilter = category || null;
    onApply(distance);
    close();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} propagateSwipe label="Filter stores">
      <DrawerMarker />
      <SheetScroll footer={<VynButton text="Apply Filter" onPress={apply} />}>
        <View style={styles.column}>
          <VynText fontStyle="semiBold" textAlign="left" accessibilityRole="header">
            By Category
          </VynText>
          <View style={styles.chips}>
            {emiStore.map(({ code, title }) => (
              <Chip
                key={code}
                role="radio"
                title={title}
                isSelected={code === category}
                onPress={() => setCategory(code === category ? '' : code)}
              />
            ))}
          </View>
          <DistanceSlider distance={distance} onChange={setDistance} />
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
});
