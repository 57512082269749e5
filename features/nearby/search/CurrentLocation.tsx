/*
 * Draws a rounded bar with the address of the chosen search location, read from the shared store.
 * The bar changes nothing itself: pressing it opens `SelectLocation`, where a new choice is made.
 * The same text serves as the visible address and as part of the label.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Shows the location around which the app searches stores. Pressing it lets the customer choose another location. */
export function CurrentLocation() {
  const navigation = useNavigation();
  const { selectedCoordinates, selectedAddress } = useOfferAroundYouStore();
  // `||` also skips an empty address. Coordinates without an address give "Selected location", and
  // with neither the bar asks for a choice.
  const address = selectedAddress || (selectedCoordinates ? 'Selected location' : 'Choose a location');
  return (
    <Touchable
      label={`Location: ${address}`}
      onPress={() => navigation.navigate('SelectLocation')}
      style={styles.bar}
    >
      <Icon name="location-on" size={20} color={THEME.text_blue} />
      <VynText size="xxs" fontStyle="medium" textAlign="left" numberOfLines={1} style={styles.address}>
        {address}
      </VynText>
      <Icon name="keyboard-arrow-down" size={20} color={THEME.text_gray} />
    </Touchable>
  );
}

/**
 * Half the height as radius makes the ends semicircular. `EB` adds an alpha value to the colour
 * (235 of 255, about 92% opaque), which works only while `bg_white` is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  bar: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: MIN_TOUCH_SIZE / 2,
    backgroundColor: `${THEME.bg_white}EB`,
    ...SHADOW.level_1,
  },
  address: { flex: 1 },
});
