/*
 * Builds the test customers who are still applying for a card. Each row of `newApplicants` holds
 * the names and the parts of the application that matter for its case. The export completes them
 * with `application` and `applicant`, and derives the contact data and ids from the row's
 * position. Rows marked as `family` also get flags and a product of their own.
 */
import { applicant } from './records/applicant';
import { type Application, application } from './records/application';
import { under } from './under';

interface NewApplicant {
  name: string;
  about: string;
  firstName: string;
  lastName: string;
  application: Partial<Application>;
  /**
   * Can only be `true` or left out. The builder's default is `false`, and spreading `false` adds
   * nothing, so other rows keep the flags and product that `applicant` gives them.
   */
  family?: true;
}

/**
 * Names of the details that the app must still ask for. Damini gets exactly this list; jatin's has
 * `firstName` before it and `citySelected` after it.
 */
const personalDetails = [
  ...['motherName', 'fatherName', 'nationality', 'occupationType', 'maritalStatus', 'annualIncome'],
  ...['dob', 'gender'],
];

/**
 * Test customers who have just applied for a card. They must verify their identity for the credit bureau first, and
 * later for the bank.
 */
const newApplicants: NewApplicant[] = [
  {
    name: 'urmila',
    about: 'applicant whose credit report is available immediately',
    firstName: 'Urmila',
    lastName: 'Hegde',
    application: { hasApplied: false },
  },
  {
    name: 'varun',
    about: 'applicant who must confirm another mobile number for the credit report',
    firstName: 'Varun',
    lastName: 'Chopra',
    application: { hasApplied: false, bureauProof: 'OTHER_NUMBER' },
  },
  {
    name: 'yamini',
    about: 'applicant who must answer questions about old loans for the credit report',
    firstName: 'Yamini',
    lastName: 'Raghunathan',
    application: { hasApplied: false, bureauProof: 'QUESTIONS' },
  },
  {
    name: 'damini',
    about: 'approved applicant who must enter all personal details',
    firstName: 'Damini',
    lastName: 'Barua',
    application: { isOfferTaken: true, missingDetails: personalDetails },
  },
  {
    name: 'gita',
    about: 'approved applicant whose date of birth is missing',
    firstName: 'Gita',
    lastName: 'Phadke',
    application: { isOfferTaken: true, missingDetails: ['dob'], details: { gender: 'FEMALE' } },
  },
  {
    name: 'harini',
    about: 'approved applicant who is married and must enter the name of the spouse',
    firstName: 'Harini',
    lastName: 'Selvam',
    application: {
      isOfferTaken: true,
      missingDetails: ['spouseName'],
      details: { maritalStatus: 'MARRIED', motherFName: 'Kamala', motherLName: 'Selvam' },
    },
  },
  {
    name: 'jatin',
    about: 'has accepted an add-on card from his mother Latika, and must enter his name',
    firstName: '',
    lastName: '',
    application: {
      isOfferTaken: true,
      missingDetails: ['firstName', ...personalDetails, 'citySelected'],
      invitation: { isAccepted: true, hasAddress: false, isApproved: false },
    },
    family: true,
  },
];

/**
 * The seven rows take 420 to 426. `kycPeople` builds mobile numbers, customer numbers and tokens
 * by the same pattern from 451 on, so a 32nd row here would get the same ones as farid.
 */
const FIRST_NUMBER = 420;

/**
 * `application` becomes `known`, because the function of that name is called below.
 */
export const peopleWhoApply = under('Applying for a card', () =>
  newApplicants.map(({ application: known, family = false, ...who }, index) => {
    const number = FIRST_NUMBER + index;
    // Jatin, at index 6, gets 426: mobile number 9876500426, PAN ABCPA0426Y, customer number c-525
    // and token ch-426. The family fields come last, so that they win over anything set before.
    return applicant({
      ...who,
      mobile: `9876500${number}`,
      email: `${who.name}@example.com`,
      pan: `ABCPA0${number}Y`,
      customerNo: `c-${99 + number}`,
      cardHolderToken: `ch-${number}`,
      phone: 'PIN',
      application: application(known),
      ...(family && {
        flags: { existing: false, eligible: false, scoreUser: false, family },
        product: { productCode: 'QV', tenantId: 12, bankCode: 'SIB', relationshipLevel: 1 },
      }),
    });
  }),
);
