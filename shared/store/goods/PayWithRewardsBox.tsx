/*
 * Lets the customer pay a part of the price with reward points, by a switch and a text field. The
 * typed text stays here, while its number goes to the checkout through `use`. The checkout answers
 * with `points.used`, which decides whether the line below the field shows the savings or the
 * reason why the points don't count.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import type { PointsChoice } from '../checkout/useCheckout';
import { valueOfPoints } from '../points/pointsOffer';

/** Parses a typed number of points and drops the decimals: "1,200.75" → 1200. */
const pointsIn = (typed = '') => Number(wholeRupeesOf(typed));

/**
 * Groups the digits: 4200 → "4,200".
 */
const written = (points: number) => getMoney(points, true, true);

export function PayWithRewardsBox({ points }: { points: PointsChoice }) {
  // `used` can differ from the typed number: if `least` is 100 and the customer types 99, it is 0.
  const { least, most, used, offer, use } = points;
  /** Text of the points field. Undefined while the switch "Use reward points" is off. */
  const [typed, setTyped] = useState<string>();
  // An empty text counts as on, so clearing the field doesn't close it.
  const isOn = typed !== undefined;

  const type = (text: string) => {
    setTyped(text);
    use(pointsIn(text));
  };
  const toggle = () => {
    // Turning the switch on fills in the maximum, for example "4200". If the maximum is 0, the
    // field starts empty instead of showing "0".
    if (!isOn) return type(String(most || ''));
    setTyped(undefined);
    // Takes the points out of the order; hiding the field alone would leave them in.
    use(0);
  };
  // With limits of 100 and 4200, 250 points give "You save ₹ 62.50", 1000000 gives the upper limit
  // and 99 the lower one. `Math.max` keeps the text from asking for at least 0 points.
  const message = () => {
    if (used > 0) return `You save ${getMoney(valueOfPoints(used, offer))}`;
    if (pointsIn(typed) > most) return `You can use up to ${written(most)} points`;
    return `Use at least ${written(Math.max(least, 1))} points`;
  };

  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <VynText size="xs" fontStyle="semiBold" textAlign="left" style={styles.fill}>
          Use reward points
        </VynText>
        <VynSwitch label="Use reward points" value={isOn} onToggle={toggle} size={24} />
      </View>
      {isOn && (
        <>
          <View style={styles.field}>
            <Coin size={20} />
            <TextInput
              accessibilityLabel="Points"
              autoFocus
              keyboardType="number-pad"
              maxLength={12}
              value={typed}
              onChangeText={type}
              style={styles.input}
            />
          </View>
          <AnnouncedText size="xxs" textAlign="left" color={used > 0 ? 'success' : 'error'}>
            {message()}
          </AnnouncedText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  fill: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    height: 48,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_m,
  },
});
