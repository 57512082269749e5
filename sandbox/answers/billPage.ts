import { onSdk } from '../provider';
import { BACK } from '../sdkPages';
import { perPerson } from '../state';

/** How the SDK's page for a card bill ends, by what the customer presses. */
const ends: Readonly<Record<string, string>> = {
  Pay: 'charged',
  'Pay by UPI': 'success',
  'Fail at the bank': 'authorization_failed',
  'Fail at the check': 'authentication_failed',
  'Be declined': 'juspay_declined',
  Cancel: 'user_aborted',
  [BACK]: 'backpressed',
};

interface BillOrder {
  txnId: string;
  amount: string;
}

/** What became of each payment of a bill, by its id; whoever confirms one looks here. */
export const billPayments = perPerson(() => new Map<string, string>());

onSdk<BillOrder>('payBill', (person, { txnId, amount }, [choice]) => {
  if (!choice) {
    const choices = Object.keys(ends).filter((each) => each !== BACK);
    return { page: { title: `Pay ₹ ${amount}`, text: 'Your card bill', choices } };
  }
  const status = ends[choice];
  billPayments(person).set(txnId, status);
  return { payload: { status } };
});
