/*
 * Builds a grid card from a PlaceCard, adding the name, the optional day and traveller counts and
 * an optional heart button. The heart is a sibling laid over the card rather than a child of it,
 * so the two have separate press handlers.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Destination } from './Destination';
import { PlaceCard } from './PlaceCard';

interface CountryCardProps {
  data: Destination;
  onPress: () => void;
  /** Called when the customer taps the heart button. If undefined, the card has no heart button. */
  removeFromWishlist?: () => void;
  /**
   * Disables only the heart button. The card itself can still be pressed.
   */
  isTouchDisabled?: boolean;
}

/** Card of a destination, for a grid with two columns. */
export const CountryCard = ({ data, onPress, removeFromWishlist, isTouchDisabled }: CountryCardProps) => (
  <View>
    <PlaceCard data={data} width={WIDTH} height={200} borderRadius={24} onPress={onPress}>
      <VynText fontStyle="bold" color="white" textAlign="left" numberOfLines={2}>
        {data.destination.name}
      </VynText>
      <View style={styles.facts}>
        {data.dayCount !== undefined && <Fact icon="calendar-today" text={`${data.dayCount} d`} />}
        {data.passengerCount !== undefined && <Fact icon="group" text={String(data.passengerCount)} />}
      </View>
    </PlaceCard>
    {removeFromWishlist && (
      <Touchable
        label={`Remove ${data.destination.name} from your wishlist`}
        disabled={isTouchDisabled}
        onPress={removeFromWishlist}
        binds="remove"
        style={styles.heart}
      >
        <Icon name="favorite" color={THEME.text_white} fill={THEME.text_white} />
      </Touchable>
    )}
  </View>
);

/**
 * Small icon with a text beside it. The card leaves it out only when the count is undefined, so a
 * count of 0 would still appear.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} color={THEME.text_white} />
    <VynText size="xxs" color="white">
      {text}
    </VynText>
  </View>
);

/**
 * Two cards take 96% of the container's width, which leaves 4% as the gap between the columns. The
 * constant may stand below the component because it is read only when a card renders.
 */
const WIDTH = DIMENSIONS.CONTAINER_WIDTH * 0.48;
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  fact: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  heart: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
