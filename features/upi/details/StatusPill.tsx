/*
 * Draws a status text in a coloured label, or nothing if the text is empty. Only the left corners
 * are rounded, because `PaymentTimeline` places the label against the right edge.
 */
import { StyleSheet, View } from 'react-native';
import type { StatusPillData } from '../../../shared/upi/details/transactionParts';
import { VynText } from '../../../ui/VynText';

export function StatusPill({ text, color, backgroundColor }: Omit<StatusPillData, 'errorMessage'>) {
  if (!text) return null;
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <VynText size="xxs" fontStyle="semiBold" color={color}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { width: 80, paddingVertical: 4, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
});
