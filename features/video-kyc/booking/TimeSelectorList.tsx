/*
 * Puts a wheel of times beside a column that shows whether the chosen time is AM or PM. The parent
 * holds the selection: scrolling and pressing both report through `onSelect`, and the new
 * `selectedSlot` then moves the period.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollPicker } from '../../../ui/forms/ScrollPicker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Slot } from './formatTimeList';
import { TimePeriod } from './TimePeriod';

interface TimeSelectorListProps {
  timeSlots: readonly Slot[];
  /**
   * Must be the very object from `timeSlots`, because `indexOf` compares by identity and gives -1
   * for an equal copy.
   */
  selectedSlot: Slot;
  onSelect: (slot: Slot) => void;
}

/**
 * Height of one row in points. The wheel is three rows high, 144 points, and `CallSchedule`
 * reserves the same space.
 */
export const ROW = 48;

/** Wheel picker for the time of the video call. The applicant scrolls to a time or presses it. */
export const TimeSelectorList = ({ timeSlots, selectedSlot, onSelect }: TimeSelectorListProps) => (
  <View style={styles.row}>
    <View style={styles.side} />
    <View style={styles.wheel}>
      <ScrollPicker
        label="Select Time"
        dataSource={timeSlots}
        selectedIndex={timeSlots.indexOf(selectedSlot)}
        itemHeight={ROW}
        labelOf={({ time, period }) => `${time} ${period}`}
        renderItem={({ time }) => (
          <VynText size="xl" fontStyle="bold" color="primary" numberOfLines={1} adjustsFontSizeToFit>
            {time}
          </VynText>
        )}
        onPress={onSelect}
        onValueChange={onSelect}
      />
    </View>
    <View style={styles.side}>
      <TimePeriod period={selectedSlot.period} height={ROW} />
    </View>
  </View>
);

/**
 * The empty left side balances the period on the right and so keeps the wheel centred: 360 points
 * split into 60, 240 and 60.
 */
const styles = StyleSheet.create({
  row: { width: DIMENSIONS.CONTAINER_WIDTH, height: ROW * 3, flexDirection: 'row' },
  side: { flex: 1, justifyContent: 'center' },
  wheel: { flex: 4 },
});
