import { View } from 'react-native';
import { DIMENSIONS, THEME } from '../theme/THEME';

/** Draws the drag handle at the top of a sheet. */
export function DrawerMarker() {
  return (
    <View
      style={{
        alignSelf: 'center',
        width: 40,
        height: 4,
        borderRadius: 2,
        marginBottom: DIMENSIONS.SPACING.r,
        backgroundColor: THEME.bg_grey,
      }}
    />
  );
}
