/*
 * Decides from the `emi` prop what the transaction page shows about EMIs: a placeholder, a row
 * without an action, an offer or nothing. Only the offer can be pressed. It logs that it was
 * shown, and on a press it logs the action and passes the transaction's data to the page
 * "ConvertToEmi". The eligibility is decided by the caller, and nothing is requested here.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { analytics } from '../../../platform/analytics';
import type { PlanId } from '../../../shared/emi/conversion/PreConversionData';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const screen_name = 'TransactionDetails';
const { TRANSACTION_EMI_FLOW } = amplitudeEvents;

/**
 * "asked" shows the placeholder, "later" the row without an action, and null shows nothing. An
 * object means that the transaction can be converted with the plan `planId`.
 */
interface EmiConversionViewProps {
  transaction: CardTransaction;
  emi: 'asked' | 'later' | { planId: PlanId } | null;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Row that opens the page on which the customer converts the transaction to EMIs. If the transaction isn't settled yet,
 * the row says that EMIs are only possible later.
 */
export function EmiConversionView({ transaction, emi, navigation }: EmiConversionViewProps) {
  if (emi === 'asked') return <Skeleton style={styles.placeholder} />;
  if (emi === 'later')
    return (
      <ActionRow
        icon="insert-chart"
        title="Convert to EMI?"
        text="You can convert this purchase to EMIs once the payment is complete."
      />
    );
  // An offer needs an amount, so the row is left out if it is undefined, even if there is a plan.
  // An amount of 0 passes this check.
  const { amount } = transaction;
  if (emi === null || amount === undefined) return null;
  return <EmiOffer transaction={transaction} amount={amount} planId={emi.planId} navigation={navigation} />;
}

/**
 * Replaces `emi` with the values that `EmiConversionView` has already checked, so the offer needs
 * no further checks for a missing amount or plan.
 */
interface EmiOfferProps extends Omit<EmiConversionViewProps, 'emi'> {
  amount: number;
  planId: PlanId;
}

/**
 * A component of its own, so that the effect runs when the offer appears, and not while the
 * placeholder or the "later" row is shown.
 */
function EmiOffer({ transaction, amount, planId, navigation }: EmiOfferProps) {
  // The empty dependency list logs the offer once per mount, not again when the props change.
  useEffect(() => {
    amplitudeLogEvent(TRANSACTION_EMI_FLOW, { screen_name, status: 'ConvertBalanceToEMI' });
  }, []);
  // If the transaction has no `txnAmount`, `amount` is used for both. For example, an amount of
  // 5000 alone is sent as 5000 in both fields, while a separate `txnAmount` is kept.
  const { transactionId, txnAmount = amount, merchant, category, merchantLogo, item } = transaction;
  const convert = () => {
    analytics.event('Action_TxnDetailsEmiConvert', { txnId: transactionId, amount, txnAmount });
    amplitudeLogEvent(TRANSACTION_EMI_FLOW, { screen_name, action_name: 'ConvertBalanceToEMI' });
    // The next page gets all its data through these parameters. A missing merchant becomes an
    // empty string, whereas the other optional fields may stay undefined.
    navigation.navigate('ConvertToEmi', {
      preConversionData: {
        merchantName: merchant ?? '',
        category,
        merchantLogo,
        transactionId,
        txnAmount,
        amount,
        planId,
        src: EMI_SOURCE.purchase,
        downPaymentAmount: item?.downPaymentAmt,
        downPaymentType: item?.downPaymentType,
      },
    });
  };
  return (
    <ActionRow
      icon="insert-chart"
      title="Convert to EMI?"
      text={
        <VynText size="xxs" color={THEME.created_green_text} textAlign="left">
          Transaction is eligible
        </VynText>
      }
      onPress={convert}
    />
  );
}

/**
 * The fixed height reserves room for the row while the answer is pending, and the radius matches
 * that of the panels.
 */
const styles = StyleSheet.create({ placeholder: { height: 72, borderRadius: PANEL_STYLE.borderRadius } });
