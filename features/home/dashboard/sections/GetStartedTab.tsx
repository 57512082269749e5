/*
 * Draws one suggested step as a pressable row with a round icon, two texts and an arrow. The
 * caller passes a type, which selects the icon and texts from a fixed table, and decides what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../../ui/icons/Icon';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface Start {
  icon: IconName;
  title: string;
  body: string;
}

/**
 * `satisfies` checks the entries against `Start` without widening the keys to `string`.
 * `StartType` depends on this to stay a union of the three names.
 */
const starts = {
  CARD: { icon: 'credit-card', title: 'Pay online', body: 'Your card number is in the app, ready to copy' },
  CONTROLS: { icon: 'tune', title: 'Set your limits', body: 'Choose where your card works, and up to what' },
  OFFERS: { icon: 'redeem', title: 'Find an offer', body: 'Save with your first purchase' },
} satisfies Record<string, Start>;
/**
 * Derived from the table, so a new entry becomes a valid type without another change.
 */
export type StartType = keyof typeof starts;

/** One first step with a new card. */
export function GetStartedTab({ type, onPress }: { type: StartType; onPress: () => void }) {
  // Needs no fallback, because the type admits no key outside the table.
  const { icon, title, body } = starts[type];
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} size={20} color={palette.blue} />
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="semiBold" textAlign="left">
          {title}
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.body}>
          {body}
        </VynText>
      </View>
      <Icon name="chevron-right" size={20} color={THEME.text_gray} />
    </Touchable>
  );
}

/**
 * The icon's radius of 20 is half its side of 40, which makes a circle; change them together. The
 * texts take the free width and so keep the arrow at the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blueTint,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  body: { lineHeight: 17 },
});
