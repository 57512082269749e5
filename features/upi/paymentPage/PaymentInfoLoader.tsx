/*
 * Shows grey shapes in place of the payee, the amount and the note while the payment details load,
 * with a text that says so.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const PaymentInfoLoader = () => (
  <View style={styles.column}>
    <Skeleton style={styles.face} />
    <Skeleton style={{ width: '70%', height: 20 }} />
    <Skeleton style={{ width: '50%' }} />
    <Skeleton style={{ width: '40%', height: 45 }} />
    <Skeleton style={{ width: '85%', height: 30 }} />
    <VynText fontStyle="semiBold">Getting User Details</VynText>
  </View>
);

/**
 * The radius of 43 is just over half of 85, which makes the square `face` a full circle.
 */
const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 290,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  face: { width: 85, height: 85, borderRadius: 43 },
});
