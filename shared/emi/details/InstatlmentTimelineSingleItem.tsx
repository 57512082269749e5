import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { PostedInstalment } from '../Emi';

interface InstatlmentTimelineSingleItemProps {
  item: PostedInstalment;
  /** True for the last instalment, which has no line below it. */
  hideDashes: boolean;
}

/** Shows an instalment that is already on a bill, with a dashed line to the next instalment. */
export const InstatlmentTimelineSingleItem = ({ item, hideDashes }: InstatlmentTimelineSingleItemProps) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <View style={styles.dot} />
      {!hideDashes && <View style={styles.dashes} />}
    </View>
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {item.instalmentNumber === undefined ? 'EMI' : `EMI ${item.instalmentNumber}`}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray} textAlign="left">
        {item.postedDate ? getFormattedDate({ date: item.postedDate }) : ''}
      </VynText>
    </View>
    <MoneyComp amount={item.instalmentAmount} size="s" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm, minHeight: 56 },
  line: { width: 12, alignItems: 'center', paddingTop: 4 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: THEME.state_success },
  // The view is twice as wide as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  dashes: {
    flex: 1,
    width: 2,
    marginRight: -1,
    marginTop: 4,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.text_gray,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
