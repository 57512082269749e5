/*
 * Shows a sheet in which the customer types the part of the bill to convert, and then opens
 * `ConvertToEmi` with that amount. The limits come from two queries: `balanceEmiPlan` gives the
 * maximum and the down payment, `emiCharges` the minimum. Visibility and the typed text come from
 * `useBalanceEmi`, not from state in this component. On each render the text is turned into an
 * amount and checked, and the result decides both the message under the field and the look of the
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { wholeRupeesOf } from '../../../core/helpers/money';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { TextInput } from '../../../ui/TextInput';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { emiCharges } from '../emiCharges';
import { MadpayContainer } from './MadpayContainer';
import { useBalanceEmi } from './useBalanceEmi';

/**
 * Returns the error message for an amount, or null if the amount is valid. `least` is the minimum amount. Until it is
 * loaded, only the backend checks the minimum.
 */
function faultOf(amount: number, least: number | undefined, most: number): string | null {
  // The first check that fails decides the message. With a minimum of 2,500 and a maximum of
  // 10,000, an amount of 0 asks for an amount, 12,000 is too much, 2,000 is too little, and both
  // limits themselves are valid.
  if (amount <= 0) return 'Enter the amount that you want to convert to EMIs';
  if (amount > most) return `Please enter ${getMoney(most)} or less`;
  return least !== undefined && amount < least ? `Please enter ${getMoney(least)} or more` : null;
}

/**
 * Asks how much of the bill should be converted to EMIs. Render this component on each page that opens it with
 * `useBalanceEmi`.
 */
export function BalanceEmiDrawer({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const plan = balanceEmiPlan.useData(({ data }) => data);
  // Uses the minimum of the first instalment plan. It is undefined while there is no data and also
  // if the list is empty, and `faultOf` then skips this check.
  const least = emiCharges.useData(({ data }) => data?.installment[0]?.minTxnAmount);
  const { showBalanceEmiDrawer, balanceEmiAmountEntered: text, ...actions } = useBalanceEmi();
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render. The eligibility can change while the component is mounted, as the plan is
  // refetched.
  if (!plan?.eligible) return null;

  const { maxEligibleAmt, downPaymentAmt: downPaymentAmount, downPaymentType, planId, entityId } = plan;
  // `text` is what the field shows, so it is reduced to whole rupees before it becomes a number.
  const typed = Number(wholeRupeesOf(text));
  // The field only accepts whole rupees. Adds the paise if the customer converts everything, so that nothing is left to
  // pay on the bill.
  const amount = typed === Math.trunc(maxEligibleAmt) ? maxEligibleAmt : typed;
  // Checks the amount after the paise were added. With a maximum of 10,500.75, typing 10500 gives
  // 10,500.75, which is valid, while 10501 is above the maximum.
  const fault = faultOf(amount, least, maxEligibleAmt);

  // Relies on the check above and doesn't repeat it: `fault` makes the button inactive.
  const choosePlan = () => {
    actions.closeBalanceEmiDrawer();
    // Hands over everything that the conversion page needs from the plan, so `amount` here may
    // include paise although the field shows none. `isBalance` and `src` mark this as a conversion
    // of the bill, and `txnAmount` equals `amount` because there is no single purchase behind it.
    navigation.navigate('ConvertToEmi', {
      preConversionData: {
        merchantName: 'Card bill',
        category: 'BILL',
        merchantLogo: null,
        txnAmount: amount,
        amount,
        planId,
        entityId,
        src: EMI_SOURCE.statementBalance,
        downPaymentAmount,
        downPaymentType,
        isBalance: true,
      },
    });
  };

  return (
    <Drawer
      isVisible={showBalanceEmiDrawer}
      closeModal={actions.closeBalanceEmiDrawer}
      label="Convert this bill to EMIs"
    >
      <DrawerMarker />
      <SheetScroll
        footer={
          <VynButton
            type={fault ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            text="Choose EMI plan"
            width={VynButtonWidthSize.LARGE}
            onPress={choosePlan}
          />
        }
      >
        <View style={styles.content}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            Convert this bill to EMIs
          </VynText>
          <TextInput
            aria-label="Amount"
            value={text}
            onChangeText={actions.processText}
            keyboardType="number-pad"
            placeholder="₹ 0"
            maxLength={14}
            style={styles.amount}
          />
          <AnnouncedText size="xxs" color={fault ? THEME.text_error : THEME.text_gray}>
            {fault ?? `You can pay up to ${getMoney(maxEligibleAmt)} in EMIs`}
          </AnnouncedText>
          {downPaymentAmount ? (
            <MadpayContainer amount={downPaymentAmount} downPaymentType={downPaymentType} />
          ) : null}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    marginVertical: DIMENSIONS.SPACING.r,
  },
  amount: {
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderBottomWidth: 2,
    borderBottomColor: palette.blue,
    textAlign: 'center',
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_xxxl,
    color: THEME.text_black,
  },
});
