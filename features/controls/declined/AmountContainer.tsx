/*
 * Draws a box for one limit: header and optional note above a dashed line, the amount below it. A
 * single edit button moves between the two halves, depending on whether there is an amount.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { modalLimitUiData } from './declinedTexts';
import type { LimitEntry } from './remedyEntries';

interface EditButtonProps {
  icon: 'edit' | 'chevron-right';
  label: string;
  onPress: () => void;
}

/**
 * The circle is smaller than the minimum touch size, so `hitSlop` adds half of the difference on
 * each side. `SIZE` and `styles` are declared further down, which works because they are read only
 * when the component renders, after the module has loaded.
 */
const EditButton = ({ icon, label, onPress }: EditButtonProps) => (
  <Touchable label={label} onPress={onPress} hitSlop={(MIN_TOUCH_SIZE - SIZE) / 2} style={styles.button}>
    <Icon name={icon} size={16} color={THEME.waitlist_blue} />
  </Touchable>
);

export function AmountContainer({ limit, onPress }: { limit: LimitEntry; onPress: () => void }) {
  const { id, header, amount, amountText } = limit;
  // Limits without an entry or note in `modalLimitUiData` show the header alone, and the button's
  // label leaves out the comma and note as well.
  const note = modalLimitUiData[id]?.note;
  // Placed in exactly one of two spots: beside the amount with the 'edit' icon, or beside the
  // header with a chevron if `amount` is empty or 0. The lower spot uses a ternary because `amount
  // && button` would yield the falsy amount itself, and React Native can't render a bare 0 inside
  // a `View`.
  const button = (
    <EditButton
      icon={amount ? 'edit' : 'chevron-right'}
      label={`Change limit: ${note ? `${header}, ${note}` : header}`}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left">
            {header}
          </VynText>
          {note && (
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
              {note}
            </VynText>
          )}
        </View>
        {!amount && button}
      </View>
      <DashedLine style={styles.divider} />
      <View style={styles.line}>
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left">
            {amountText}
          </VynText>
          <VynText size="xxs" color={THEME.text_inactive} textAlign="left">
            Set to per transaction limit
          </VynText>
        </View>
        {amount ? button : null}
      </View>
    </View>
  );
}

/**
 * Diameter of the button, whose radius of 16 makes it a circle. It is also the minimum height of
 * both lines, so a line keeps at least this height without the button.
 */
const SIZE = 32;
const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm, minHeight: SIZE },
  texts: { flex: 1, gap: 2 },
  divider: { borderColor: THEME.borderColor },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: THEME.waitlist_blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
