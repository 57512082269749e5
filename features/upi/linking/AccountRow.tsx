/*
 * Gives account rows a shared layout, and makes a row pressable only if it has an `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../../../ui/buttons/Touchable';
import { DIMENSIONS } from '../../../ui/theme/THEME';

export function AccountRow({ style, ...touchable }: TouchableProps) {
  // The caller's style comes last, so its background and sizes win.
  const rowStyle = [styles.row, style];
  // The plain view drops the role, state and `disabled`.
  if (!touchable.onPress) return <View style={rowStyle}>{touchable.children}</View>;
  return <Touchable {...touchable} style={rowStyle} />;
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
});
