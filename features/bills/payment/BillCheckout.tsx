import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { network } from '../../../platform/network';
import type { OrderSummary } from '../../../shared/orders/bill/orderSummary';
import type { CardConsent } from '../../../shared/store/checkout/TokenizeCard';
import { InAppPayment, type InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { type BillOutcome, billOutcomeOf, mayBePaid } from './billOutcome';
import { OrderStatusModal } from './OrderStatusModal';

export interface BillOrder {
  /** "BBPS" for bills, "RECHARGES" for prepaid numbers. */
  category: string;
  subCategory: string;
  /** Amount without the platform fee. */
  amount: string | number;
  /** Data for the order request: the biller, the customer's account, and the biller's references to the bill. */
  bill: Readonly<Record<string, unknown>>;
  /**
   * Fetches the bill again right before the payment. Returns undefined to stop the payment, for example if the amount
   * has changed.
   */
  refetch?: () => Promise<BillOrder['bill'] | undefined>;
  consent: CardConsent;
  /** Order details for the payment status dialog. `amount` includes the platform fee. */
  summary: OrderSummary;
}

export interface BillCheckoutHandle {
  pay: (order: BillOrder) => void;
  /** Returns true while a payment runs, and until the customer closes the payment status dialog. */
  isPaying: () => boolean;
}

interface BillCheckoutProps {
  ref: Ref<BillCheckoutHandle>;
  /**
   * Page that opens when the customer closes the dialog of a paid or pending order. The payment page closes, so that
   * the customer doesn't pay the bill twice.
   */
  returnScreen: 'BBPSEntry' | 'RechargeStart';
}

/** Returns the phone's IP address and device id for the order. Values that can't be read are left out. */
async function deviceDetails(): Promise<{ ip?: string; mac?: string }> {
  const [state, device] = await Promise.all([network.now().catch(() => null), getDeviceInfo()]);
  return {
    ...(state?.ipAddress && { ip: state.ipAddress }),
    ...(device?.deviceId && { mac: device.deviceId }),
  };
}

/**
 * Pays a bill or a recharge and shows the result in a dialog. Render this component beside the page's `Screen`, not
 * inside it, because a loading `Screen` unmounts its children.
 */
export function BillCheckout({ ref, returnScreen }: BillCheckoutProps) {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const { run } = useTask();
  const [wanted, setWanted] = useState<OrderSummary>({});
  const [outcome, setOutcome] = useState<BillOutcome | null>(null);
  const orderNo = outcome?.is === 'order' ? outcome.order.orderNo : undefined;
  // Updates the dialog when a pending order is completed or has failed.
  openOrders.useResult(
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
        // `fetchSameOrders` compares this amount with earlier payments. The request for the order doesn't contain it.
        netAmount: summary.amount,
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
