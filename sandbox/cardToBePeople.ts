/*
 * Turns a short list of differences into complete applicants. Each entry names its open tasks or
 * missing details, and the mapping at the end adds identity, contact data, address and application
 * defaults. The spreads put the entry's own values last, so they win over the defaults.
 */
import { applicant } from './records/applicant';
import { type Application, application } from './records/application';
import { cardHolder } from './records/cardHolder';
import type { Person } from './records/person';
import { under } from './under';

/**
 * `address` may be partial: Wahida's entry replaces city, state and PIN code but keeps the default
 * street lines.
 */
interface Applicant extends Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'> {
  application: Partial<Application>;
  address?: Partial<Person['address']>;
}

/** Test customers who have accepted the credit offer. Each of them has other tasks left before the card is issued. */
const people: Applicant[] = [
  {
    name: 'suhana',
    about: 'applicant who must still send photos, the name on the card and an address',
    firstName: 'Suhana',
    lastName: 'Kulkarni',
    application: { tasks: ['PAN_PICTURE', 'SELFIE', 'NAME_ON_CARD', 'ADDRESS', 'DELIVERY_ADDRESS'] },
  },
  {
    name: 'tejas',
    about: 'applicant who chooses the delivery address on the newer page',
    firstName: 'Tejas',
    lastName: 'Gokhale',
    application: { tasks: ['ADDRESS_CHOICE', 'DELIVERY_ADDRESS'] },
  },
  {
    name: 'urvashi',
    about: 'applicant whose card can only go to the address that the bank has',
    firstName: 'Urvashi',
    lastName: 'Panchal',
    application: { tasks: ['ADDRESS', 'DELIVERY_ADDRESS'], isAddressFixed: true },
  },
  {
    name: 'vasant',
    about: 'applicant who must confirm the city',
    firstName: 'Vasant',
    lastName: 'Sathe',
    application: { missingDetails: ['citySelected'] },
  },
  {
    name: 'wahida',
    about: 'applicant whose home city has no service',
    firstName: 'Wahida',
    lastName: 'Lyngdoh',
    application: { missingDetails: ['citySelected'] },
    address: { city: 'Shillong', state: 'Meghalaya', pinCode: '793001' },
  },
  {
    name: 'yashodhara',
    about: 'applicant who must check the address',
    firstName: 'Yashodhara',
    lastName: 'Joglekar',
    application: { missingData: ['CGM'], isOfferTaken: false },
  },
  {
    name: 'venkat',
    about: 'applicant with long names and a long address',
    firstName: 'Venkatanarasimharajuvaripeta',
    lastName: 'Krishnamoorthy Subramanian',
    application: { tasks: ['NAME_ON_CARD', 'ADDRESS', 'DELIVERY_ADDRESS'] },
    address: {
      line1: 'Flat 1204, Tower 7, Lakeside Residency C',
      line2: 'Old Mumbai Pune Highway, Sector 27 North',
      line3: 'Opposite Chandrashekhar Multispeciality ',
    },
  },
];

/**
 * The number comes from the position in the list: Suhana gets 435 and Venkat, at index 6, gets
 * 441. Adding an entry in the middle changes the mobile number, customer number and PAN of
 * everyone after it.
 */
const FIRST_NUMBER = 435;

export const cardToBePeople = under('Applying for a card', () =>
  people.map(({ application: known, address, ...who }, index) => {
    const number = FIRST_NUMBER + index;
    // Takes just these four fields, because the rest of a card holder's data doesn't fit someone
    // still applying.
    const { mobile, customerNo, cardHolderToken, phone } = cardHolder(number);
    return applicant({
      ...{ mobile, customerNo, cardHolderToken, phone },
      ...who,
      email: `${who.name}@example.com`,
      pan: `ABCPS0${number}Z`,
      application: application({ isAddressSettled: true, isOfferTaken: true, ...known }),
      address: {
        line1: '1 MG Road',
        line2: 'Camp',
        city: 'Pune',
        state: 'Maharashtra',
        pinCode: '411001',
        ...address,
      },
    });
  }),
);
