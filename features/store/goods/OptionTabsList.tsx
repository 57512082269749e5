import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Savings } from './useSavings';

interface OptionTabItem {
  text: string;
  subText: string;
  icon: IconName;
}

/** Shows the advantages of buying a product in the store, such as support and EMIs. */
export function OptionTabsList({ byPoints, firstInstalment }: Savings) {
  const options: OptionTabItem[] = [
    { text: '24/7', subText: 'Support', icon: 'call' },
    { text: 'Secure', subText: 'Transaction', icon: 'lock' },
  ];
  if (firstInstalment) options.unshift({ text: 'EMI', subText: 'available', icon: 'calendar-today' });
  if (byPoints) options.unshift({ text: 'Pay via', subText: 'rewards', icon: 'star' });
  return (
    <View style={styles.row}>
      {options.map(({ text, subText, icon }) => (
        <View key={text} style={styles.tab}>
          <RoundIcon name={icon} size={36} backgroundColor={THEME.bg_white} />
          <VynText size="xxs" fontStyle="semiBold">
            {text}
          </VynText>
          <VynText size="smallest" numberOfLines={1}>
            {subText}
          </VynText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SCREEN_WIDTH * 0.03 },
  tab: {
    width: SCREEN_WIDTH * 0.19,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
