/*
 * Draws the head of the page: the points balance, and below it a line that says whose points they
 * are. That line is a button with a chip background and an arrow if `onSwitch` is given, and
 * otherwise disabled plain text. Nothing is stored here, so the parent must change `points` and
 * `name` together, or the balance appears under the wrong person.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PointsHeadProps {
  /**
   * Null is shown as "**", while 0 is formatted like any other balance.
   */
  points: number | null;
  /** Name of the family member whose points are shown. Undefined for the customer's own points. */
  name?: string;
  /** Opens the list of family members. If undefined, the customer can't switch to another person's points. */
  onSwitch?: () => void;
}

export function PointsHead({ points, name, onSwitch }: PointsHeadProps) {
  // An empty name is treated like a missing one and gives "Your points". The text is used on
  // screen and also begins the button's label for screen readers, so the two stay the same.
  const whose = name ? `${name}’s points` : 'Your points';
  return (
    <View style={styles.head}>
      <View style={styles.balance}>
        <Coin size={28} />
        <VynText size="xxl" fontStyle="bold" color="white" numberOfLines={1}>
          {points === null ? '**' : getMoney(points, true, true)}
        </VynText>
      </View>
      <Touchable
        label={onSwitch && `${whose}. Tap to see another family member’s points`}
        role={onSwitch ? 'button' : 'text'}
        disabled={!onSwitch}
        onPress={onSwitch}
        hitSlop={8}
        style={[styles.whose, onSwitch && styles.chip]}
      >
        <VynText size="xxs" fontStyle="semiBold" color="white" numberOfLines={1}>
          {whose}
        </VynText>
        {onSwitch && <Icon name="keyboard-arrow-down" size={18} color={THEME.text_white} />}
      </Touchable>
    </View>
  );
}

/**
 * `whose` applies to both forms of the line, and `chip` is added only if it can be pressed. The
 * chip's radius of 14 is half the minimum height of 28, which makes its ends fully round at that
 * height. Its colour is white at about 15% opacity (hex 26 is 38 of 255), so the head's background
 * shows through.
 */
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.tabs_top_primary,
  },
  balance: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  whose: { minHeight: 28, flexDirection: 'row', alignItems: 'center', maxWidth: '80%' },
  chip: {
    gap: DIMENSIONS.SPACING.xs,
    paddingLeft: DIMENSIONS.SPACING.sm,
    paddingRight: DIMENSIONS.SPACING.s,
    borderRadius: 14,
    backgroundColor: '#FFFFFF26',
  },
});
