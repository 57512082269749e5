/*
 * Shows a fetched bill, lets the customer change the amount if the bill's rule allows it, and
 * starts the payment. `useShownBill` picks the bill and `amountRuleOf` derives the rule; an amount
 * that passes goes to `usePlatformFee`, and both add up to the total on the button. A press hands
 * everything to `BillCheckout` through a ref, together with a `refetch` function that gets the
 * newest bill.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { sumRupees } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BBPSLogo } from '../../../shared/bills/BBPSLogo';
import type { FetchedBill } from '../../../shared/bills/Bill';
import { type CardConsent, TokenizeCard } from '../../../shared/store/checkout/TokenizeCard';
import { STORE_MITC } from '../../../shared/store/STORE_MITC';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { BillerHeader } from '../BillerHeader';
import { AdditionalDetails } from './AdditionalDetails';
import { amountFault, amountRuleOf, withoutZeros } from './amountRules';
import { BillCheckout, type BillCheckoutHandle } from './BillCheckout';
import { BillInput } from './BillInput';
import { BreakdownModal } from './BreakdownModal';
import { usePlatformFee } from './platformFee';
import { useBillAgain } from './useBillAgain';
import { type BillToPay, useShownBill } from './useShownBill';

const pageName = 'BBPSPayment';
const category = 'BBPS';

/**
 * Shows the bill, the amount and the platform fee before the payment. While another page is open above, this page keeps
 * its bill, even if the customer starts to pay another bill there.
 */
export default function BBPSPayment() {
  const toPay = useShownBill();
  // The key mounts `Payment` anew when the id changes, so the typed amount, the consent and an
  // open breakdown don't carry over to another bill.
  return toPay ? <Payment key={toPay.id} toPay={toPay} /> : <Redirect backTo="BBPSEntry" />;
}

function Payment({ toPay }: { toPay: BillToPay }) {
  const { subCategory, biller, customerParams, bill } = toPay;
  const navigation = useNavigation();
  // Null until `BillCheckout` has mounted, hence the optional calls below.
  const checkout = useRef<BillCheckoutHandle>(null);
  const rule = amountRuleOf(bill);
  // `useState` reads the initial amount only on mount. A later change of the rule doesn't reach
  // the field unless `Payment` is mounted again.
  const [typed, setTyped] = useState(rule.initialAmount);
  // The checks, the fee and the order use the typed text without trailing zeros, such as '500' for
  // '500.00', while the field keeps the text as typed.
  const currentAmount = rule.isEditable ? withoutZeros(typed) : rule.initialAmount;
  const [consent, setConsent] = useState<CardConsent>({ saveCard: false });
  const [isBreakdownVisible, setIsBreakdownVisible] = useState(false);
  const { message, details } = bill;
  // The callback reads the ref when it is called, so it tells whether a payment is running at that
  // moment, not at the last render.
  const { isAsking, refetch } = useBillAgain(toPay, () => checkout.current?.isPaying() ?? false);
  useEffect(() => EventLogger.pageEvent({ pageName, subCategory }), [subCategory]);

  const fault = amountFault(currentAmount, rule);
  // Text that isn't a number becomes NaN, which fails `> 0` just as 0 does.
  const isPayable = Number(currentAmount) > 0 && !fault;
  // Undefined keeps the spinner on the button, null means that the fee can't be shown but still
  // allows the payment, and a number is added to the total.
  const BbpsFee = usePlatformFee({
    subCategory,
    billerId: biller.billerId,
    amount: isPayable ? currentAmount : null,
  });
  // Counts an unknown fee as 0. An amount of 500 with a fee of 3.54 gives a total of 503.54; if
  // the fee is null, the total is 500 and a note on the page mentions a possible fee.
  const chargedFee = isPayable ? (BbpsFee ?? 0) : 0;
  const isFeeCharged = chargedFee > 0;
  const totalPayable = sumRupees([Number(currentAmount), chargedFee]);

  /** Returns the bill in the format of the order request. */
  const billIn = ({ billFetchInfo }: FetchedBill) => ({
    ...billFetchInfo,
    subCategory,
    customerParams,
    ...biller,
  });

  function pay() {
    // The breakdown calls this function too, so the state of the footer's button isn't enough to
    // keep out an amount that can't be paid.
    if (!isPayable) return;
    Keyboard.dismiss();
    setIsBreakdownVisible(false);
    EventLogger.actionEvent({ action: 'Pay_Button_Pressed', pageName, amountPaid: currentAmount });
    checkout.current?.pay({
      category,
      subCategory,
      amount: currentAmount,
      bill: billIn(bill),
      async refetch() {
        // `currentAmount` belongs to the render in which the customer pressed, so typing during
        // the wait doesn't change the amount that is passed here.
        const newest = await refetch(Number(currentAmount));
        // Passes a missing bill on as it is, because `billIn` can't take one apart.
        return newest && billIn(newest);
      },
      consent,
      summary: {
        ...biller,
        subCategory,
        identifier: Object.values(customerParams)[0],
        amount: isFeeCharged ? totalPayable : currentAmount,
      },
    });
  }
  // Counts only once nothing is loading, because the spinner takes precedence in the footer.
  const type = isPayable ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="Pay Bill"
        footer={
          <>
            <VynButton
              text={`Pay ${getMoney(totalPayable)}`}
              // The button shows a spinner until the bill and the platform fee are loaded, because the total depends on
              // both.
              type={isAsking || (isPayable && BbpsFee === undefined) ? VynButtonTypes.LOADING : type}
              onPress={pay}
            />
            {isFeeCharged && (
              <UnderlineButton
                text="See bill amount and fee"
                fontSize="xxs"
                btnStyle={styles.link}
                onPress={() => setIsBreakdownVisible(true)}
              />
            )}
          </>
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <BillerHeader
            biller={biller}
            lines={Object.entries(customerParams).map(([name, value]) => `${name}: ${value}`)}
          />
          <View style={styles.amount}>
            <BillInput
              currentAmount={typed}
              setCurrentAmount={setTyped}
              isEditable={rule.isEditable}
              fault={fault}
            />
          </View>
          <AdditionalDetails data={details} />
          {message && <InfoNoteContainer text={message} />}
          {BbpsFee === null && (
            <InfoNoteContainer text="A platform fee may be added to this amount. We can’t show the fee right now." />
          )}
          <TokenizeCard
            service="BILL"
            bodyData={{ category, subCategory }}
            consent={consent}
            setConsent={setConsent}
            handleFeatureTnc={() => STORE_MITC.openStoreLink('legal')}
            width={DIMENSIONS.CONTAINER_WIDTH}
          />
          <BBPSLogo />
        </ScrollView>
        <BreakdownModal
          isVisible={isBreakdownVisible}
          close={() => setIsBreakdownVisible(false)}
          billAmount={currentAmount}
          BbpsFee={chargedFee}
          totalPayable={totalPayable}
          onPay={pay}
        />
      </ScreenWithHeader>
      <BillCheckout ref={checkout} returnScreen="BBPSEntry" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  amount: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.l,
  },
  link: { alignSelf: 'center' },
});
