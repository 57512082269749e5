/*
 * Answers the app's UPI payment requests and plays the part of the payment SDK behind them. An
 * endpoint registered with `on` only wraps its fields in a prepared request for an action; the
 * `onSdk` handler of that action does the work. A handler that needs the customer returns a page
 * until the button it waits for is in its list of pressed buttons, and changes data only after
 * that. Payment links, the SDK's own pages and approved collect requests meet in `payOnPage`,
 * which charges the account and adds to `upi.payments`. Status requests read that list later.
 */
import type { EndpointKey } from '../../core/requests/endpoints';
import { shortMoney } from '../../ui/money/getMoney';
import { on } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import { sumOf } from '../records/bill';
import { book } from '../records/ledger';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import type { UpiPayment } from '../records/upi';
import { BACK } from '../sdkPages';
import { paymentsOf } from './upiHistory';

// Simulates UPI payments: payments on the payment SDK's own pages, payment links, and collect requests.

const prepared = (person: Person, action: string, fields?: object) => ({
  RESPONSE: preparedRequest(person, action, fields),
});

/** Results of a UPI payment. Each key is the label of a button on the payment SDK's simulated page. */
const ends = {
  Pay: { gatewayResponseCode: '00', gatewayResponseMessage: 'Transaction successful' },
  'Pay, confirmed later': { gatewayResponseCode: '01', gatewayResponseMessage: 'Transaction pending' },
  'Leave it pending': { gatewayResponseCode: '01', gatewayResponseMessage: 'Transaction pending' },
  'Lose the connection': { gatewayResponseCode: '00', gatewayResponseMessage: 'Transaction successful' },
  'Let the bank refuse': { gatewayResponseCode: 'Z9', gatewayResponseMessage: 'Insufficient funds' },
} as const;
type End = keyof typeof ends;
/**
 * Checks own keys only, so that an inherited name such as `toString` doesn't pass as a button
 * label.
 */
const isEnd = (choice: string): choice is End => Object.hasOwn(ends, choice);

/** Pending payments that the bank confirms at the next status request. */
const confirmedLater = new WeakSet<UpiPayment>();

/**
 * Amounts stay decimal strings in rupees, such as '250.00', because the payment repeats them
 * unchanged in its answer. They become numbers only to compare, show or book them.
 */
interface Order {
  action: string;
  payeeName: string;
  payeeVpa?: string;
  remarks?: string;
  amount: string;
  accountReferenceId?: string;
  /** Id of the collect request that the customer pays. The payment gets the same id. */
  upiRequestId?: string;
}

/** Shows the payment SDK's page for the UPI PIN, then makes the payment. Payments with UPI Lite skip the page. */
function payOnPage(person: Person, order: Order, pressed: string | undefined) {
  const { upi, name } = person;
  const { action, payeeName, payeeVpa, remarks, amount } = order;
  // A missing or unknown id falls back to the first linked account. If the customer has no linked
  // account, this is undefined, and the check after the page ends the payment.
  const account =
    upi.accounts.find(({ referenceId }) => referenceId === order.accountReferenceId) ?? upi.accounts[0];
  const choice = account?.type === 'SAVINGS||LITE' ? 'Pay' : pressed;
  if (!choice) {
    const text = `Enter UPI PIN to pay ${payeeName} from ${account?.bankName} ${account?.maskedAccountNumber}`;
    return { page: { title: shortMoney(Number(amount)), text, choices: Object.keys(ends) } };
  }
  // This check must stay before the first change to the person's data, so that a cancelled payment
  // leaves no record and costs nothing.
  if (choice === BACK || !isEnd(choice) || !account)
    return { error: true, errorMessage: 'USER_ABORTED' } as const;

  const isByCard = account.type === 'CREDIT';
  const byCard = { amount: Number(amount), network: 'RUPAY', where: 'by UPI' } as const;
  const refusal = isByCard ? payingCard(person, byCard).refusal : undefined;
  // A credit account is judged by `payingCard`, not by its balance. Other accounts can be emptied
  // completely: with a balance of 500, a payment of 500.00 passes and 500.01 fails.
  const hasMoney = isByCard ? !refusal : byCard.amount <= account.balance;
  // Lack of money overrides the button. If the customer presses 'Lose the connection' without
  // enough money, the result is an ordinary refusal with code Z9, and the connection holds.
  const end = hasMoney ? choice : 'Let the bank refuse';
  const isPaid = end !== 'Let the bank refuse';
  // `status` is SUCCESS for pending payments too; only the gateway code 01 tells them apart. A
  // refusal by the card replaces the message but keeps code Z9. The ids count the payments made so
  // far: after two payments, the next one gets a transaction id ending in 3 and the reference
  // 412300000003. They stay unique only as long as payments aren't removed from the list.
  const payment: UpiPayment = {
    action,
    status: isPaid ? 'SUCCESS' : 'FAILURE',
    ...ends[end],
    ...(refusal && { gatewayResponseMessage: refusal }),
    gatewayTransactionId: order.upiRequestId ?? `QV${name}${upi.payments.length + 1}`,
    gatewayReferenceId: String(412300000001 + upi.payments.length),
    amount,
    payeeName,
    payeeVpa,
    remarks,
    maskedAccountNumber: account.maskedAccountNumber,
    bankCode: account.bankCode,
    payerAccType: account.type,
    customerVpa: account.vpa,
    transactionTimestamp: new Date().toISOString(),
  };
  upi.payments.push(payment);
  // Pending payments and payments with a lost connection are charged here as well, so a later
  // confirmation must not charge them again.
  if (isPaid && isByCard) book(person, { merchant: payeeName, amount: Number(amount), network: 'RUPAY' });
  else if (isPaid) account.balance = sumOf(account.balance, -Number(amount));
  // The set holds the very object that is in `upi.payments`. If a copy replaced that object, the
  // status request would no longer recognise it.
  if (end === 'Pay, confirmed later') confirmedLater.add(payment);
  if (end !== 'Lose the connection') return { payload: payment };
  // The payment is already recorded and charged at this point. The error carries the transaction
  // id, with which `getStatus` can find out how the payment ended.
  const { gatewayTransactionId } = payment;
  const errorMessage = 'The connection was lost';
  return {
    error: true,
    errorCode: 'JP_012',
    errorMessage,
    payload: { action, gatewayTransactionId },
  } as const;
}

// Payees that the customer can choose on the payment SDK's own pages, with the amount to pay.
const payees: Readonly<Record<string, string>> = { 'Fresh Fruit Mart': '250.00', 'Ravi Kumar': '1200.50' };
const pages = { upiUiScanPay: 'Scan any QR code', upiUiSendMoney: 'Send money to' };
// The buttons arrive in the order of the pages: first the payee, then the result on the PIN page.
// With only 'Ravi Kumar' pressed, `choice` is undefined, so `payOnPage` shows its page for
// 1200.50.
for (const [action, title] of Object.entries(pages))
  onSdk(action, (person, _, [payeeName, choice]) => {
    if (!payeeName) {
      const choices = Object.keys(payees);
      return {
        page: { title, text: 'Choose a shop or a person.', choices, blueButtons: choices.length },
      };
    }
    if (payeeName === BACK) return { error: true, errorMessage: 'BACKPRESS' };
    return payOnPage(person, { action, payeeName, amount: payees[payeeName] }, choice);
  });
on('getScanAndPay', 'GET', ({ person }) => prepared(person, 'upiUiScanPay'));
on('upiUiSendMoney', 'GET', ({ person }) => prepared(person, 'upiUiSendMoney'));

// Endpoints for payment links and mandate links
interface Link {
  upiIntentUrl: string;
  accountReferenceId?: string;
}
on<Link>('upiSendMoney', 'POST', ({ person, body }) => prepared(person, 'upiPay', body));
onSdk<Link>('upiPay', (person, { upiIntentUrl, accountReferenceId }, [choice]) => {
  const { searchParams } = new URL(upiIntentUrl);
  const payeeVpa = searchParams.get('pa') ?? undefined;
  // Missing parts of the link get defaults. A link with only `pa=shop@qv` pays 1.00 to a payee
  // named 'shop@qv'. `get` returns null for a missing part, which the optional fields of `Order`
  // don't accept, hence `undefined`.
  const order = {
    action: 'upiPay',
    payeeName: searchParams.get('pn') ?? payeeVpa ?? 'Somebody',
    payeeVpa,
    remarks: searchParams.get('tn') ?? undefined,
    amount: searchParams.get('am') ?? '1.00',
    accountReferenceId,
  };
  return payOnPage(person, order, choice);
});
on<{ intentData: string }>('incomingIntent', 'POST', ({ person, body }) =>
  prepared(person, 'incomingIntent', body),
);
onSdk<{ intentData: string }>('incomingIntent', (_, { intentData }, [choice]) => {
  const { searchParams } = new URL(intentData);
  const payee = searchParams.get('pn') ?? searchParams.get('pa') ?? 'Somebody';
  const amount = searchParams.get('am');
  const text = amount ? `${payee}, ${shortMoney(Number(amount))}` : payee;
  // Nothing is stored for the mandate, so the answer depends only on the link and the button.
  // 'Cancel' gives a payload with a failure status, whereas going back gives an error.
  if (!choice) return { page: { title: 'Allow automatic payments?', text, choices: ['Allow', 'Cancel'] } };
  if (choice === BACK) return { error: true, errorMessage: 'BACKPRESS' };
  const status = choice === 'Allow' ? 'Create_Mandate_Success' : 'Create_Mandate_Failure';
  return { payload: { action: 'incomingIntent', status } };
});

on<{ upiRequestId: string }>('getTransactionStatusPayload', 'POST', ({ person, body }) =>
  prepared(person, 'getStatus', body),
);
onSdk<{ upiRequestId: string }>('getStatus', (person, { upiRequestId }) => {
  const isAsked = (each: { gatewayTransactionId: string }) => each.gatewayTransactionId === upiRequestId;
  const payment = person.upi.payments.find(isAsked);
  // Changes the stored payment in place before the list is read, so later status requests see the
  // confirmed result too. Repeating this is harmless, because it writes the same two fields.
  if (payment && confirmedLater.has(payment)) Object.assign(payment, ends.Pay);
  const listed = paymentsOf(person).find(isAsked);
  if (!listed) return { error: true, errorCode: 'JP_012', errorMessage: 'There is no such payment' };
  // Fields of the stored payment win over those of the list. For an entry that isn't in
  // `upi.payments`, `payment` is undefined and the spread adds nothing.
  return { payload: { ...listed, ...payment } };
});

const lists = { upiPendingTransactions: 'GET', upiPendingMandates: 'POST' } as const;
// Each key serves both as the endpoint and as the SDK action. The cast is needed because
// `Object.entries` widens the keys to plain strings.
for (const [key, method] of Object.entries(lists) as [keyof typeof lists & EndpointKey, 'GET' | 'POST'][])
  on(key, method, ({ person }) => prepared(person, key));
onSdk('upiPendingTransactions', ({ upi }) => ({ payload: upi.collects }));
onSdk('upiPendingMandates', ({ upi }) => ({ payload: upi.mandates }));

interface CollectAnswer {
  upiRequestId: string;
  payeeName: string;
  payeeVpa?: string;
  amount: string;
  accountReferenceId?: string;
}
on<CollectAnswer>('upiCollectApprove', 'POST', ({ person, body }) =>
  prepared(person, 'upiApproveCollect', body),
);
on<CollectAnswer>('upiCollectDecline', 'POST', ({ person, body }) =>
  prepared(person, 'upiDeclineCollect', body),
);
/**
 * Removes the collect request from the open ones. An id that isn't in the list changes nothing.
 */
const take = ({ upi }: Person, { upiRequestId }: CollectAnswer) => {
  upi.collects = upi.collects.filter((each) => each.gatewayTransactionId !== upiRequestId);
};
onSdk<CollectAnswer>('upiApproveCollect', (person, order, [choice]) => {
  const { upiRequestId: gatewayTransactionId, amount, payeeName } = order;
  const asked = person.upi.collects.find((each) => each.gatewayTransactionId === gatewayTransactionId);
  // Runs before the PIN page and again after the button, so a request that expires while the page
  // is open is no longer paid.
  if (asked && new Date(asked.expiry) < new Date()) {
    take(person, order);
    const gatewayResponse = { gatewayResponseCode: 'U69', gatewayResponseMessage: 'The request has expired' };
    return {
      payload: { action: 'upiApproveCollect', gatewayTransactionId, amount, payeeName, ...gatewayResponse },
    };
  }
  const answer = payOnPage(person, { ...order, action: 'upiApproveCollect' }, choice);
  // Pages and cancelled payments have no payload, so the request stays open for another try. A
  // refusal by the bank and a lost connection do have one, and they use the request up.
  if ('payload' in answer) take(person, order);
  return answer;
});
onSdk<CollectAnswer>('upiDeclineCollect', (person, order) => {
  take(person, order);
  const { upiRequestId: gatewayTransactionId, amount, payeeName } = order;
  const gatewayResponse = { gatewayResponseCode: 'ZA', gatewayResponseMessage: 'Declined by the customer' };
  return {
    payload: { action: 'upiDeclineCollect', gatewayTransactionId, amount, payeeName, ...gatewayResponse },
  };
});

on<{ gatewayMandateId: string }>('upiCollectMandate', 'POST', ({ person, body }) =>
  prepared(person, 'upiAnswerMandate', body),
);
onSdk<{ gatewayMandateId: string }>('upiAnswerMandate', ({ upi }, { gatewayMandateId }, [choice]) => {
  const mandate = upi.mandates.find((each) => each.gatewayMandateId === gatewayMandateId);
  // A mandate leaves the list once it is answered, so a second answer to it ends here, just like
  // going back.
  if (!mandate || choice === BACK) return { error: true, errorMessage: 'BACKPRESS' };
  const text = `${mandate.payeeName}, ${shortMoney(Number(mandate.amount))} ${mandate.recurrencePattern.toLowerCase()}`;
  if (!choice) return { page: { title: 'Allow automatic payments?', text, choices: ['Allow', 'Cancel'] } };
  upi.mandates = upi.mandates.filter((each) => each !== mandate);
  const { gatewayTransactionId, amount, payeeName } = mandate;
  const gatewayResponse =
    choice === 'Allow'
      ? { gatewayResponseCode: '00', gatewayResponseMessage: 'Mandate created' }
      : { gatewayResponseCode: 'ZA', gatewayResponseMessage: 'Declined by the customer' };
  return { payload: { action: 'upiMandate', gatewayTransactionId, amount, payeeName, ...gatewayResponse } };
});
