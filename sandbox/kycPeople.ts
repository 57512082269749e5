/*
 * Builds the test customers for the identity check. The table `unproved` states just what is
 * special about each applicant. The builder below turns each row into an `applicant`, wrapping its
 * `kyc` part first in `kyc` and then in `application`. Two card holders, who face the check after
 * they already have a card, are written out by hand after the table. The position of a row decides
 * its number, and that number goes into the mobile number, PAN, customer number and token.
 */
import { applicant } from './records/applicant';
import { type Application, application } from './records/application';
import { cardHolder } from './records/cardHolder';
import { type Kyc, kyc } from './records/kyc';
import { person } from './records/person';
import { under } from './under';

interface Unproved {
  name: string;
  about: string;
  lastName: string;
  /**
   * Must be a key of `tenants`, because the builder looks up the tenant id with it.
   */
  bankCode: string;
  kyc: Partial<Kyc>;
  /**
   * Left out by all but nandini. The builder then uses an empty list.
   */
  tasks?: Application['tasks'];
}

/**
 * Tenant id for each bank code. The key type is plain `string`, so a code without an entry gives
 * `undefined` as `tenantId` at run time.
 */
const tenants: Record<string, number> = { SIB: 12, FED: 14, BOB: 15, SBM: 16, CSB: 17, IDIB: 18 };

/** Test customers whose application is approved, but who must still verify their identity. */
const unproved: Unproved[] = [
  {
    name: 'farid',
    about: 'approved applicant; Aadhaar, then a video call',
    lastName: 'Kazi',
    bankCode: 'SBM',
    kyc: { alternatives: ['PHYSICAL_KYC'], canSchedule: true },
  },
  {
    name: 'gitanjali',
    about: 'approved applicant; DigiLocker, then a video call',
    lastName: 'Pillai',
    bankCode: 'FED',
    kyc: { ways: ['DIGILOCKER', 'VIDEO_KYC'], asksForEmail: true },
  },
  {
    name: 'hari',
    about: 'approved applicant; Aadhaar with an OTP',
    lastName: 'Ahuja',
    bankCode: 'SIB',
    kyc: { ways: ['AADHAAR_EKYC'], alternatives: ['PHYSICAL_KYC'] },
  },
  {
    name: 'indu',
    about: 'approved applicant; Aadhaar with a downloaded file',
    lastName: 'Choudhury',
    bankCode: 'CSB',
    kyc: { ways: ['ADHAAR_XML'], alternatives: ['PHYSICAL_KYC'] },
  },
  {
    name: 'jamila',
    about: 'approved applicant; needs a video call, but no agent is available',
    lastName: 'Shaikh',
    bankCode: 'BOB',
    kyc: { ways: ['VIDEO_KYC'], agents: 'AWAY', alternatives: ['PHYSICAL_KYC'] },
  },
  {
    name: 'kedar',
    about: 'approved applicant whose video call is in 20 minutes',
    lastName: 'Gokhale',
    bankCode: 'IDIB',
    kyc: { done: ['AADHAAR_EKYC_WEB'], call: 'APPOINTMENT_BOOKED', startsIn: 20, canSchedule: true },
  },
  {
    name: 'malti',
    about: 'approved applicant who missed the video call',
    lastName: 'Venkatesan',
    bankCode: 'SIB',
    kyc: { done: ['AADHAAR_EKYC_WEB'], call: 'APPOINTMENT_BOOKED', startsIn: -60, canSchedule: true },
  },
  {
    name: 'mukesh',
    about: 'approved applicant who is in the central KYC records (CKYC)',
    lastName: 'Agarwal',
    bankCode: 'BOB',
    kyc: { done: ['AADHAAR_EKYC_WEB'], alternatives: ['CKYC'] },
  },
  {
    name: 'nandini',
    about: 'approved applicant; the KYC comes after the card is issued',
    lastName: 'Hegde',
    bankCode: 'SIB',
    kyc: { isAskedLate: true },
    tasks: ['DELIVERY_ADDRESS'],
  },
];

/**
 * Number of the first row; the nine rows take 451 to 459. The card holders below use 450 and 449,
 * so the table can grow only upwards. A row inserted in the middle gives new numbers to all rows
 * after it.
 */
const FIRST_NUMBER = 451;

/**
 * `kyc` is renamed to `known`, because the imported function `kyc` is called in the same body.
 * Taking out `bankCode`, `tasks` and `known` leaves `name`, `about` and `lastName` in `who`, so
 * the spread adds no stray fields to the applicant.
 */
export const kycPeople = under('Identity check (KYC)', () => [
  ...unproved.map(({ kyc: known, bankCode, tasks = [], ...who }, index) => {
    const number = FIRST_NUMBER + index;
    // For farid, index 0 gives 451: the mobile number is 9876500451, the PAN ABCPA0451Z, the
    // customer number c-550 and the token ch-451. Mobile number and PAN reach ten characters only
    // with a number of three digits.
    return applicant({
      ...who,
      firstName: who.name[0].toUpperCase() + who.name.slice(1),
      mobile: `9876500${number}`,
      email: `${who.name}.${who.lastName.toLowerCase()}@example.com`,
      pan: `ABCPA0${number}Z`,
      customerNo: `c-${99 + number}`,
      cardHolderToken: `ch-${number}`,
      phone: 'PIN',
      product: { productCode: 'QV', tenantId: tenants[bankCode], bankCode, relationshipLevel: 0 },
      application: application({
        isAddressSettled: true,
        isOfferTaken: true,
        details: {
          ...{ fatherFName: 'Ramesh', fatherLName: who.lastName },
          ...{ motherFName: 'Sunita', motherLName: who.lastName },
          ...{ occupationType: 'SALARIED', annualIncome: 'Five_to_Ten_Lakh' },
        },
        tasks,
        kyc: kyc(known),
      }),
    });
  }),
  person({
    ...cardHolder(450),
    name: 'ganesh',
    about: 'card holder who must update the KYC',
    firstName: 'Ganesh',
    lastName: 'Sathe',
    email: 'ganesh.sathe@example.com',
    pan: 'ABCPS0450Z',
    rekyc: { kycStatus: 'PENDING', kycDue: true, kycDueInDays: 12 },
  }),
  person({
    ...cardHolder(449),
    name: 'kusum',
    about: 'card holder whose KYC restricts the card until it is completed',
    firstName: 'Kusum',
    lastName: 'Rawat',
    email: 'kusum.rawat@example.com',
    pan: 'ABCPR0449Z',
    curing: 'INITIATED',
  }),
]);
