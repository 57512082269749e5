/*
 * Shows the given months as a group of radio buttons in a drawer. It keeps no state: the parent
 * owns visibility and selection, and gets changes through `close` and `onChoose`.
 */
import { StyleSheet, View } from 'react-native';
import type { MonthSpan } from '../../../core/helpers/monthsBack';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface MonthSheetProps {
  isVisible: boolean;
  close: () => void;
  months: readonly MonthSpan[];
  /** Index of the selected month in `months`. */
  selected: number;
  /**
   * Gets an index in `months`, like `selected`. It isn't called for the month that is already
   * selected.
   */
  onChoose: (place: number) => void;
}

export const MonthSheet = ({ isVisible, close, months, selected, onChoose }: MonthSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Choose Month">
    <DrawerMarker />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Choose Month
    </VynText>
    <View style={styles.months}>
      {months.map(({ title, fromDate }, place) => (
        <Touchable
          key={fromDate}
          role="radio"
          state={{ checked: place === selected }}
          onPress={() => {
            // Choosing the selected month again would make the parent load it for nothing.
            if (place !== selected) onChoose(place);
            // Runs for the selected month too, so a press on any month dismisses the sheet.
            close();
          }}
          style={[styles.month, place === selected && styles.selected]}
        >
          <VynText fontStyle="semiBold" color={place === selected ? 'white' : THEME.text_body_main}>
            {title}
          </VynText>
        </Touchable>
      ))}
    </View>
  </Drawer>
);

/**
 * Months take at least 45% of the row, so two fit and a third (135%) wraps. `flexGrow` lets them
 * fill the row, so with three months the last one is as wide as the whole row.
 */
const styles = StyleSheet.create({
  months: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.r,
  },
  month: {
    flexGrow: 1,
    minWidth: '45%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#f2f2f2',
  },
  selected: { backgroundColor: THEME.text_blue },
});
