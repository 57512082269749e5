/*
 * Draws one pressable row with a flag, a text and an optional arrow. The row height is exported
 * because the country search gives it to its list as `rowHeight`, so the style below has to use
 * the same constant.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Flag } from './Flag';

interface CountryRowProps {
  text: string;
  flagCode: string | undefined;
  onPress: () => void;
  hasArrow?: boolean;
}

/** Height of each row, including the separator. */
export const COUNTRY_ROW = 56;

/**
 * The text takes the width that the flag and arrow leave and stays on one line, so a long name
 * can't push the arrow out.
 */
export const CountryRow = ({ text, flagCode, onPress, hasArrow = false }: CountryRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Flag code={flagCode} />
    <VynText size="s" fontStyle="medium" textAlign="left" numberOfLines={1} style={styles.text}>
      {text}
    </VynText>
    {hasArrow && (
      <View style={styles.badge}>
        <Icon name="chevron-right" size={14} color={THEME.color_spends} />
      </View>
    )}
  </Touchable>
);

/**
 * The badge is a circle because its radius of 11 is half its size of 22.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: COUNTRY_ROW,
    gap: DIMENSIONS.SPACING.r,
  },
  text: { flex: 1 },
  badge: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: THEME.bg_blue_emi,
  },
});
