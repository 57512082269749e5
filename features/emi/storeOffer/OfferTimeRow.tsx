/*
 * Draws a clock icon, a time and a label in one row. It runs no timer: the caller passes a new
 * `secondsLeft` for each change.
 */
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/helpers/dates';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OfferTimeRowProps {
  text: 'Offer Activated' | 'Offer Expired';
  secondsLeft: number;
}

/** Shows the remaining time of an activated offer: "00 : 14 : 59". */
export function OfferTimeRow({ text, secondsLeft }: OfferTimeRowProps) {
  // Hours, minutes and seconds still have fractions here; `Math.floor` removes them below. For
  // example, 3725 gives 1.03, 2.08 and 5, shown as "01 : 02 : 05". Hours don't wrap at 24.
  const parts = [secondsLeft / 3600, (secondsLeft / 60) % 60, secondsLeft % 60];
  return (
    <View style={styles.row}>
      <Icon name="schedule" color={THEME.text_white} />
      <VynText fontStyle="semiBold" color="white" style={styles.time}>
        {parts.map((part) => twoDigits(Math.floor(part))).join(' : ')}
      </VynText>
      <VynText fontStyle="bold" color="white">
        {text}
      </VynText>
    </View>
  );
}

/**
 * Tabular digits are equally wide, so the time doesn't jitter while it counts down.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.category_cashback,
  },
  time: { flexGrow: 1, fontVariant: ['tabular-nums'] },
});
