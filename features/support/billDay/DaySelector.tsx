/*
 * Draws one bill day as a radio row, with the day of the bill, the day on which the payment is due
 * and a tag on the current day. The row keeps no state: the parent decides whether it is selected
 * and gets the whole option back on a press.
 */
import { StyleSheet, View } from 'react-native';
import { nthForDate } from '../../../core/helpers/dates';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BillDayOption } from './billDays';

interface DaySelectorProps {
  option: BillDayOption;
  isSelected: boolean;
  onPress: (option: BillDayOption) => void;
}

/**
 * Joins the day and its ordinal suffix, so 5 becomes "5th".
 */
const nth = (day: number) => `${day}${nthForDate(day)}`;

export function DaySelector({ option, isSelected, onPress }: DaySelectorProps) {
  const { bill_day, due_day, current } = option;
  // The option has no month, so it follows from the order of the days. With `bill_day` 5 and
  // `due_day` 25, the payment falls in the same month; with 15 and 5, the 5th has already passed,
  // so it is next month. Equal days count as next month too.
  const month = due_day > bill_day ? 'of the month' : 'of next month';
  return (
    <Touchable
      role="radio"
      state={{ checked: isSelected }}
      onPress={() => onPress(option)}
      style={[styles.row, isSelected && styles.selected]}
    >
      <View style={styles.day}>
        <VynText fontStyle="bold" textAlign="left">{`${nth(bill_day)} Monthly`}</VynText>
        {current === true && (
          <View style={styles.tag}>
            <VynText size="xxxs" fontStyle="bold" color="white">
              Current
            </VynText>
          </View>
        )}
      </View>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {`Payment due on ${nth(due_day)} ${month}`}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  day: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tag: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: THEME.waitlist_blue,
  },
});
