/*
 * Lets the customer enter how much of the bill to pay in parts and leads on to the choice of a
 * plan. The typed text and the visibility live in the home tab's store, while the limit and the
 * down payment come from balanceEmiPlan. On each render the text is turned into a number and
 * checked, and the result drives the hint and the button together.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { getMoney } from '../../../../ui/money/getMoney';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { TextInput } from '../../../../ui/TextInput';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { type BalanceEmiPlan, balanceEmiPlan } from '../../../emi/balanceEmiPlan';
import { useHomeTab } from '../useHomeTab';

/** Nothing wrong: null. */
function faultOf(amount: number, { maxEligibleAmt }: BalanceEmiPlan): string | null {
  // The amount is built from digits alone, so this means zero or an empty field.
  if (amount <= 0) return 'Enter the amount that you want to pay in parts';
  // The limit itself is allowed: with a limit of 30,000, 30,000 passes and 30,001 doesn't.
  return amount > maxEligibleAmt ? `You can convert up to ${getMoney(maxEligibleAmt)}` : null;
}

/** How much of the bill is to be paid in parts. */
export function BalanceEmiDrawer({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const plan = balanceEmiPlan.use(({ data }) => data);
  const { showBalanceEmiDrawer, balanceEmiAmountEntered: text, ...actions } = useHomeTab();
  // Has to stay below both hooks, which must run in the same order on every render.
  if (!plan?.eligible) return null;

  // Drops the currency sign and the separators: "₹ 12,500" becomes 12500. An empty text becomes 0,
  // which faultOf answers with a request to enter an amount.
  const amount = Number(text.replace(/\D/g, ''));
  const fault = faultOf(amount, plan);
  const { downPaymentAmt, downPaymentType } = plan;
  const firstPayment = downPaymentType === 'MAD' ? 'the minimum amount due' : 'a down payment';

  // This is the store's function and takes a boolean. The one of the same name from useBalanceEmi
  // takes the navigation and options.
  const close = () => actions.handleConvertBalanceEmiDrawer(false);
  const choosePlan = () => {
    // The visibility is kept in the store and outlasts the navigation, so without this the drawer
    // would still be open when the customer comes back.
    close();
    navigation.navigate('ConvertToEmi', {
      preConversionData: {
        merchantName: 'Quorvel bill',
        category: 'BILL',
        merchantLogo: null,
        txnAmount: amount,
        amount,
        src: 'STATEMENT_BALANCE',
        downPaymentAmount: downPaymentAmt,
        downPaymentType,
      },
    });
  };

  // The note about the first payment ends in null rather than using &&, because a down payment of
  // 0 would otherwise be rendered as a bare number outside a text, which React Native rejects.
  return (
    <Drawer isVisible={showBalanceEmiDrawer} closeModal={close} label="Pay this bill in parts">
      <DrawerMarker />
      <View style={styles.content}>
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Pay this bill in parts
        </VynText>
        <TextInput
          aria-label="Amount"
          value={text}
          onChangeText={actions.processTextTwo}
          keyboardType="number-pad"
          placeholder="₹ 0"
          placeholderTextColor={THEME.text_gray}
          maxLength={14}
          style={styles.amount}
        />
        <VynText
          size="xxs"
          color={fault ? THEME.text_error : THEME.text_gray}
          accessibilityLiveRegion="polite"
        >
          {fault ?? `Up to ${getMoney(plan.maxEligibleAmt)}`}
        </VynText>
        {downPaymentAmt ? (
          <VynText size="xxs" color={THEME.text_warn} style={styles.note}>
            {`You pay ${firstPayment} of ${getMoney(downPaymentAmt)} first.`}
          </VynText>
        ) : null}
      </View>
      <VynButton
        type={fault ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
        text="Choose a plan"
        width={VynButtonWidthSize.LARGE}
        onPress={choosePlan}
      />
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
  note: {
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    overflow: 'hidden',
    lineHeight: 18,
    backgroundColor: palette.amberTint,
  },
});
