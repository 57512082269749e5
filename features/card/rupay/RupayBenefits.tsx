import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const benefits = [
  { icon: 'credit-card', text: 'Virtual Card' },
  { icon: 'tune', text: 'Shared Limit' },
  { icon: 'receipt', text: 'Single Billing' },
];

export const RupayBenefits = () => (
  <View style={styles.row}>
    {benefits.map(({ icon, text }) => (
      <View key={text} style={styles.benefit}>
        <View style={styles.icon}>
          <Icon name={icon} size={22} color={THEME.waitlist_blue} />
        </View>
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
  icon: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
});
