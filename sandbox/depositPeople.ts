/*
 * Turns a short table of applicants into full customer records. Each entry states only what sets
 * that customer apart; the mapping at the end adds defaults, derives identity data from the
 * entry's position, and builds the deposit, which then feeds both the credit limit and the
 * application. The result is grouped under one heading.
 */
import { applicant } from './records/applicant';
import { application } from './records/application';
import { cardHolder } from './records/cardHolder';
import { type Deposit, deposit, limitFor } from './records/deposit';
import { inboxMessage } from './records/inboxMessage';
import type { Person } from './records/person';
import { under } from './under';

/**
 * Optional fields that are left out get their defaults in the mapping below: product QVL, a
 * settled address and an empty inbox.
 */
interface Applicant extends Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'> {
  productCode?: 'QVL' | 'QVL_NO_FD';
  bankCode: 'SIB' | 'FED' | 'SBM';
  isAddressSettled?: boolean;
  /**
   * Sets liteReasonScreenType to SecuredOffer in the customer's remote config; otherwise that
   * config is empty.
   */
  hasLongReason?: boolean;
  deposit?: Partial<Deposit>;
  /** Credit limit in rupees. Undefined if the fixed deposit determines the limit. */
  creditLimit?: number;
  inbox?: Person['inbox'];
}

/**
 * The link is the name of a screen in the app, not a URL, as the redirect type SCREEN says.
 */
const pageMessage = (title: string, body: string, ctaLink1: string) =>
  inboxMessage({
    title,
    body,
    time: '1h ago',
    ctaText1: 'Open',
    ctaLink1,
    cta1RedirectType: 'SCREEN',
  });

/** Test customers who apply for a card that is secured by a fixed deposit. */
const people: Applicant[] = [
  {
    name: 'uma',
    about: 'applicant for Quorvel Lite (card with an FD) at South Indian Bank',
    firstName: 'Uma',
    lastName: 'Narayanan',
    bankCode: 'SIB',
    // Customers can only open the pages below from the inbox, because no other page of the app links to them.
    inbox: [
      pageMessage('Your FD', 'Is this still the right amount?', 'ConfirmFD'),
      pageMessage('More limit', 'Choose your FD amount with a slider.', 'SelectFDSliderScreen'),
      pageMessage('Another amount', 'You can still change your FD amount.', 'FDAmountChange'),
      pageMessage('A nominee', 'Tell the bank who your nominee is.', 'AddNominee'),
      pageMessage('Quorvel Lite', 'All about the card secured by an FD.', 'QVLDetailsScreen'),
    ],
  },
  {
    name: 'vik',
    about: 'applicant for Quorvel Lite at Federal Bank; the address is missing',
    firstName: 'Vik',
    lastName: 'Bhandari',
    bankCode: 'FED',
    isAddressSettled: false,
    hasLongReason: true,
    deposit: {
      amount: 25000,
      smallest: 10000,
      largest: 200_000,
      interestRate: 7,
      reason: 'metalNonServiceable',
      cohortCodes: ['B:KYCDN'],
    },
  },
  {
    name: 'wasim',
    about: 'applicant for Quorvel Lite at SBM, which opens the FD on its own website',
    firstName: 'Wasim',
    lastName: 'Akhtar',
    bankCode: 'SBM',
    hasLongReason: true,
    deposit: { interestRate: 6.75 },
  },
  {
    name: 'yogesh',
    about: 'applicant for Quorvel Lite who doesn’t have to pay for the FD',
    firstName: 'Yogesh',
    lastName: 'Pawar',
    productCode: 'QVL_NO_FD',
    bankCode: 'SIB',
    deposit: { amount: 0, isConfirmed: true, isPaid: true },
    creditLimit: 15000,
  },
];

/**
 * Customers are numbered by position: uma is 731, vik 732, wasim 733 and yogesh 734. Add new ones
 * at the end, because an insertion changes the mobile number, PAN and other derived data of
 * everyone after it.
 */
const FIRST_NUMBER = 731;
/**
 * Needs an entry for every bankCode that Applicant allows.
 */
const tenants = { SIB: 12, FED: 14, SBM: 16 };

export const depositPeople = under('A card secured by an FD', () =>
  people.map((each, index) => {
    const { productCode = 'QVL', bankCode, isAddressSettled = true, hasLongReason, ...rest } = each;
    // The deposit is renamed because deposit is also the imported function called below. What
    // remains in who is spread into the record, so a new helper field of Applicant must be taken
    // out here too.
    const { deposit: details, creditLimit, inbox = [], ...who } = rest;
    const number = FIRST_NUMBER + index;
    const { mobile, customerNo, cardHolderToken, phone } = cardHolder(number);
    const behind = deposit(details);
    // For yogesh, number 734 gives the PAN ABCPL0734Z, and SIB gives tenant 12. His deposit is 0,
    // so his limit is the explicit 15000; vik has none, so his comes from limitFor(25000). The PAN
    // keeps its ten characters only while the number has three digits.
    return applicant({
      ...{ mobile, customerNo, cardHolderToken, phone, inbox },
      ...who,
      email: `${who.name}@example.com`,
      pan: `ABCPL0${number}Z`,
      product: { productCode, tenantId: tenants[bankCode], bankCode, relationshipLevel: 0 },
      creditLimit: creditLimit ?? limitFor(behind.amount),
      remoteConfig: hasLongReason ? { liteReasonScreenType: 'SecuredOffer' } : {},
      application: application({ isAddressSettled, deposit: behind }),
    });
  }),
);
