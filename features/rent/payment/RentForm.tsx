/*
 * Turns a typed rent into a payment. The text is parsed and checked against the limits, a valid
 * amount gets a quote with the fee, and the quote enables the button and supplies its total. Once
 * useRentPayment has an order, the gateway's page takes the place of the form. A failed quote or
 * payment shows an error page whose retry resets both.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { balances } from '../../../shared/cardBill/balances';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { askForRentTerms, rentLockOf, rentTerms } from '../../../shared/rent/rentTerms';
import { type CardConsent, TokenizeCard } from '../../../shared/store/checkout/TokenizeCard';
import { GatewayPage } from '../../../shared/store/payment/GatewayPage';
import { STORE_MITC } from '../../../shared/store/STORE_MITC';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { SquareCheckBoxContainer } from '../../../ui/forms/SquareCheckBox';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type Landlord, landlords } from '../landlords/landlords';
import { RentIcon } from '../RentIcon';
import { RentPage } from '../RentPage';
import { readRent, rentErrorOf } from '../rentAmount';
import { rentError } from '../rentError';
import { StepButton } from '../StepButton';
import { QuoteRows } from './QuoteRows';
import { useRentPayment } from './useRentPayment';
import { useRentQuote } from './useRentQuote';

interface RentFormProps {
  landlord: Landlord;
  rentLimit: number | undefined;
  /** True if the customer has already accepted the terms of rent payments. */
  hasConsent: boolean;
}

/** Minimum length of the typed amount before the fee is fetched. Shorter amounts are usually incomplete. */
const MIN_DIGITS = 3;

/** Formats an amount for the text field: 9500.5 → "9500.50". */
const textOf = (rent = 0) => (rent ? rent.toFixed(2).replace('.00', '') : '');

/** Asks for the rent amount, shows the fee and starts the payment. */
export function RentForm({ landlord, rentLimit, hasConsent }: RentFormProps) {
  const { id, recipientName, rentAmount, accountNo, vpa, paidFor } = landlord;
  // Starts with the landlord's stored rent, for example 18000 → "18000". Later changes of the
  // landlord's data don't overwrite what the customer has typed.
  const [typed, setTyped] = useState(textOf(rentAmount));
  const [agrees, setAgrees] = useState(true);
  const [card, setCard] = useState<CardConsent>({ saveCard: false });
  const terms = rentTerms.useData();
  const minAmount = terms.data?.minAmount;
  // Ignores the old balance if the balance couldn't be refetched.
  const available = balances.useData(({ data, hasFailed }) =>
    hasFailed ? undefined : data?.availableBalance,
  );

  const amount = readRent(typed);
  const payment = useRentPayment(landlord, amount);
  const bounds = { minAmount, rentLimit, available };
  // A lock on rent payments takes precedence over faults in the amount. An empty field counts as
  // 0, because readRent returns NaN for it.
  const rentFault = rentLockOf(terms.data) ?? rentErrorOf(typed.trim() === '' ? 0 : amount, bounds);
  // NaN fails the comparison with 0, so unreadable text never asks for a fee. "60" is too short,
  // while "6000" is asked for if it is within the limits.
  const isAsked = amount > 0 && typed.trim().length >= MIN_DIGITS && !rentFault;
  const { quote, hasFailed, askAgain } = useRentQuote(id, isAsked ? String(amount) : null);
  // The balance must cover the fee too. With 18,100 available, a rent of 18,000 fits, but its
  // total of 18,212.40 doesn't.
  const isTooMuch = quote !== null && available !== undefined && quote.totalAmount > available;
  const errorMsg = isTooMuch ? 'The rent and the fee are more than your available balance' : rentFault;

  // Both limits must be known before paying. The balance isn't required, because it is undefined
  // after a failed refetch.
  const hasBounds = minAmount !== undefined && rentLimit !== undefined;
  // While the fee of a valid amount is loading, quote is null and paying is blocked, so the
  // customer sees the total first.
  const canPay =
    amount > 0 && hasBounds && !errorMsg && (hasConsent || agrees) && (!isAsked || quote !== null);
  const pay = () => {
    if (!canPay) return;
    // Sends the consent just when it wasn't given earlier. In that case canPay has already made
    // sure that the box is ticked.
    payment.pay({ ...(!hasConsent && { paymentConsent: true }), ...card });
  };
  // Either the quote or the payment may have failed, so both are reset. The choice about saving
  // the card goes back to its start value as well.
  const retry = () => {
    payment.forgetFailure();
    setCard({ saveCard: false });
    askAgain();
  };
  // The two limits have different sources: the minimum comes from the rent terms and the maximum
  // from the list of landlords. The empty catch keeps a failed refetch from becoming an unhandled
  // rejection.
  const readBounds = () => {
    askForRentTerms();
    if (rentLimit === undefined) landlords.refetch().catch(() => {});
  };

  // This return must stay below the hooks, because React needs the same hooks in each render. The
  // form's state lives in this component, so the typed amount is still there when the order is
  // gone.
  if (payment.order)
    return <GatewayPage page={{ html: payment.order.html }} gateway="payu" onEnd={payment.end} />;
  // The dialog stands beside the page, so its question can also appear while the page shows an
  // error.
  return (
    <>
      <RentPage
        title="Pay Rent"
        backTo="RentDashboard"
        isError={hasFailed || payment.hasFailed}
        errorConfig={{
          ...rentError(retry),
          ...(payment.hasFailed && {
            errorDescription: 'We couldn’t pay your rent. Your card was not charged. Please try again.',
          }),
        }}
        footer={
          <StepButton
            text={quote ? `Pay ${getMoney(quote.totalAmount)}` : 'Pay'}
            isBusy={payment.isBusy}
            isReady={canPay}
            onPress={pay}
          />
        }
      >
        <View style={styles.landlord}>
          <RentIcon paidFor={paidFor} />
          <View style={styles.name}>
            <VynText fontStyle="bold" textAlign="left" numberOfLines={2}>
              {recipientName || 'Your landlord'}
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left" numberOfLines={1}>
              {accountNo ? `Bank account ${getMaskedNumber(accountNo, { mask: 'xxxx' })}` : vpa}
            </VynText>
          </View>
        </View>
        <RupeeField
          label="Rent"
          value={typed}
          onChangeText={setTyped}
          isWrong={errorMsg !== null}
          editable={!payment.isBusy}
          maxLength={14}
        />
        {errorMsg && <ErrorLine text={errorMsg} />}
        {!hasBounds && (
          <QueryContent
            what="the limits for rent payments"
            hasFailed={!terms.isLoading && (terms.hasFailed || terms.data !== undefined)}
            onRetry={readBounds}
            placeholder={null}
          />
        )}
        {isAsked && <QuoteRows rent={amount} quote={quote} />}
        {!hasConsent && (
          <SquareCheckBoxContainer
            text="I confirm that I am paying rent to my landlord. I agree to the rent payment terms."
            isChecked={agrees}
            disabled={payment.isBusy}
            onChecked={setAgrees}
          />
        )}
        <TokenizeCard
          service="RENT"
          bodyData={{ id }}
          consent={card}
          setConsent={setCard}
          handleFeatureTnc={() => STORE_MITC.openStoreLink('termsAndCond')}
        />
      </RentPage>
      <PayAgainDialog question={payment.question} />
    </>
  );
}

const styles = StyleSheet.create({
  landlord: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  name: { flex: 1, minWidth: 0, gap: DIMENSIONS.SPACING.xs },
});
