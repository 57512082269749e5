/*
 * Shows one address as a card that works like a radio button. The parent owns the selection: a
 * press reports the opposite of the current value, and the card changes when the parent passes the
 * new value back.
 */
import { StyleSheet } from 'react-native';
import { addressLine } from '../../../core/helpers/addressLine';
import type { DeliveryAddress } from '../../../shared/application/delivery/readConfirmedAddress';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface RadioAddressSelectProps {
  data: DeliveryAddress | null;
  selectdOption: boolean;
  setSelectedOption: (isSelected: boolean) => void;
}

export function RadioAddressSelect({ data, selectdOption, setSelectedOption }: RadioAddressSelectProps) {
  // Without an address there is nothing to press, so the parent's selection can't become true
  // through this card.
  if (!data) return null;
  // A missing or empty city or state is shown as a dash. With the pincode 802301 and neither of
  // them, the last line reads "802301, -, -".
  const { line1, line2, line3, pinCode, city, stateName } = data;
  return (
    <Touchable
      role="radio"
      state={{ checked: selectdOption }}
      onPress={() => setSelectedOption(!selectdOption)}
      style={[styles.card, selectdOption && styles.selected]}
    >
      <VynText size="s" textAlign="left" style={styles.text}>
        {addressLine([line1, line2, line3, addressLine([pinCode, city || '-', stateName || '-'])], '\n')}
      </VynText>
      <RadioMark isChosen={selectdOption} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_selected },
  text: { flex: 1, lineHeight: 23 },
});
