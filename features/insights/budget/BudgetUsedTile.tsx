/*
 * Shows the used share of the budget as a small gauge with a percentage, and opens the budget page
 * when tapped.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BudgetGauge, budgetUseColour } from './BudgetGauge';

/**
 * Water levels for this 40 high gauge: 50% spent fills 20, 85% fills 28 (70% of 40), and 120%
 * fills 31.2 (78% of 40).
 */
const steps = { above80: 70, above100: 78 };

export function BudgetUsedTile({ percent }: { percent: number }) {
  const navigation = useNavigation();
  // The page name is fixed, so taps on a tile placed on another page would be logged for
  // "AllTransactions" as well.
  const press = () => {
    EventLogger.actionEvent({ action: 'BudgetDetails', pageName: 'AllTransactions' });
    navigation.navigate('BudgetSpendsPlanner');
  };
  return (
    <Touchable onPress={press} style={styles.tile}>
      <BudgetGauge percent={percent} steps={steps} width={20} height={40} />
      <View>
        <VynText size="xxxs" color="white" textAlign="left">
          Budget Used
        </VynText>
        <VynText fontStyle="bold" textAlign="left" color={budgetUseColour(percent, 'dark')}>
          {`${percent}%`}
        </VynText>
      </View>
      <Icon name="chevron-right" size={18} color={THEME.text_white} />
    </Touchable>
  );
}

/**
 * The background is dark, which is why the percentage uses the "dark" colours of
 * `budgetUseColour`. Change the two together.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.s,
    borderWidth: 1,
    borderColor: '#404b56',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: '#0c1f27',
  },
});
