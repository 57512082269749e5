/*
 * Plays a looping slide show of simplified settings pages inside a drawn phone frame. A timer
 * advances a step counter, and each render shows the page at that step with its chosen row, if it
 * has one, in another colour, weight and icon. The caller supplies the pages and the time that
 * each one stays visible.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * The rows of a page must differ from each other, because their texts are the React keys. A
 * `chosen` text that equals no row highlights nothing.
 */
interface PhonePage {
  title: string;
  rows: readonly string[];
  /** Text of the highlighted row, which the customer must tap in the phone's settings. */
  chosen?: string;
}

/**
 * Shows small pictures of the phone's settings, one after the other. Screen readers skip the pictures, because the text
 * beside them explains the same steps.
 */
export function PhoneList({ pages, pageMs }: { pages: readonly PhonePage[]; pageMs: number }) {
  const [step, setStep] = useState(0);
  useEffect(() => {
    // The updater form reads the latest step, whereas a captured `step` would stay at the value
    // from when the timer was started. With five pages, step 4 is followed by (4 + 1) % 5 = 0.
    const timer = setInterval(() => setStep((current) => (current + 1) % pages.length), pageMs);
    return () => clearInterval(timer);
  }, [pages.length, pageMs]);

  // `pages` must have at least one entry, as destructuring `pages[0]` of an empty array would
  // throw.
  const { title, rows, chosen } = pages[step];
  return (
    <View style={styles.phone} aria-hidden importantForAccessibility="no-hide-descendants">
      <VynText size="xxs" fontStyle="bold" numberOfLines={1}>
        {title}
      </VynText>
      <View style={styles.list}>
        {rows.map((row) => (
          <View key={row} style={[styles.row, row === chosen && styles.chosen]}>
            <VynText
              size="xxs"
              fontStyle={row === chosen ? 'bold' : 'normal'}
              color={row === chosen ? 'primary' : THEME.text_gray}
              textAlign="left"
              numberOfLines={1}
              style={styles.text}
            >
              {row}
            </VynText>
            <Icon
              name={row === chosen ? 'check-circle' : 'chevron-right'}
              size={16}
              color={row === chosen ? THEME.waitlist_blue : THEME.text_gray}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Rows have a fixed height of 40, so the phone grows with their number: a page with two rows is 40
 * shorter than one with three.
 */
const styles = StyleSheet.create({
  phone: {
    width: 240,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    borderWidth: 4,
    borderColor: THEME.bg_black,
    backgroundColor: THEME.bg_primary_background,
    ...SHADOW.level_2,
  },
  list: {
    overflow: 'hidden',
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
  },
  chosen: { backgroundColor: THEME.bg_blue_tint },
  text: { flex: 1 },
});
