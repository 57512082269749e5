/*
 * Draws titled values of an order below each other, leaving out those that are unknown.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { type FontSize, VynText } from '../../../ui/VynText';

interface Detail {
  /**
   * Also the React key of the row, so titles must be unique within one list.
   */
  title: string;
  /** The row is hidden if `value` is undefined or "". */
  value: string | number | undefined;
  valueType?: 'money';
}

/**
 * Compares with undefined and "" instead of testing for falsiness, so the number 0 counts as known
 * and an amount of 0 keeps its row.
 */
const isKnown = ({ value }: Detail) => value !== undefined && value !== '';

export const PaymentDetailsList = ({ data, fontSize }: { data: readonly Detail[]; fontSize?: FontSize }) => (
  <View style={styles.list}>
    {data.filter(isKnown).map((item) => (
      <PaymentDetail key={item.title} item={item} fontSize={fontSize} />
    ))}
  </View>
);

interface PaymentDetailProps {
  item: Detail;
  fontSize?: FontSize;
}

/**
 * Doesn't check for a missing value, because only the list filters. `fontSize` applies to the
 * title and to plain values, whereas money has the fixed size `s`.
 */
export const PaymentDetail = ({
  item: { title, value, valueType },
  fontSize = 'xxs',
}: PaymentDetailProps) => (
  <View style={styles.row}>
    <VynText size={fontSize} textAlign="left" color={THEME.text_gray}>
      {title}
    </VynText>
    {valueType === 'money' ? (
      <MoneyComp amount={value} size="s" />
    ) : (
      <VynText size={fontSize} fontStyle="semiBold" textAlign="right" selectable style={styles.value}>
        {value}
      </VynText>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.r },
  value: { flex: 1 },
});
