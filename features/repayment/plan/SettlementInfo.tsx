/*
 * Draws a tinted panel with an info icon beside the given lines; the text column takes the
 * remaining width, so long lines wrap next to the icon instead of running past the panel's edge.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { TextLines } from '../TextLines';

export const SettlementInfo = ({ infotext }: { infotext: readonly string[] }) => (
  <View style={styles.panel}>
    <Icon name="info" size={20} color={THEME.text_warn} />
    <View style={styles.texts}>
      <TextLines lines={infotext} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_yellow_info,
  },
  texts: { flex: 1 },
});
