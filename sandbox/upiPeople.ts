/*
 * Supplies test data for UPI: the full setup of Asha, and a group of customers who each stand for
 * one special case. Customers who already use UPI get their data from `linkedUpi` with a UPI
 * address, while `upi` describes those who haven't linked it, with the accounts they could find or
 * the attempts left. Rhea has no UPI data of her own here, only `mayUseUpi: false`. Yash is the
 * only one made with `applicant`, so he has an application instead of a card holder's data.
 */
import { applicant } from './records/applicant';
import { application } from './records/application';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { person } from './records/person';
import {
  bankAccount,
  CARD_BANK,
  cardAccount,
  collect,
  heldAccount,
  LONG_BANK_NAME,
  linkedUpi,
  liteAccount,
  type Upi,
  upi,
  upiMandate,
} from './records/upi';
import { upiHistory } from './records/upiHistory';
import { under } from './under';

/**
 * Returns the UPI data of the test customer Asha: two bank accounts, the credit card, UPI Lite, a UPI number and
 * collect requests.
 */
export function ashasUpi(): Upi {
  // All parts of Asha's UPI data take this address, and some ids contain it, so a change here
  // keeps them consistent.
  const vpa = 'asha@qv';
  // Replaces values of the standard `bankAccount`, to make a second account that isn't the primary
  // one. Its `referenceId` becomes "ref-asha@qv-2". `isPrimary` is the text 'false', not a
  // boolean, and `as const` keeps that literal type instead of widening it to `string`.
  const harbour = {
    referenceId: `ref-${vpa}-2`,
    bankName: 'Harbour Bank',
    bankCode: '607002',
    isPrimary: 'false',
    maskedAccountNumber: 'XXXXXX8080',
    balance: 845.5,
  } as const;
  // The second collect request sets its own `gatewayTransactionId`, "QVCasha@qv2", to tell it
  // apart from the standard one before it. Its amount is a text with two decimals, unlike the
  // numeric `balance` of an account.
  return linkedUpi(vpa, {
    accounts: [bankAccount(vpa), bankAccount(vpa, harbour), cardAccount(vpa), liteAccount(vpa)],
    linkedCards: [CARD_BANK],
    numbers: [{ vpa, upiNumber: '9876500001', upiNumberStatus: 'ACTIVE' }],
    collects: [
      collect(vpa),
      collect(vpa, {
        gatewayTransactionId: `QVC${vpa}2`,
        payeeName: 'Sahyadri Housing Society',
        payeeVpa: 'sahyadri@harbour',
        amount: '3500.00',
        remarks: 'Maintenance',
      }),
    ],
    mandates: [upiMandate(vpa)],
    history: upiHistory(vpa, 'Asha Rao', 60),
  });
}

/** Test customers with special cases of the UPI setup. */
export const upiPeople = under('UPI', () => [
  person({
    ...cardHolder(31),
    name: 'omkar',
    about: 'uses UPI and can link a RuPay card',
    firstName: 'Omkar',
    lastName: 'Patil',
    email: 'omkar.patil@example.com',
    pan: 'ABCPP7890G',
    cards: [
      card({ cardToken: 'ct-v-31', number: '4111111111113131' }),
      card({
        cardToken: 'ct-r-31',
        network: 'RUPAY',
        number: '6521111111113132',
        cvv: '131',
        virtual: true,
        cardLevelType: 'FLOATER',
      }),
    ],
    upi: linkedUpi('omkar@qv'),
    isSwitchLive: true,
  }),
  person({
    ...cardHolder(32),
    name: 'rhea',
    about: 'card holder whose phone doesn’t support UPI',
    firstName: 'Rhea',
    lastName: 'Dsouza',
    email: 'rhea.dsouza@example.com',
    pan: 'ABCPD8901H',
    mayUseUpi: false,
  }),
  person({
    ...cardHolder(400),
    name: 'tanvi',
    about: 'card holder without UPI, who has a credit line, and an account at a bank with a long name',
    firstName: 'Tanvi',
    lastName: 'Joshi',
    email: 'tanvi.joshi@example.com',
    pan: 'ABCPJ4000K',
    upi: upi({
      held: [
        heldAccount({
          referenceId: 'ref-held-line',
          bankName: 'Harbour Bank',
          bankCode: '607002',
          ifsc: 'HRBR0000007',
          type: 'CREDITLINE',
          maskedAccountNumber: 'XXXXXX7007',
          supportedFeatures: { aadhaar: 'false', lite: 'false' },
          balance: 50000,
        }),
        heldAccount({ bankName: LONG_BANK_NAME, bankCode: '607011' }),
      ],
    }),
  }),
  person({
    ...cardHolder(401),
    name: 'bharat',
    about: 'card holder who has used up the attempts to verify the SIM for UPI',
    firstName: 'Bharat',
    lastName: 'Solanki',
    email: 'bharat.solanki@example.com',
    pan: 'ABCPS4001L',
    upi: upi({ bindings: 0 }),
  }),
  applicant({
    name: 'yash',
    about: 'applicant who can still decide to use only UPI',
    firstName: 'Yash',
    lastName: 'Malhotra',
    mobile: '9876500033',
    email: 'yash.malhotra@example.com',
    pan: 'ABCPM9012J',
    customerNo: 'c-132',
    cardHolderToken: 'ch-33',
    phone: 'PIN',
    application: application(),
  }),
]);
