/*
 * Draws a pressable list row with a logo, a name and a chevron for an item of any type. The row
 * passes its `item` back to `onPress`, so one handler can serve a whole list. Lists take their row
 * height from the same constant that sizes the row's outer box, so the two can't drift apart.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OperatorLogo } from '../../shared/bills/OperatorLogo';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface BillerRowProps<Item> {
  item: Item;
  name: string;
  iconUrl?: string;
  onPress: (item: Item) => void;
}

const HEIGHT = 68;
/** Height of a row in a list, including the space below the row. */
export const BILLER_ROW = HEIGHT + DIMENSIONS.SPACING.s;

function Row<Item>({ item, name, iconUrl, onPress }: BillerRowProps<Item>) {
  return (
    <View style={styles.space}>
      <Touchable onPress={() => onPress(item)} style={styles.row}>
        <OperatorLogo operatorLogoUri={iconUrl} />
        <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2} style={styles.name}>
          {name}
        </VynText>
        <Icon name="chevron-right" size={20} color={THEME.text_gray} />
      </Touchable>
    </View>
  );
}

/**
 * `memo` skips a row only while its props are identical, so lists should pass a stable `onPress`.
 * The cast brings back the type parameter that `memo` loses, which ties `item` to the argument of
 * `onPress`.
 */
export const BillerRow = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  space: { height: BILLER_ROW },
  row: {
    height: HEIGHT,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  name: { flex: 1 },
});
