/*
 * Draws a pressable box with a title and a chevron above an optional icon and a number. The caller
 * supplies the press handler, so the box doesn't know which page it opens. The title is more than
 * a label, because it also takes part in the choice of the font size.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { type FontSize, VynText } from '../../../../ui/VynText';

interface PointsMiniProps {
  title?: string;
  iconURL?: string;
  value?: number;
  onPress: () => void;
}

/** Returns a smaller font size for long scores. Ranks keep the normal size, because they are always short. */
function sizeOf(title: string, value: number): FontSize {
  // Counts the characters before formatting, so separators don't matter: 1234 gives "m", 12345
  // gives "xxs" and 1234567 gives "xxxs". A minus sign or a decimal point would count as well.
  const { length } = String(value);
  if (title === 'Rank' || length <= 4) return 'm';
  return length > 6 ? 'xxxs' : 'xxs';
}

/** Shows the customer's rank or score in a league. */
export function PointsMini({ title = '', iconURL = '', value = 0, onPress }: PointsMiniProps) {
  // Without an icon, the number is the only child of its line, and `space-between` then puts it at
  // the start.
  return (
    <Touchable onPress={onPress} style={styles.box}>
      <View style={styles.line}>
        <VynText
          size="xxs"
          fontStyle="medium"
          color="white"
          textAlign="left"
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </VynText>
        <Icon name="chevron-right" size={16} color={THEME.text_white} />
      </View>
      <View style={styles.line}>
        {iconURL !== '' && <VynStoreImage uri={iconURL} containerStyle={styles.icon} />}
        <VynText size={sizeOf(title, value)} fontStyle="semiBold" color="white" numberOfLines={1}>
          {getMoney(value, true, true)}
        </VynText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 70,
    justifyContent: 'space-between',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.tabs_top_primary,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
  icon: { width: 36, height: 36 },
});
