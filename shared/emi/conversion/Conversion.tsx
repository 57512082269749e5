import { type ComponentProps, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { Footer } from '../../../ui/Footer';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PayAgainDialog } from '../../payOnce/PayAgainDialog';
import { OpenPayments } from '../../repayment/payment/OpenPayments';
import { useOpenPayments } from '../../repayment/payment/useOpenPayments';
import { usePaying } from '../../repayment/payment/usePaying';
import { MadpayContainer } from '../bill/MadpayContainer';
import { PlanCard } from '../costs/PlanCard';
import { DownPaymentDrawer } from '../downPayment/DownPaymentDrawer';
import { useDownPayment } from '../downPayment/useDownPayment';
import { emis } from '../emis';
import { ConversionDrawer } from './ConversionDrawer';
import type { PreConversionData } from './PreConversionData';
import { type ConversionHost, useConversion } from './useConversion';
import { useInstalments } from './useInstalments';

interface ConversionProps extends ConversionHost {
  data: PreConversionData;
  downPaymentType?: string;
}

/** Shows the instalments for a purchase or the bill, and lets the customer convert it to EMIs. */
export function Conversion({ data, downPaymentType, ...host }: ConversionProps) {
  const navigation = useNavigation();
  const { transactionId: txnId, amount, txnAmount, src, planId } = data;
  const instalments = useInstalments();
  const { emi, detail } = instalments;
  const { isBusy, isPaid, conversionAllowed, ...conversion } = useConversion(
    navigation,
    data,
    () => instalments.changeTenure(0),
    host,
  );
  const due = useDownPayment(data);
  // `payFirst` is only set for an overdue bill. The amount of the down payment then comes from the offer.
  const downPaymentAmount = isPaid ? 0 : host.payFirst ? (data.downPaymentAmount ?? 0) : due;
  const [openSheet, setOpenSheet] = useState<'conversion' | 'downPayment' | null>(null);

  const calculate = () => instalments.calculate({ amount: txnAmount, planId, src });
  // Runs once for each purchase or bill, because the callers set a `key` that resets this component.
  useEffect(() => {
    // The page for overdue bills sets `calledFrom` and logs its own events, so only the other pages log an event here.
    if (!host.calledFrom) {
      if (conversionAllowed) analytics.event('Page_ConvertToEmi', { txnId, amount, txnAmount, src });
      else analytics.event('Page_ATERepayment', { txnAmount, src });
    }
    calculate();
    // Loads the EMIs that exist before the conversion. If the response to the conversion is lost, the app looks for a
    // new EMI in the list.
    emis.fetchIfNeeded();
  }, []);

  const openConfirmation = () => {
    if (downPaymentAmount) return setOpenSheet('downPayment');
    if (host.calledFrom) EventLogger.actionEvent({ pageName: host.calledFrom, action: 'ConvertEmiPress' });
    else analytics.event('Action_CTEInitial', { txnId, amount, txnAmount, src });
    setOpenSheet('conversion');
  };
  const close = () => setOpenSheet(null);
  const chosen = emi && detail && { tenure: detail.tenure, tenureUnit: emi.tenureUnit };

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {downPaymentAmount > 0 && <EarlierPayments />}
        <View style={[styles.card, styles.merchant]}>
          <CategoryIcon isSquare category={data.category} merchantLogo={data.merchantLogo} />
          <VynText size="s" fontStyle="semiBold" textAlign="left" numberOfLines={2} style={styles.name}>
            {data.merchantName}
          </VynText>
          <MoneyComp amount={txnAmount} size="r" />
        </View>
        <QueryContent
          what="your EMI amount"
          hasFailed={instalments.hasFailed}
          onRetry={calculate}
          placeholder={<Skeleton style={styles.loading} />}
        >
          {instalments.reason ? (
            <VynText style={styles.reason}>{instalments.reason}</VynText>
          ) : (
            emi && <PlanCard amount={txnAmount} instalments={instalments} />
          )}
        </QueryContent>
        {downPaymentAmount ? (
          <MadpayContainer amount={downPaymentAmount} downPaymentType={downPaymentType} />
        ) : null}
      </ScrollView>
      <Footer>
        <VynButton
          text="Convert to EMI"
          type={chosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          loading={isBusy}
          disabled={isBusy || !chosen}
          onPress={openConfirmation}
        />
      </Footer>
      {chosen && (
        <>
          <ConversionDrawer
            isVisible={openSheet === 'conversion'}
            closeModal={close}
            detail={detail}
            tenureUnit={chosen.tenureUnit}
            isPaidFirst={!conversionAllowed}
            onAgree={() => {
              close();
              conversion.confirm(chosen);
            }}
          />
          {(data.downPaymentAmount ?? 0) > 0 && (
            <DownPayment
              isVisible={openSheet === 'downPayment' && downPaymentAmount > 0}
              closeModal={close}
              amount={downPaymentAmount}
              onPay={(payNow) => {
                close();
                conversion.pay(chosen, downPaymentAmount, payNow, downPaymentType);
              }}
            />
          )}
        </>
      )}
    </>
  );
}

/** Shows the customer's pending payments, because one of them may be the down payment. */
const EarlierPayments = () => <OpenPayments payments={useOpenPayments()} navigation={useNavigation()} />;

interface DownPaymentProps extends Omit<ComponentProps<typeof DownPaymentDrawer>, 'onPay'> {
  onPay: (payNow: ReturnType<typeof usePaying>['pay']) => void;
}

/**
 * Sheet for the down payment. It is a separate component, so that `usePaying` only starts the payment SDK if a down
 * payment is needed.
 */
function DownPayment({ onPay, ...drawer }: DownPaymentProps) {
  const { pay, question } = usePaying(useNavigation());
  return (
    <>
      <DownPaymentDrawer {...drawer} onPay={() => onPay(pay)} />
      <PayAgainDialog question={question} />
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  card: { gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  // A large amount moves to the next line if there is too little space for the merchant's name.
  merchant: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  name: { flex: 1, minWidth: 88 },
  loading: { height: 360, borderRadius: PANEL_STYLE.borderRadius },
  reason: { marginVertical: DIMENSIONS.SPACING.l },
});
