/*
 * Shows the chart of one month with a row of tabs below it that also explains the marker colours.
 * The month and the selected kind go through spendSeries, and the result is passed to ChartAlt. A
 * month without positive amounts gets a low, flat chart without tabs.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SpendMonth } from '../spends/cardSpends';
import { type Kind, kinds } from '../spends/kindOf';
import { ChartAlt } from './ChartAlt';
import { kindsIn, spendSeries } from './spendSeries';

const verbs: Readonly<Record<Kind, string>> = {
  Spends: 'spent',
  Refunds: 'refunded',
  Repayments: 'repaid',
};

/** Chart of a month. The customer chooses whether the curve shows spends, refunds or repayments. */
export function SpendsGraph({ month }: { month: SpendMonth }) {
  // Holds what the customer pressed, which can differ from the kind shown. If a month without
  // refunds follows, the chart shows spends, but "Refunds" is still stored and applies again to a
  // later month that has refunds.
  const [chosen, setChosen] = useState<Kind>('Spends');
  const found = kindsIn(month);
  // Shows the spends if this month has no transactions of the selected kind.
  const kind = found.includes(chosen) ? chosen : 'Spends';
  const isEmpty = found.length === 0;
  // Needed for more than speed: ChartAlt compares dataArray by identity, so a new series on each
  // render would discard the selected marker.
  const series = useMemo(() => spendSeries(month, kind), [month, kind]);
  return (
    <View>
      <ChartAlt
        {...series}
        width={SCREEN_WIDTH}
        height={isEmpty ? EMPTY_HEIGHT : HEIGHT}
        nullGraph={isEmpty}
        verb={verbs[kind]}
      />
      {!isEmpty && (
        <View accessibilityRole="tablist" style={styles.kinds}>
          {kinds.map((each) => (
            <Touchable
              key={each}
              role="tab"
              state={{ selected: each === kind }}
              disabled={!found.includes(each)}
              hitSlop={hitSlopFor(LINE)}
              onPress={() => setChosen(each)}
              style={[styles.kind, !found.includes(each) && styles.none]}
            >
              <View style={[styles.dot, dots[each]]} />
              <VynText size="xxs" fontStyle={each === kind ? 'bold' : 'medium'}>
                {each}
              </VynText>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const HEIGHT = 144;
/** Height of a chart without transactions. Its flat line has no markers, which would need more space. */
const EMPTY_HEIGHT = 40;
const LINE = 16;

/**
 * The keys must be the names in Kind, because the tabs look up their dot by kind. The colours
 * repeat those of the markers in ChartAlt, so change both together.
 */
const dots = StyleSheet.create({
  Spends: { borderWidth: 2, borderColor: THEME.text_blue },
  Refunds: { backgroundColor: THEME.state_success },
  Repayments: { borderWidth: 1.5, borderColor: THEME.text_black, backgroundColor: THEME.bg_button },
});
const styles = StyleSheet.create({
  kinds: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  none: { opacity: 0.4 },
  dot: { width: 9, height: 9, borderRadius: 5 },
});
