/*
 * Draws a pressable box with a plus sign and a text, and leaves the action to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { UpiInfoContainer } from '../../../ui/boxes/UpiInfoContainer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** A way to an account that isn't in the list. */
export const AddAccountBox = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <UpiInfoContainer color="#d3f2ff" shadowDepth={2}>
      <View style={styles.row}>
        <View style={styles.circle}>
          <Icon name="add" size={16} color={THEME.waitlist_blue} />
        </View>
        <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    </UpiInfoContainer>
  </Touchable>
);

/**
 * A radius of 12, half of the side of 24, makes the circle. The border of 1.5 leaves 21 inside,
 * which holds the icon of 16 with 2.5 to spare on each side. The text takes the remaining width,
 * so a long one wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: THEME.waitlist_blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1 },
});
