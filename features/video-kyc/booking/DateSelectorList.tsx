/*
 * Shows the available dates as a horizontal row of radio buttons that snaps from date to date. The
 * choice lives with the parent: a press reports the date through `onSelect`, and the highlight
 * moves once `selectedDate` changes.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DateSelectorListProps {
  dates: readonly string[];
  selectedDate: string;
  onSelect: (date: string) => void;
}

/** Space between two dates in the list, in points. Three dates are visible at a time. */
const GAP = 10;
/**
 * Rounded down so that three cells and two gaps always fit. For a container of 340 points, (340 -
 * 20) / 3 gives 106, and 3 * 106 + 20 = 338.
 */
const CELL = Math.floor((DIMENSIONS.CONTAINER_WIDTH - 2 * GAP) / 3);

export const DateSelectorList = ({ dates, selectedDate, onSelect }: DateSelectorListProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    snapToInterval={CELL + GAP}
    decelerationRate="fast"
    accessibilityRole="radiogroup"
    accessibilityLabel="Select Date"
    style={styles.list}
    contentContainerStyle={styles.row}
  >
    {dates.map((date) => {
      // Dates are compared as strings, so `selectedDate` must be written exactly as in `dates`.
      // Pressing the selected date does nothing, which avoids choosing it again.
      const isSelected = date === selectedDate;
      return (
        <Touchable
          key={date}
          role="radio"
          state={{ checked: isSelected }}
          onPress={() => isSelected || onSelect(date)}
          style={[styles.cell, isSelected && styles.selected]}
        >
          <VynText size="xxs" fontStyle="semiBold" color={isSelected ? 'white' : 'black'}>
            {getFormattedDate({ date })}
          </VynText>
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * `flexGrow: 0` keeps the list from taking up spare height in its parent.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, width: DIMENSIONS.CONTAINER_WIDTH },
  row: { gap: GAP },
  cell: {
    width: CELL,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.waitlist_blue,
    borderRadius: 5,
    backgroundColor: THEME.bg_white,
  },
  selected: { backgroundColor: THEME.waitlist_blue },
});
