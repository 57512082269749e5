import { on, reply } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import { proveAccount } from '../records/application';
import type { Person } from '../records/person';
import { BACK } from '../sdkPages';
import { perPerson, personNamed } from '../state';

// Simulates the backend endpoints that verify a bank account. The customer pays ₹ 1 from this account, through a UPI
// app or the payment SDK.

/** Status of the payment of ₹ 1, and the number of attempts that are left. */
const payments = perPerson(() => ({ status: 'pending', attemptsLeft: 3 }));

export const outcomes: Readonly<Record<string, string>> = {
  success: 'Paid. Go back to the app.',
  pending: 'Your bank takes its time. Go back to the app.',
  fail: 'Not paid. Go back to the app.',
};

function settle(person: Person, status: string): void {
  const own = payments(person);
  own.status = status;
  if (status === 'fail') own.attemptsLeft -= 1;
  if (status === 'success') proveAccount(person);
}

/**
 * Sets the result of the ₹ 1 payment that verifies the customer's bank account, as if the customer had paid or
 * cancelled in the UPI app.
 */
export const payRupee = (name: string, status: string): void => settle(personNamed(name), status);

const SERVICE = 'in.juspay.hyperpay';

on('initateJuspaySDK', 'GET', ({ person }) => ({
  RESPONSE: preparedRequest(person, 'initiate', {}, SERVICE),
}));

on('reversePennyData', 'GET', ({ person, headers }) => {
  if (payments(person).attemptsLeft <= 0) return reply(429, {});
  if (headers.get('pg')) return { RESPONSE: preparedRequest(person, 'payRupee', {}, SERVICE) };
  return {
    RESPONSE: {
      url: `upi://pay?pa=verify@quorvel&am=1.00&tr=${person.name}`,
      shortUrl: `http://${headers.get('host')}/sandbox/upi/${person.name}`,
    },
  };
});

const choices = { Pay: 'success', 'Pay, known later': 'pending', 'Fail at the bank': 'fail' };
onSdk('payRupee', (person, _, [choice]) => {
  if (!choice) {
    const text = 'To verify your bank account';
    return { page: { title: '₹ 1', text, choices: [...Object.keys(choices), 'Cancel'] } };
  }
  if (choice === BACK) return { payload: { status: 'backpressed' } };
  if (choice === 'Cancel') return { payload: { status: 'user_aborted' } };
  const status = choices[choice as keyof typeof choices];
  settle(person, status);
  return { payload: { status } };
});

on('reversePennyStatus', 'GET', ({ person }) => {
  const { status, attemptsLeft } = payments(person);
  return {
    RESPONSE: {
      status,
      attemptsLeft: String(attemptsLeft),
      bankAccountDetails: {
        bankAccountNumber: 'XXXX9012',
        bankAccountIfsc: 'SBIN0001234',
        bankAccountName: `${person.firstName} ${person.lastName}`.toUpperCase(),
      },
    },
  };
});
