/*
 * Keeps one account per person and finds it again by token instead of by the app's usual session.
 * The initial access token is refused with status 401, so the client first trades its refresh
 * token for a new pair at refreshToken. After that, withAccount resolves the bearer token to an
 * account and hands it to each handler. The handlers change that same account object: generateVpa
 * fills in the UPI ID, while sendMoney and confirmCollect add to the payments that olderLedger
 * returns.
 */
import { type Call, onOpen, reply } from '../handlers';
import { payeeAt } from '../records/payee';
import type { Person } from '../records/person';
import { allPeople, perPerson } from '../state';

// Simulates the older UPI service, which identifies customers by its own access token.

interface Account {
  /** UPI ID that the customer will get when the UPI setup is complete. */
  futureVpa: string;
  access: string;
  refresh: string;
  /**
   * Empty until generateVpa copies futureVpa into it; verifyEncryptedMessage reports "new" or
   * "old" depending on this.
   */
  vpa: string;
  payments: { payeeVpa: string; amount: string }[];
  requests: Record<string, string>[];
}

/**
 * Counts renewals across all people, not per person, so two customers can't receive the same
 * token.
 */
let renewals = 0;
const accountOf = perPerson(
  ({ name }): Account => ({
    access: `old-${name}`,
    refresh: `renew-${name}`,
    vpa: '',
    futureVpa: `${name}@qvold`,
    payments: [],
    requests: [
      {
        PenTxnId: 'ABC0123456789ABCDEF0123456789ABCDEF',
        PenPayeeName: 'Ravi Kumar',
        PenPayeeVirAddress: 'ravi@arbor',
        PenAmount: '250.00',
        PenRemarks: 'Lunch',
      },
    ],
  }),
);
/** Returns the tokens of the older UPI service, as the phone stores them. */
export function olderToken(person: Person) {
  const { access, refresh } = accountOf(person);
  return { access_token: access, refresh_token: refresh, kept: 'as it was' };
}
/** Returns the payments that a customer has made with the older UPI service. */
export const olderLedger = (person: Person) => accountOf(person).payments;

/**
 * Finds the first person whose account passes the test. People without olderUpi are skipped, so
 * their tokens are refused even though accountOf could build an account for them.
 */
const ownerOf = (token: (account: Account) => boolean) =>
  allPeople().find((person) => person.olderUpi && token(accountOf(person)));

/**
 * Returns a request handler that calls `answer` with the account of the request's access token. The first access token
 * of each customer is expired, so that the app must refresh it.
 */
function withAccount<Body>(answer: (account: Account, body: Body) => unknown) {
  return ({ headers, body }: Call<Body>) => {
    // Cuts off the first seven characters, the length of "Bearer ". A missing header gives an
    // empty string, which matches no account.
    const token = headers.get('Authorization')?.slice('Bearer '.length) ?? '';
    // The "old-" prefix marks the initial token as expired. Renewed tokens must therefore not
    // start with it.
    const owner = ownerOf(({ access }) => access === token && !access.startsWith('old-'));
    return owner ? answer(accountOf(owner), body) : reply(401, {});
  };
}

onOpen<{ refresh_token: string }>('refreshToken', 'POST', ({ body }) => {
  const owner = ownerOf(({ refresh }) => refresh === body.refresh_token);
  if (!owner) return reply(403, {});
  renewals += 1;
  // Changes the stored account in place, so the previous pair stops working at once. The first
  // renewal for asha replaces old-asha and renew-asha with a-1 and r-1, and sending renew-asha
  // again gives status 403.
  const account = Object.assign(accountOf(owner), { access: `a-${renewals}`, refresh: `r-${renewals}` });
  return { access_token: account.access, refresh_token: account.refresh };
});

onOpen(
  'encryptedMessage',
  'POST',
  withAccount(() => ({ encryptedMsgDetails: { encryptedMessage: 'e1-QV' } })),
);
onOpen(
  'verifyEncryptedMessage',
  'POST',
  withAccount(({ vpa }) => ({
    verificationOutputDetails: { regStatus: vpa ? 'old' : 'new', customerVpa: vpa },
  })),
);
onOpen(
  'custRegUpi',
  'POST',
  withAccount(() => ({ status: 'success' })),
);
onOpen(
  'verifyUpiRegStatus',
  'POST',
  withAccount(() => ({ status: 'success' })),
);
onOpen(
  'generateVpa',
  'POST',
  withAccount((account) => {
    account.vpa = account.futureVpa;
    return { status: 'success', customerVpa: account.vpa };
  }),
);

onOpen<{ qrData?: string; payeeVpa?: string }>(
  'validateVpa',
  'POST',
  withAccount((_, { qrData, payeeVpa }) => {
    const code = qrData?.includes('://') ? new URL(qrData).searchParams : undefined;
    const payee = payeeAt(code?.get('pa') ?? payeeVpa);
    // Compares with false on purpose of the rule: a payee whose isMerchantVerified is undefined is
    // accepted.
    if (!payee || payee.isMerchantVerified === false) return reply(406, {});
    return {
      status: 'success',
      payeeVpa: payee.vpa,
      payeeName: payee.customerName,
      payeeMcc: payee.isMerchant ? '5411' : '0000',
      amount: code?.get('am') ?? undefined,
    };
  }),
);

interface Order {
  payeeVpa: string;
  amount: string;
}
onOpen<Order>(
  'sendMoney',
  'PUT',
  withAccount(({ payments }, { payeeVpa, amount }) => {
    payments.push({ payeeVpa, amount });
    // The number is the length of the list after the push, so the first payment gets T1. Approved
    // collect requests are in the same list and also advance it: after one of those, the next
    // transfer gets T2.
    return reply(202, { upiPaymentDetails: { status: 'success', txnId: `T${payments.length}` } });
  }),
);
onOpen<{ txnId: string; operation: string }>(
  'confirmCollect',
  'POST',
  withAccount((account, { txnId, operation }) => {
    const request = account.requests.find(({ PenTxnId }) => PenTxnId === txnId);
    // An unknown or already handled request also gets status 202; the failure is reported in the
    // body.
    if (!request) return reply(202, { status: 'failure', txnId });
    // Removes the request whatever the operation is, so it can be answered once. An operation
    // other than "APPROVED" removes it without a payment.
    account.requests = account.requests.filter((each) => each !== request);
    if (operation === 'APPROVED')
      account.payments.push({ payeeVpa: request.PenPayeeVirAddress, amount: request.PenAmount });
    return reply(202, { status: 'success', txnId });
  }),
);

onOpen(
  'viewPendingRequests',
  'POST',
  withAccount(({ requests }) => requests),
);
onOpen(
  'fetchRecentMerchants',
  'POST',
  withAccount(() =>
    ['raga@arbor', 'ravi@arbor', 'produce.marketing.cooperative.sahyadri@harbour', 'sahyadri@harbour'].map(
      (payeeVpa) => ({ payeeVpa, payeeName: payeeAt(payeeVpa)?.customerName }),
    ),
  ),
);
