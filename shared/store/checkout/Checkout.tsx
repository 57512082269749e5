/*
 * Draws the checkout and passes the customer's decision on to the payment flow. `useCheckout`
 * keeps the choice between full payment, points and EMIs, and the button's text, the payment rows
 * and the order data are all derived from that one choice. The consent to save the card is kept
 * apart from it and joins the order data when the customer presses the buy button. The order isn't
 * created here: `getNextState` takes the data, and `isOrdering` reports the progress back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { idAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { EmiSelector } from '../../../ui/forms/EmiSelector';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { EmiTenureList } from '../emi/EmiTenureList';
import type { StepProps } from '../payment/PaymentFlow';
import { valueOfPoints } from '../points/pointsOffer';
import { UseRewardPointsCheckbox } from '../points/UseRewardPointsCheckbox';
import { STORE_MITC } from '../STORE_MITC';
import { getBtnText, getOrderCreationData, getPaymentDetails } from './choice';
import { PaymentDetails } from './PaymentDetails';
import { PaymentNote } from './PaymentNote';
import { type CardConsent, TokenizeCard } from './TokenizeCard';
import { UpperShadow } from './UpperShadow';
import { useCheckout } from './useCheckout';
import { useEarnedPoints } from './useEarnedPoints';

/** Lets the customer choose how to pay for a gift card or a home-service plan: full payment, reward points or EMIs. */
export default function Checkout({ options, getNextState, onBackPress, isOrdering }: StepProps) {
  // Only gift cards can be paid with reward points, home-service plans can't.
  const { amount, choice, emiRow, points, ...checkout } = useCheckout(options, options.service === 'VOUCHER');
  // Starts without consent, so an order carries `saveCard: false` until the customer agrees.
  const [card, setCard] = useState<CardConsent>({ saveCard: false });
  const earned = useEarnedPoints(options, choice);
  const { paymentDetails, totalAmount } = getPaymentDetails(amount, choice);
  // Serves both the header's button and the screen's back handling. In React Native, true means
  // that a back press has been handled, which stops the default action.
  const leave = () => {
    onBackPress();
    return true;
  };

  // Without an offer, this is a placeholder while the points load and nothing afterwards, so a
  // failed load leaves plain full payment. The checkbox is all or nothing: with 2400 as `most`,
  // ticking it uses 2400 points and clearing it uses 0.
  const byPoints = points ? (
    <UseRewardPointsCheckbox
      points={points.most}
      value={valueOfPoints(points.most, points.offer)}
      isChecked={points.used > 0}
      onChange={(isChecked) => points.use(isChecked ? points.most : 0)}
    />
  ) : (
    checkout.arePointsLoading && <Skeleton style={styles.pointsLoading} />
  );
  // The two rows are placed in an array whose order depends on `isEmiFirst`. Their keys let React
  // recognise each row if the order changes, so a row keeps its state.
  const inFull = (
    <EmiSelector
      key="fullAmount"
      header="Pay Full Amount"
      state={choice.by === 'fullAmount' ? 'SELECTED' : 'NOT_SELECTED'}
      onSelect={() => checkout.select('fullAmount')}
    >
      {byPoints}
    </EmiSelector>
  );
  // Until the state of the EMI row is known, a placeholder takes its place, so the customer can't
  // select EMIs too early. Any other state goes to the selector as it is.
  const byEmi =
    emiRow.state === 'LOADING' ? (
      <Skeleton key="emi" style={styles.emiLoading} />
    ) : (
      <EmiSelector
        key="emi"
        header="Pay in EMIs"
        subHeader={emiRow.subTitle}
        state={emiRow.state}
        onSelect={() => checkout.select('emi')}
      >
        <EmiTenureList {...checkout.instalments} />
      </EmiSelector>
    );

  // The buy button is disabled while the checkout loads, because the choice isn't settled yet, and
  // while an order is being created, so that a second press can't start another one. The spread on
  // a press creates a fresh object, with the card consent last.
  return (
    <Screen
      navigation={useNavigation()}
      onBackPress={leave}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <UpperShadow height={12} />
          <VynButton
            text={checkout.isLoading ? 'Buy Now' : getBtnText(amount, choice)}
            type={checkout.isLoading ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            loading={isOrdering}
            disabled={checkout.isLoading || isOrdering}
            onPress={() => getNextState({ ...getOrderCreationData(choice), ...card })}
          />
        </>
      }
    >
      <CommonHeader text="Checkout" onBackPress={leave} />
      {checkout.isLoading ? (
        <VynLoader />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          {checkout.isEmiFirst ? [byEmi, inFull] : [inFull, byEmi]}
          <PaymentDetails rows={paymentDetails} total={totalAmount} />
          <TokenizeCard
            service="STORE"
            bodyData={{ itemNo: idAt('itemNo', options) }}
            consent={card}
            setConsent={setCard}
            handleFeatureTnc={() => STORE_MITC.openStoreLink('termsAndCond')}
            width={DIMENSIONS.CONTAINER_WIDTH}
          />
          <PaymentNote way={choice.by} earned={earned} />
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  pointsLoading: { height: 72, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  emiLoading: {
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 84,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
});
