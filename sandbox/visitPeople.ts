/*
 * Turns a short table of test customers into complete applicants. An entry holds only what sets a
 * person apart, and the mapping at the end adds the contact data, bank, application and address.
 * The contact data, PAN and email are derived from the entry's position or name, so the order of
 * the table matters. The result goes to `under` as a callback, together with its heading.
 */
import { applicant } from './records/applicant';
import { application } from './records/application';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { type Kyc, kyc } from './records/kyc';
import type { Person } from './records/person';
import { visit } from './records/visit';
import { under } from './under';

/**
 * What an entry may state. The optional or partial fields are completed later: `kyc` by the
 * function of the same name, a missing `bankCode` by SIB, and missing address lines by `place`.
 */
interface Visited extends Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'> {
  bankCode?: string;
  kyc: Partial<Kyc>;
  address?: Partial<Person['address']>;
}

const place = { line1: '1 MG Road', line2: 'Camp', city: 'Pune', state: 'Maharashtra', pinCode: '411001' };
/**
 * Devika and Rehana share this visit. Rehana's copy replaces only the date and the progress, so a
 * new slot or place here changes both.
 */
const booked = visit({ place, date: daysFromNow(1), slot: 2 });
const atDoor = { ways: ['PHYSICAL_KYC'] } satisfies Partial<Kyc>;

/** Test customers who are applying for a card, and whose KYC is a home visit or a video call. */
const people: Visited[] = [
  {
    name: 'jai',
    about: 'approved applicant; an agent visits him in a rented flat',
    firstName: 'Jai',
    lastName: 'Malhotra',
    kyc: atDoor,
  },
  {
    name: 'devika',
    about: 'approved applicant; the agent’s visit is tomorrow',
    firstName: 'Devika',
    lastName: 'Nambiar',
    kyc: { ...atDoor, visit: booked },
  },
  {
    name: 'rehana',
    about: 'approved applicant whose documents were rejected after the agent’s visit',
    firstName: 'Rehana',
    lastName: 'Siddiqui',
    kyc: { ...atDoor, visit: { ...booked, date: daysFromNow(-2), progress: 'REJECTED' } },
  },
  {
    name: 'bhavesh',
    about: 'approved applicant with long names and a long address; needs an agent’s visit',
    firstName: 'Bhaveshkumar Venkatanarasimha',
    lastName: 'Krishnamoorthy Subramanian',
    kyc: atDoor,
    address: {
      line1: 'Flat 1204, Tower 7, Lakeside Residency C',
      line2: 'Old Mumbai Pune Highway, Sector 27 North',
      line3: 'Opposite Chandrashekhar Multispeciality ',
    },
  },
  {
    name: 'faiz',
    about: 'approved applicant; needs a video call, or an agent’s visit outside working hours',
    firstName: 'Faiz',
    lastName: 'Qureshi',
    bankCode: 'BOB',
    kyc: { ways: ['VIDEO_KYC'], alternatives: ['PHYSICAL_KYC'] },
  },
  {
    name: 'tabassum',
    about: 'approved applicant whose video call was not approved',
    firstName: 'Tabassum',
    lastName: 'Mirza',
    bankCode: 'SBM',
    kyc: {
      ways: ['VIDEO_KYC'],
      call: 'SOFT_REJECTED',
      rejection: {
        rejectHeader: 'Please call again',
        rejectReason: 'The photo of your PAN card was not clear',
      },
      alternatives: ['PHYSICAL_KYC'],
    },
  },
  {
    name: 'leena',
    about: 'approved applicant who left before the video call started',
    firstName: 'Leena',
    lastName: 'Fernandes',
    bankCode: 'FED',
    kyc: { ways: ['VIDEO_KYC'], call: 'DROPPED_AT_PREREQUISITES_PAGE' },
  },
];

/**
 * The seven people get the numbers 510 to 516. Inserting someone in the middle shifts the numbers
 * of all who follow, and with them their PANs.
 */
const FIRST_NUMBER = 510;
/**
 * A `bankCode` without an entry here would get an undefined `tenantId`, so a new bank must be
 * added here too.
 */
const tenants: Record<string, number> = { SIB: 12, FED: 14, BOB: 15, SBM: 16 };

export const visitPeople = under('Identity check (KYC)', () =>
  people.map(({ kyc: known, bankCode = 'SIB', address, ...who }, index) => {
    // Faiz has index 4, so his number is 514 and his PAN is ABCPV0514Z. Three digits after the 0
    // keep the PAN at its usual ten characters.
    const number = FIRST_NUMBER + index;
    const { mobile, customerNo, cardHolderToken, phone } = cardHolder(number);
    // `who` no longer contains `kyc`, `bankCode` and `address`, so these reach the applicant only
    // in their completed form. Bhavesh's address lines replace those of `place`, but he keeps its
    // city, state and PIN code.
    return applicant({
      ...{ mobile, customerNo, cardHolderToken, phone },
      ...who,
      email: `${who.name}@example.com`,
      pan: `ABCPV0${number}Z`,
      product: { productCode: 'QV', tenantId: tenants[bankCode], bankCode, relationshipLevel: 0 },
      application: application({ isAddressSettled: true, isOfferTaken: true, kyc: kyc(known) }),
      address: { ...place, ...address },
    });
  }),
);
