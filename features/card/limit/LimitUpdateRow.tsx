/*
 * Draws one change in the credit limit history as a row with an icon, a title, the day and the
 * amounts. The row compares the two limits itself, and that one result decides the arrow, the
 * colours and the title.
 */
import { StyleSheet, View } from 'react-native';
import { parseDate, shortMonthOf } from '../../../core/helpers/dates';
import type { LimitUpdate } from '../../../shared/card/limit/limitHistory';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { getMoney } from '../../../ui/money/getMoney';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Keeps the first ten characters, the length of `YYYY-MM-DD`, so a time after the date is ignored.
 * A missing date becomes an empty string, and if `parseDate` returns nothing, the row shows no day
 * instead of failing.
 */
const dayOf = (date = '') => {
  const day = parseDate(date.slice(0, 10), 'YYYY-MM-DD');
  return day ? `${day.getDate()} ${shortMonthOf(day)} ${day.getFullYear()}` : '';
};

/** Row of the credit limit history: the old limit, the new limit and the date of the change. */
export function LimitUpdateRow({ date, previousLimit, newLimit }: LimitUpdate) {
  // A missing former limit counts as 0, so a first limit of 50000 is shown as an increase.
  const isLower = (newLimit ?? 0) < (previousLimit ?? 0);
  // `accessible` groups the row into one element for screen readers. The "from" line is left out
  // only if the former limit is undefined, so a former limit of 0 is still shown.
  return (
    <View accessible style={styles.row}>
      <RoundIcon
        name={isLower ? 'arrow-downward' : 'arrow-upward'}
        color={isLower ? palette.amber : palette.green}
        backgroundColor={isLower ? palette.amberTint : palette.greenTint}
      />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="semiBold" textAlign="left">
          {isLower ? 'Credit limit reduced' : 'Credit limit increased'}
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          {dayOf(date)}
        </VynText>
      </View>
      <View style={styles.amounts}>
        <VynText size="s" fontStyle="bold" textAlign="right">
          {getMoney(newLimit, true)}
        </VynText>
        {previousLimit !== undefined && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="right">
            {`from ${getMoney(previousLimit, true)}`}
          </VynText>
        )}
      </View>
    </View>
  );
}

/**
 * `flex: 1` lets the texts take the free width, which pushes the amounts to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  amounts: { gap: DIMENSIONS.SPACING.xxs },
});
