import type { ReactElement } from 'react';
import { EmiIllustration } from '../EmiIllustration';
import { ConversionInfo } from './ConversionInfo';
import { type DownPaymentPlan, EMIContainer } from './EMIContainer';

/** Names for the status numbers that the backend sends for a down payment. */
const PaymentStateEnum = Object.freeze({ 4: 'active', 8: 'success', 9: 'expired', 10: 'aborted' } as const);

/** The backend's status numbers by name. The app also sets these numbers itself, for example right after a payment. */
const PaymentState = Object.freeze({ PENDING: 4, SUCCESS: 8, FAILED: 10 } as const);

/**
 * Status number of the down payment for each payment result. "aborted" counts as pending, because the customer can
 * still pay.
 */
export const downPaymentStates = {
  success: PaymentState.SUCCESS,
  pending: PaymentState.PENDING,
  aborted: PaymentState.PENDING,
  failed: PaymentState.FAILED,
} as const;

interface PaymentStateView {
  header: string | null;
  subHeader: string;
  showButton: boolean;
  buttonText: string | null;
  mainContainer: (plan: DownPaymentPlan) => ReactElement;
  logo: ReactElement;
}

const PaymentConfirmationUIData = Object.freeze({
  active: {
    header: 'Awaiting Payment',
    subHeader: 'Please make the payment and check back here again, it usually takes 5 working days.',
    showButton: true,
    buttonText: 'Pay Minimum Amount Due',
    mainContainer: (plan) => <EMIContainer {...plan} />,
    logo: <EmiIllustration state="active" />,
  },
  success: {
    header: null,
    subHeader: 'Thank you for making this payment successfully',
    showButton: false,
    buttonText: null,
    mainContainer: () => <ConversionInfo />,
    logo: <EmiIllustration state="success" />,
  },
  aborted: {
    header: 'Payment Failed',
    subHeader: 'Your payment did not go through, please try again',
    showButton: true,
    buttonText: 'Try again',
    // After a failed payment, the amount is always labelled "Remaining Minimum Amount Due". `EMIContainer` shows this
    // label if `downPaymentType` is missing.
    mainContainer: ({ downPaymentType: _, ...plan }) => <EMIContainer {...plan} />,
    logo: <EmiIllustration state="aborted" />,
  },
} satisfies Record<string, PaymentStateView>);

/**
 * Returns the content of the page for the down payment, depending on the payment's status number. Returns undefined if
 * the payment has expired.
 */
export function paymentStateView(status: number): PaymentStateView | undefined {
  const name = (PaymentStateEnum as Record<number, string>)[status];
  return (PaymentConfirmationUIData as Record<string, PaymentStateView>)[name];
}
