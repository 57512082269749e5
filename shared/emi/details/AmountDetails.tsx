/*
 * Renders a section that opens and closes when its heading is pressed, with a short subtraction
 * inside: the principal, minus the billed part, equals the rest. The billed part is summed from
 * the posted instalments on each render, so it follows the `emi` prop. The open state lives here,
 * and a parent only hears about changes through `onToggle`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sumRupees } from '../../../core/helpers/money';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InstalmentAmountDetailsSingleItem } from '../costs/InstalmentAmountDetailsSingleItem';
import type { Emi } from '../Emi';

interface AmountDetailsProps {
  emi: Emi;
  /**
   * Receives the new state: the first press opens the section and passes false.
   */
  onToggle?: (isCollapsed: boolean) => void;
}

/** Shows the total amount of an EMI, and how much of it was already billed. */
export function AmountDetails({ emi, onToggle }: AmountDetailsProps) {
  const [amountDetailsCollapsed, setAmountDetailsCollapsed] = useState(true);
  // Adds up the principal of the instalments, not their full amounts, because the result is
  // subtracted from the total principal below. With a principal of 12000 and three billed parts of
  // 1000, 3000 is billed and 9000 remains.
  const billed = sumRupees(emi.postedScheduleDetails.map(({ principalAmt }) => principalAmt));
  const toggle = () => {
    onToggle?.(!amountDetailsCollapsed);
    setAmountDetailsCollapsed(!amountDetailsCollapsed);
  };
  return (
    <View style={styles.section}>
      <Touchable state={{ expanded: !amountDetailsCollapsed }} onPress={toggle} style={styles.head}>
        <VynText size="m" fontStyle="bold" textAlign="left" style={styles.title}>
          Amount details
        </VynText>
        <Icon name={amountDetailsCollapsed ? 'keyboard-arrow-down' : 'keyboard-arrow-up'} size={22} />
      </Touchable>
      {!amountDetailsCollapsed && (
        <>
          <InstalmentAmountDetailsSingleItem amountDescription="Amount" amountValue={emi.totalPrincipalAmt} />
          <InstalmentAmountDetailsSingleItem
            calculationSymbol="−"
            amountDescription="Amount already billed (interest not included)"
            amountValue={billed}
          />
          <InstalmentAmountDetailsSingleItem
            calculationSymbol="="
            amountDescription={emi.status === 'FORECLOSED' ? 'Amount foreclosed' : 'Amount not billed yet'}
            amountValue={sumRupees([emi.totalPrincipalAmt, -billed])}
            isTitleBold
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
});
