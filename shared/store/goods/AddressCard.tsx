/*
 * Shows one delivery address as a card with the recipient, the shortened address, an optional tag
 * and an optional "Edit" button. The card keeps no state: the parent decides through `isSelected`
 * and hears of presses through the callbacks. Only the radio mark and "Edit" react to a press, not
 * the rest of the card.
 */
import { StyleSheet, View } from 'react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { shortenText } from '../../bills/shortenText';
import { optionStyles } from './optionStyles';

interface AddressCardProps {
  address: string;
  /** Name of the recipient. Defaults to the customer's name. */
  addressHeader?: string;
  addressTag?: string;
  isSelected: boolean;
  /**
   * Runs on a press of the selected card too, which `DeliveryCard` uses to clear the selection.
   */
  onAddressSelect: () => void;
  /** Opens the address form. If undefined, the card has no "Edit" button. */
  onEditPress?: () => void;
}

/**
 * `DeliveryCard` multiplies this width to find the scroll position of a card. A card whose width
 * depended on its content would make the list stop at the wrong place.
 */
export const ADDRESS_CARD_WIDTH = 240;

export function AddressCard({
  address,
  addressHeader,
  addressTag,
  isSelected,
  onAddressSelect,
  onEditPress,
}: AddressCardProps) {
  // An empty header also falls back to the customer's name. `filter(Boolean)` drops a missing
  // part, so a first name without a last name gets no trailing space.
  const name = addressHeader || [GLOBAL_DATA.firstName, GLOBAL_DATA.lastName].filter(Boolean).join(' ');
  // The radio label contains the full address, although the visible text is shortened. Without a
  // tag, an empty view takes its place, because `space-between` would otherwise move "Edit" to the
  // left.
  return (
    <View style={[styles.card, isSelected ? optionStyles.chosen : optionStyles.other]}>
      <View style={styles.top}>
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.name}>
          {name}
        </VynText>
        <Touchable
          role="radio"
          label={`Deliver to ${name}, ${address}`}
          state={{ checked: isSelected }}
          onPress={onAddressSelect}
          style={styles.mark}
        >
          <RadioMark isChosen={isSelected} />
        </Touchable>
      </View>
      <VynText size="xs" textAlign="left" color={THEME.text_body_main} style={styles.address}>
        {shortenText(address, 50, 45)}
      </VynText>
      <View style={styles.bottom}>
        {addressTag ? (
          <View style={styles.tag}>
            <VynText size="xxs" fontStyle="semiBold" numberOfLines={1}>
              {addressTag}
            </VynText>
          </View>
        ) : (
          <View />
        )}
        {onEditPress && <UnderlineButton text="Edit" onPress={onEditPress} />}
      </View>
    </View>
  );
}

/**
 * The negative margin of `mark` lets the touch area keep its minimum size while it takes up less
 * room in the top row.
 */
const styles = StyleSheet.create({
  card: {
    width: ADDRESS_CARD_WIDTH,
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  mark: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    margin: -DIMENSIONS.SPACING.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  address: { flexGrow: 1 },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 24 },
  tag: {
    maxWidth: 120,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 10,
    backgroundColor: THEME.rewards_yellow,
  },
});
