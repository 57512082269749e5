/*
 * Shows the number and the expiry date of a card as plain text that can't be edited. While the
 * details are loading, the captions stay and a grey placeholder stands in for each value.
 */
import { StyleSheet, View } from 'react-native';
import type { PinDetails } from '../../../shared/upi/pin/pinDetails';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OwnCardProps {
  details: PinDetails;
  /**
   * While this is true, neither `value` is shown, so the fields may still be empty then.
   */
  isLoading: boolean;
}

export const OwnCard = ({ details: { cardNumber, expiry }, isLoading }: OwnCardProps) => (
  <View style={styles.box}>
    <VynText color="inactive" textAlign="left">
      RuPay Card Number
    </VynText>
    {isLoading ? <Skeleton style={{ width: '70%', height: 20 }} /> : <Value text={cardNumber.value} />}
    <VynText color="inactive" textAlign="left" style={styles.next}>
      Card Expiry Date
    </VynText>
    {isLoading ? <Skeleton style={{ width: '20%', height: 20 }} /> : <Value text={expiry.value} />}
  </View>
);

/**
 * Declared below `OwnCard`, which works because `OwnCard` reads it only when it renders, after the
 * module has been evaluated.
 */
const Value = ({ text }: { text: string }) => (
  <VynText size="m" fontStyle="semiBold" textAlign="left">
    {text}
  </VynText>
);

const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  next: { marginTop: DIMENSIONS.SPACING.s },
});
