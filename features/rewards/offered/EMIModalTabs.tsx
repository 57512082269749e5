import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Detail {
  icon: IconName;
  title: string;
  value: unknown;
  isAmount?: boolean;
}

/** Returns true if there is a value to show. Numbers between -1 and 1 count as missing. */
const hasValue = (value: unknown): value is string | number =>
  typeof value === 'number' ? Math.trunc(value) !== 0 : typeof value === 'string' && value !== '';

/** Shows one detail of an EMI offer, such as the duration. Renders nothing if the value is missing. */
export function EMIModalTabs({ data: { icon, title, value, isAmount } }: { data: Detail }) {
  if (!hasValue(value)) return null;
  return (
    <View style={styles.row}>
      <Icon name={icon} size={20} color={THEME.bg_button} />
      <VynText size="xxs" textAlign="left" style={styles.title}>
        {title}
      </VynText>
      {isAmount ? (
        <MoneyComp amount={Number(value)} size="xs" />
      ) : (
        <VynText fontStyle="semiBold" textAlign="right" style={styles.value}>
          {value}
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  title: { flex: 1 },
  value: { maxWidth: '50%' },
});
