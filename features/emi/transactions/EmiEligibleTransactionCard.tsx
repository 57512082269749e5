import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { NavigationService } from '../../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { EligibleTransaction } from '../../../shared/emi/eligibleTransactions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { cutName } from '../cutName';
import { logConvertPress } from './logConvertPress';

export interface EmiEligibleTransactionCardProps {
  data: EligibleTransaction;
  navigation: Pick<ScreenNavigation, 'pop'>;
  /** True to close the current page when the customer presses the transaction. */
  popNavigation?: boolean;
}

/**
 * Shows a transaction that can be converted to EMIs, for pages outside "My EMI". After the conversion page, the back
 * button leads to "My EMI".
 */
export const EmiEligibleTransactionCard = memo(function EmiEligibleTransactionCard({
  data,
  navigation,
  popNavigation = false,
}: EmiEligibleTransactionCardProps) {
  const convert = () => {
    logConvertPress(data);
    amplitudeLogEvent(amplitudeEvents.EMI_FLOW, {
      screen_name: 'EMIDashboard',
      action_name: 'EmiEligibleTransactionClick',
    });
    if (popNavigation) navigation.pop();
    // Uses `NavigationService` instead of `navigation`, because the page that shows this card may already be closed.
    const app = new NavigationService();
    app.navigate('DashBoardEmi');
    app.navigate('ConvertToEmi', { preConversionData: data });
  };
  return (
    <Touchable onPress={convert} style={styles.card}>
      <CategoryIcon isSquare imageSizeType="big" category={data.category} merchantLogo={data.merchantLogo} />
      <VynText fontStyle="semiBold" numberOfLines={1}>
        {cutName(data.merchantName)}
      </VynText>
      <MoneyComp amount={data.amount} size="s" />
      <View style={styles.button}>
        <VynText size="xs" fontStyle="bold" color="primary">
          Convert
        </VynText>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.4,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  button: {
    alignSelf: 'stretch',
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
});
