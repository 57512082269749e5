/*
 * Draws three bars of rising height beside a text for customers who lack one to three categories.
 * The same number picks the text and decides how many bars are gold.
 */
import { StyleSheet, View } from 'react-native';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The keys also define the accepted values: 0 or 4 has no text, so the component renders nothing.
 */
const texts: Readonly<Record<number, string>> = {
  3: 'by spending on 3 categories',
  2: 'by spending on 2 more categories',
  1: 'by spending on 1 more category',
};

/** Shows in how many more categories the customer must buy something to unlock 5X reward points. */
export function FiveXProgress({ missing }: { missing: number }) {
  // The bars for steps 3, 2 and 1 are 20, 28 and 36 high. If 2 categories are missing, just the
  // lowest bar is gold, since 2 < 3; if 1 is missing, the lowest two are, and if 3 are missing,
  // none is.
  if (!texts[missing]) return null;
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {[3, 2, 1].map((step) => (
          <View key={step} style={[styles.step, { height: 44 - step * 8 }, missing < step && styles.done]} />
        ))}
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {`Unlock 5X Boost for ${formatDate(dayInIndia(), 'MMMM')}`}
        </VynText>
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
          {texts[missing]}
        </VynText>
      </View>
    </View>
  );
}

/**
 * Aligning the bars at the end of the row's cross axis puts them on one base line, so they look
 * like stairs.
 */
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
    backgroundColor: THEME.bg_yellow_info,
  },
  picture: { width: '25%', flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 4 },
  step: { width: 12, borderRadius: 4, backgroundColor: palette.white },
  done: { backgroundColor: palette.gold },
  texts: { flex: 1 },
});
