/*
 * Turns an array of row descriptions into a scrollable list with an icon, a label, a value and an
 * optional extra component per row. Hidden rows are filtered out first, then `isCurreny` picks how
 * the value is drawn. The component does no calculation, so the caller decides on order,
 * visibility and separators. Without `data` it renders nothing, not even `children`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export interface SummaryRow {
  /**
   * Becomes the React key, so two rows of one list must not share an id.
   */
  id: number;
  label: string;
  value: number | string | null;
  /** True if the value is an amount in whole rupees, false if it is a text. */
  isCurreny: boolean;
  /**
   * Reaches amounts only. A text row ignores it.
   */
  valueColor?: string;
  logo: IconName;
  sideComp?: ReactNode;
  /**
   * The list doesn't work out which row comes last, so the caller sets this to false on the row
   * that should end without a line.
   */
  showDash: boolean;
  visible: boolean;
}

const ICON = 36;

/** Lists the details of a deposit. `children` are shown above the list and scroll with it. */
export const SummaryList = ({ data, children }: { data?: readonly SummaryRow[]; children?: ReactNode }) =>
  data ? (
    <ScrollView contentContainerStyle={styles.list}>
      {children}
      {data
        .filter(({ visible }) => visible)
        .map(({ id, label, value, isCurreny, valueColor, logo, sideComp, showDash }) => (
          <View key={`Summary_${id}`}>
            <View style={styles.row}>
              <RoundIcon name={logo} size={ICON} />
              <View style={styles.texts}>
                <VynText size="xs" color={THEME.text_gray} textAlign="left">
                  {label}
                </VynText>
                <View style={styles.value}>
                  {isCurreny ? (
                    <MoneyComp amount={value} hideSuperScript size="l" textColor={valueColor} />
                  ) : (
                    <VynText size="l" fontStyle="bold" textAlign="left" style={styles.text}>
                      {value}
                    </VynText>
                  )}
                  {sideComp}
                </View>
              </View>
            </View>
            {showDash && <DashedLine />}
          </View>
        ))}
    </ScrollView>
  ) : null;

/**
 * `value` may wrap, so a wide `sideComp` moves below the amount on a narrow screen, and `text` may
 * shrink so that a long value breaks into lines instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  list: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', paddingBottom: DIMENSIONS.SPACING.l },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  value: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.sm },
  text: { flexShrink: 1 },
});
