/*
 * Renders an address as a pressable card that acts as a checkbox. It keeps no state: the parent
 * passes selected and changes it in onPress, and the card shows it both as the checked state and
 * as a tinted background.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AddressDetailsCardProps {
  data: string;
  selected: boolean;
  onPress: () => void;
}

export const AddressDetailsCard = ({ data, selected, onPress }: AddressDetailsCardProps) => (
  <Touchable
    role="checkbox"
    state={{ checked: selected }}
    onPress={onPress}
    style={[styles.card, selected && styles.selected]}
  >
    <VynText textAlign="left" style={styles.text}>
      {data}
    </VynText>
  </Touchable>
);

/**
 * In the card's style array, selected has to come after card, because both set backgroundColor and
 * the later one wins.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.waitlist_blue,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  selected: { backgroundColor: THEME.bg_blue_tint },
  text: { lineHeight: 22 },
});
