import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { network } from '../../../platform/network';
import type { BillSummary } from '../../../shared/orders/bill/billSummary';
import type { CardConsent } from '../../../shared/store/checkout/TokenizeCard';
import { InAppPayment, type InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { type BillOutcome, billOutcomeOf, mayBePaid } from './billOutcome';
import { OrderStatusModal } from './OrderStatusModal';

export interface BillOrder {
  /** "BBPS", or "RECHARGES" for prepaid numbers. */
  category: string;
  subCategory: string;
  /** Without the fee. */
  amount: string | number;
  /** Who is paid, for which account, with the references of both. */
  bill: Readonly<Record<string, unknown>>;
  /** The same right before it is paid. Undefined: nothing is paid, and the page has said why. */
  refetch?: () => Promise<BillOrder['bill'] | undefined>;
  consent: CardConsent;
  /** The same as the customer has read it. */
  summary: BillSummary;
}

export interface BillCheckoutHandle {
  pay: (order: BillOrder) => void;
  /** Until the customer has closed what says how it ended. */
  isPaying: () => boolean;
}

interface BillCheckoutProps {
  ref: Ref<BillCheckoutHandle>;
  /**
   * Leads on once the customer has read that it is paid, or that nobody knows: what the page holds, and the form before
   * it, mustn't be paid once more.
   */
  returnScreen: 'BBPSEntry' | 'RechargeStart';
}

/** By what the backend knows the phone. What can't be found out is left out. */
async function deviceDetails(): Promise<{ ip?: string; mac?: string }> {
  const [state, device] = await Promise.all([network.now().catch(() => null), getDeviceInfo()]);
  return {
    ...(state?.ipAddress && { ip: state.ipAddress }),
    ...(device?.deviceId && { mac: device.deviceId }),
  };
}

/** Pays a bill or a recharge and says what became of it. It stands beside its page's `Screen`, as `InAppPayment` does. */
export function BillCheckout({ ref, returnScreen }: BillCheckoutProps) {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const { run } = useTask();
  const [wanted, setWanted] = useState<BillSummary>({});
  const [outcome, setOutcome] = useState<BillOutcome | null>(null);
  const orderNo = outcome?.is === 'order' ? outcome.order.orderNo : undefined;
  // What the dialog calls pending has come to its end.
  openOrders.useEnd(
    ({ id }) => id === orderNo,
    (order) => setOutcome(billOutcomeOf(order)),
  );

  const pay = ({ summary, category, subCategory, amount, bill, refetch, consent }: BillOrder) =>
    run(async () => {
      setWanted(summary);
      await payment.current?.initFlow({
        flowType: 'PAYMENT',
        service: 'BILL',
        transactionLimit: 0,
        category,
        subCategory,
        ...consent,
        bbps: { bill },
        async refetch() {
          const newest = refetch ? await refetch() : bill;
          return newest && { bbps: { bill: newest } };
        },
        deviceDetails: await deviceDetails(),
        amount,
        paymentConsent: true,
      });
    });
  useImperativeHandle(ref, () => ({
    pay,
    isPaying: () => outcome !== null || (payment.current?.isRunning() ?? false),
  }));

  const close = () => {
    setOutcome(null);
    if (outcome && mayBePaid(outcome)) navigation.navigate(returnScreen);
  };
  return (
    <>
      <InAppPayment ref={payment} onCompletionHandler={(result) => setOutcome(billOutcomeOf(result))} />
      <OrderStatusModal outcome={outcome} wanted={wanted} returnScreen={returnScreen} onClose={close} />
    </>
  );
}
