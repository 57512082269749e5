/*
 * Builds the test customers who are still applying for a card. Each entry of the table holds a
 * name, a description and just the application fields that set its case apart. The code at the end
 * turns each entry into a full applicant and derives the phone number, PAN and ids from its
 * position in the table, so the order of the entries matters.
 */
import { applicant, bankOffer } from './records/applicant';
import { type Application, application } from './records/application';
import { under } from './under';

interface Applicant {
  name: string;
  about: string;
  firstName: string;
  lastName: string;
  /**
   * Holds only what differs for this case. The function `application` receives it and makes the
   * record that the applicant gets.
   */
  application: Partial<Application>;
}

/**
 * Builds the part of an application that makes it fail with an HTTP status. The codes are
 * optional: `turnedDown(422)` gives an empty list of codes, and `turnedDown(412, 'PAN_EXISTS')` a
 * list with one.
 */
const turnedDown = (status: number, ...underwritingDeclineCodes: string[]) => ({
  refusal: { status, body: { underwritingDeclineCodes } },
});

/**
 * Test customers who apply for a card: one for each possible result of an application, and for each decision that
 * applicants must make.
 */
const applications: Applicant[] = [
  {
    name: 'anil',
    about: 'applicant who still has to complete a step',
    firstName: 'Anil',
    lastName: 'Thakur',
    application: { missingData: ['CCM', 'CPM'], processingData: ['CGM'], choice: [bankOffer('FED', 90000)] },
  },
  {
    name: 'bina',
    about: 'applicant with offers from six banks; CSB Bank then refuses, and Federal Bank cancels its offer',
    firstName: 'Bina',
    lastName: 'Mukherjee',
    application: {
      choice: [
        bankOffer('SIB', 150000),
        bankOffer('FED', 275000),
        bankOffer('CSB', 60000),
        bankOffer('IDIB', 1250000),
        bankOffer('SBM', 45000),
        bankOffer('BOB', 120000),
      ],
      brokenLocks: { CSB: 'REFUSED', FED: 'TAKEN_BACK' },
    },
  },
  {
    name: 'chetan',
    about: 'applicant with one offer, from Bank of Baroda',
    firstName: 'Chetan',
    lastName: 'Bhatt',
    application: { choice: [bankOffer('BOB', 120000)] },
  },
  {
    name: 'esha',
    about: 'applicant who can join the waitlist for a card',
    firstName: 'Esha',
    lastName: 'Mistry',
    application: { waitlist: { preBookingId: null } },
  },
  {
    name: 'firoz',
    about: 'applicant who is on the waitlist for a card',
    firstName: 'Firoz',
    lastName: 'Contractor',
    application: { waitlist: { preBookingId: 'PB-1042' } },
  },
  {
    name: 'girish',
    about: 'applicant whom all banks refuse',
    firstName: 'Girish',
    lastName: 'Naik',
    application: turnedDown(422),
  },
  {
    name: 'hema',
    about: 'applicant whose PAN belongs to another mobile number',
    firstName: 'Hema',
    lastName: 'Subramaniam',
    application: turnedDown(412, 'PAN_EXISTS'),
  },
  {
    name: 'ismail',
    about: 'applicant in a city where no bank offers the card',
    firstName: 'Ismail',
    lastName: 'Qureshi',
    application: turnedDown(412, 'UnapprovedCity'),
  },
  {
    name: 'jyoti',
    about: "applicant whose Aadhaar isn't linked to the PAN",
    firstName: 'Jyoti',
    lastName: 'Saxena',
    application: turnedDown(412, 'aadharPANNotLinked'),
  },
  {
    name: 'kiran',
    about: 'applicant whose offer has expired',
    firstName: 'Kiran',
    lastName: 'Shetty',
    application: turnedDown(410),
  },
  {
    name: 'lata',
    about: 'applicant who must choose another bank, because the first one can’t issue the card',
    firstName: 'Lata',
    lastName: 'Deshmukh',
    application: {
      isAddressSettled: true,
      rewind: {
        reason: 'AADHAAR_NOT_LINKED',
        header: 'Your mobile number isn’t linked to your Aadhaar',
        subHeader: 'This bank can’t verify you without it',
        choice: [bankOffer('FED', 100000), bankOffer('IDIB', 80000)],
      },
    },
  },
  {
    name: 'manoj',
    about: 'applicant whose credit limit has changed since the offer',
    firstName: 'Manoj',
    lastName: 'Kamath',
    application: { isAddressSettled: true, revisedLimit: 85000 },
  },
  {
    name: 'naina',
    about: 'applicant who must verify a bank account',
    firstName: 'Naina',
    lastName: 'Bedi',
    application: { isOfferTaken: true, unverifiedAccount: { vendor: 'V1' }, hasCard: true },
  },
  {
    name: 'onkar',
    about: 'applicant who can verify a bank account with the payment SDK',
    firstName: 'Onkar',
    lastName: 'Gill',
    application: { isOfferTaken: true, unverifiedAccount: { vendor: 'JUSPAY' }, hasCard: true },
  },
];

/**
 * Number of the first entry. It has three digits, which the mobile number needs to reach ten
 * digits after the prefix 9876500.
 */
const FIRST_NUMBER = 161;

/**
 * `application` is renamed to `known` here, because it would otherwise hide the imported function
 * of the same name that is called below.
 */
export const applicants = under('Applying for a card', () =>
  applications.map(({ application: known, ...who }, index) => {
    // The first entry gets 161, hence mobile number 9876500161, PAN ABCPA0161Z, customer number
    // c-260 and token ch-161. An entry inserted in the middle shifts these values for all entries
    // after it, so add new ones at the end.
    const number = FIRST_NUMBER + index;
    return applicant({
      ...who,
      mobile: `9876500${number}`,
      email: `${who.name}.${who.lastName.toLowerCase()}@example.com`,
      pan: `ABCPA0${number}Z`,
      customerNo: `c-${99 + number}`,
      cardHolderToken: `ch-${number}`,
      phone: 'PIN',
      application: application(known),
    });
  }),
);
