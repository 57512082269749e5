/*
 * Takes a bill mandate from setup to removal and reports its state. Starting a setup stores it
 * under a new order id, a second request adds the debit choices, and the simulated SDK page then
 * turns it into the person's mandate, depending on the button pressed. A bank day activates a
 * mandate that still waits for the bank. Pausing, resuming and removing work on the one mandate
 * that a person can have.
 */
import { onBankDay } from '../bankDay';
import { on, reply, type SignedInCall } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import { type BillMandate, billMandate } from '../records/mandate';
import { type Person, upiIdOf } from '../records/person';
import { BACK } from '../sdkPages';
import { perPerson } from '../state';

// Simulates the backend endpoints for AutoPay, which pays the card's bill automatically.

const SERVICE = 'in.juspay.ec';

/**
 * A mandate in CREATED still waits for the bank, so it is reported as not active there.
 */
const liveAtBank: readonly BillMandate['status'][] = ['ACTIVE', 'PAUSED', 'EXPIRING'];

on('autoPayStatus', 'GET', ({ person }) => {
  const { billMandate: mandate, bill } = person;
  if (!mandate) return { MANDATE_ENACH_STATUS: [] };
  const { debits, debitDay, ...cardholderRepaymentMandate } = mandate;
  // The first debit goes with the mandate itself, and the others follow as entries of their own.
  // With no debits, there is one entry whose `repaymentRequest` is undefined.
  const [latest, ...earlier] = debits;
  const autopayRunDate = {
    billing_dueDate: bill.dueDate,
    billRunDate: debitDay,
    billRunRetryDate: debitDay + 2,
  };
  return {
    MANDATE_ENACH_STATUS: [
      {
        autopayBankActive: liveAtBank.includes(mandate.status),
        autopayRunDate,
        cardholderRepaymentMandate,
        repaymentRequest: latest,
      },
      ...earlier.map((repaymentRequest) => ({ repaymentRequest })),
    ],
  };
});

on('autoPayInitiate', 'POST', ({ person }) => ({
  sdkPayload: preparedRequest(person, 'initiate', {}, SERVICE),
}));
on('autoPaySetup', 'GET', () => ({
  methodCode: 3,
  debitTypes: ['TAD', 'MAD'],
  debitDays: [1, 3, 5],
  default: { debitType: 'TAD', debitDay: 3 },
}));

/**
 * AutoPay setup that the customer hasn't finished. The app sends the debit day and the debit type in a separate
 * request.
 */
interface Setup {
  orderId: string;
  method: 'UPI' | 'NETBANKING';
  debitType?: BillMandate['debit_type'];
  debitDay?: number;
}
const setups = perPerson(() => new Map<string, Setup>());

const prepare =
  (method: Setup['method']) =>
  ({ person }: SignedInCall) => {
    // Setups stay in the map, so its size gives a fresh number: the first order id ends in 1, the
    // next in 2.
    const orderId = `bm-${person.name}-${setups(person).size + 1}`;
    setups(person).set(orderId, { orderId, method });
    return { sdkPayload: preparedRequest(person, 'registerMandate', { orderId }, SERVICE) };
  };
on('autoPayProcess', 'POST', prepare('NETBANKING'));
on('autoPayUPI', 'POST', prepare('UPI'));

on<Required<Setup>>('autoPayCnfmAutoDebitDetails', 'POST', ({ person, body }) => {
  const setup = setups(person).get(body.orderId);
  if (!setup || !body.debitType || !body.debitDay) return reply(400);
  Object.assign(setup, { debitType: body.debitType, debitDay: body.debitDay });
  return {};
});

/**
 * Replaces any mandate the person has. The order id becomes the mandate id, which later changes
 * must name. If the debit choices never arrived, the mandate gets TAD on day 1.
 */
function register(person: Person, setup: Setup, status: BillMandate['status']): void {
  const byUpi = {
    vpa: upiIdOf(person),
    bankName: undefined,
    accountnumber: undefined,
    ifsc: undefined,
  };
  person.billMandate = billMandate({
    ...(setup.method === 'UPI' && byUpi),
    mandateId: setup.orderId,
    status,
    debit_type: setup.debitType ?? 'TAD',
    debitDay: setup.debitDay ?? 1,
    debits: [],
  });
}

/**
 * `status` is what the app hears, `mandate` is what happens at the bank. They are independent: a
 * lost connection tells the app nothing, yet leaves a mandate in CREATED.
 */
const ends: Readonly<Record<string, { status?: string; mandate?: BillMandate['status'] }>> = {
  Approve: { status: 'charged', mandate: 'ACTIVE' },
  'Approve, the bank takes a day': { status: 'charged', mandate: 'CREATED' },
  'Fail at the bank': { status: 'authorization_failed' },
  'Lose the connection': { mandate: 'CREATED' },
  Cancel: { status: 'user_aborted' },
  [BACK]: { status: 'backpressed' },
};

onSdk<{ orderId: string }>('registerMandate', (person, { orderId }, [choice]) => {
  const setup = setups(person).get(orderId);
  if (!setup) return { error: true, errorMessage: 'There is no such mandate' };
  // Without a choice, the answer is the page to show. BACK gets no button but is still accepted as
  // a choice.
  if (!choice) {
    const choices = Object.keys(ends).filter((each) => each !== BACK);
    const text = `Your card bill, by ${setup.method === 'UPI' ? 'UPI' : 'net banking'}`;
    return { page: { title: 'Allow automatic payments?', text, choices } };
  }
  const { status, mandate } = ends[choice];
  if (mandate) register(person, setup, mandate);
  return { payload: status ? { status } : {} };
});

onBankDay(({ billMandate: mandate }) => {
  if (mandate?.status === 'CREATED') mandate.status = 'ACTIVE';
});

interface MandateChange {
  mandateId: string;
  status?: 'PAUSE' | 'ACTIVE';
}
const changed = { PAUSE: 'PAUSED', ACTIVE: 'ACTIVE' } as const;
on<MandateChange>('autoPayPauseResume', 'POST', ({ person: { billMandate: mandate }, body }) => {
  // A person without a mandate also gets 403, because undefined doesn't match the id sent.
  if (mandate?.mandateId !== body.mandateId || !body.status) return reply(403);
  mandate.status = changed[body.status];
  return {};
});
on<MandateChange>('autoPayDeactivate', 'POST', ({ person, body }) => {
  if (person.billMandate?.mandateId !== body.mandateId) return reply(403);
  person.billMandate = undefined;
  return {};
});
