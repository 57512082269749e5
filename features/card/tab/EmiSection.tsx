/*
 * Turns the `emiSummary` query into a row with two figures that leads to `DashboardEmi`. The row
 * replaces the skeleton as soon as there is either data or a failure, and it can be tapped in both
 * cases, so a failed request doesn't block the way to the EMIs.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { TabSection } from '../../../shared/card/TabSection';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Shows the number of active EMIs and their total amount, or asterisks if the EMIs couldn't be loaded. */
export function EmiSection({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // `hasFailed` matters only while there is no data. If both are present, the figures are shown
  // and the failure stays invisible.
  const { data: summary, hasFailed } = emiSummary.useData();
  // `??` replaces only a missing figure. With 0 active EMIs the customer sees "0", whereas `||`
  // would turn that into asterisks.
  return (
    <TabSection title="My EMIs">
      {!summary && !hasFailed ? (
        <Skeleton style={styles.placeholder} />
      ) : (
        <Touchable
          label="Open my EMIs"
          onPress={() => navigation.navigate('DashboardEmi')}
          style={styles.row}
        >
          <View style={styles.figure}>
            <VynText size="xxs" color={THEME.text_body_main}>
              Active EMIs
            </VynText>
            <VynText size="l" fontStyle="bold">
              {summary?.activeEmi ?? '**'}
            </VynText>
          </View>
          <View style={styles.figure}>
            <VynText size="xxs" color={THEME.text_body_main}>
              Total amount
            </VynText>
            <MoneyComp
              amount={summary?.totalEmiAmount ?? '****'}
              size="l"
              adjustsFontSizeToFit
              numberOfLines={1}
            />
          </View>
          <Icon name="chevron-right" size={22} color={THEME.waitlist_blue} />
        </Touchable>
      )}
    </TabSection>
  );
}

/**
 * The two figures share equally the width that the chevron leaves. The total stays on one line and
 * its font shrinks if it's too long, so it doesn't push the chevron out of the row.
 */
const styles = StyleSheet.create({
  placeholder: { height: 48 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  figure: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
