/*
 * Shows fixed benefits of the RuPay card side by side, each as a round icon above a short text.
 */
import { StyleSheet, View } from 'react-native';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The order here is the order on the screen. `text` is also the React key, so it must be unique.
 * All entries share the width equally, so another one would make each column narrower.
 */
const benefits = [
  { icon: 'credit-card', text: 'Virtual Card' },
  { icon: 'tune', text: 'Shared Limit' },
  { icon: 'receipt', text: 'Single Billing' },
];

export const RupayBenefits = () => (
  <View style={styles.row}>
    {benefits.map(({ icon, text }) => (
      <View key={text} style={styles.benefit}>
        <RoundIcon name={icon} size={48} />
        <VynText size="xxs" fontStyle="semiBold">
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  benefit: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
