/** Membership plan that a customer can activate, with the status of the customer's enrolment. */
export interface Membership {
  uuid: string;
  /**
   * This `uuid` belongs to the enrolment, not the plan: `membership` derives "en-vp-1" from the
   * plan "vp-1". Both timestamps are in milliseconds.
   */
  enrollmentStatus: { uuid: string; status: string; startTimestamp: number; endTimestamp: number };
  metaData: { title: string };
  dynamicMetaData: { isNew?: boolean };
  benefits: object[];
}

/**
 * In milliseconds, so that multiples of it can be added to `Date.now()`.
 */
const DAY = 24 * 60 * 60 * 1000;

interface BenefitDetails {
  title: string;
  subtitle: string;
  body?: string;
  /** Name of the image, such as "things/popcorn". */
  icon?: string;
  leadsTo?: string;
  /**
   * Progress text such as "1 of 3 used". It ends up in `dynamicMetaData`, apart from the fixed
   * texts.
   */
  used?: string;
  terms?: string[];
}

/**
 * Sorts flat details into the nested format. Title, subtitle and body pass through in `texts`.
 * Without `leadsTo`, both redirect fields are left out entirely, whereas a missing icon, terms or
 * `used` leaves a field that is undefined.
 */
const benefit = ({ icon, leadsTo, used, terms, ...texts }: BenefitDetails) => ({
  benefit: {
    metaData: {
      ...texts,
      icon,
      footer: 'The discount will be taken off your next bill.',
      termsAndConditions: terms,
      ...(leadsTo && { redirectType: 'SCREEN', redirectValue: leadsTo }),
    },
    dynamicMetaData: { customerExhaustion: used },
  },
});

/**
 * Benefits made by `aBenefit` share this one array, so changing it in place would change them all.
 */
const terms = [
  'Once a week, at all stores of the merchant.',
  'Can’t be used with other offers.',
  'Pay with your Quorvel card.',
];

const aBenefit = (title: string, subtitle: string, icon: string, used?: string) =>
  benefit({
    title,
    subtitle,
    icon,
    used,
    terms,
    leadsTo: 'Offers',
    body: 'Show the pass before you pay, or use your card online.',
  });

/**
 * An "UPCOMING" plan starts in 6 days and thus runs for 21 days. With another status, it started 3
 * days ago and runs for 30 days in total. `details` replaces whole top-level fields: an
 * `enrollmentStatus` given there must be complete, because it isn't merged with this one.
 */
export const membership = (
  uuid: string,
  title: string,
  status: string,
  details: Partial<Membership> = {},
): Membership => ({
  uuid,
  enrollmentStatus: {
    uuid: `en-${uuid}`,
    status,
    startTimestamp: Date.now() + (status === 'UPCOMING' ? 6 : -3) * DAY,
    endTimestamp: Date.now() + 27 * DAY,
  },
  metaData: { title },
  dynamicMetaData: {},
  benefits: [],
  ...details,
});

/**
 * A function rather than a constant, so that the start and end times are relative to the moment of
 * the call.
 */
export const ashasMemberships = () => [
  membership('vp-1', 'Weekend Pass', 'ACTIVATED', {
    benefits: [
      aBenefit('20% off', 'On two meals', 'things/fork-and-knife-with-plate', '1 of 3 used'),
      aBenefit('Free popcorn', 'With every film', 'things/popcorn', '0 of 2 used'),
      // Benefit without optional fields, to test that the app can show it.
      benefit({ title: 'Surprise', subtitle: '' }),
    ],
  }),
  membership('vp-2', 'Commuter Pass', 'UPCOMING', {
    benefits: [aBenefit('₹ 50 back', 'On metro rides', 'things/metro')],
  }),
  membership('vp-3', 'Health Pass', 'INITIATED', {
    dynamicMetaData: { isNew: true },
    benefits: [
      aBenefit('One month free', 'At the gym', 'things/person-lifting-weights'),
      aBenefit('Free check-up', 'Once a year', 'things/stethoscope'),
    ],
  }),
  membership('vp-4', 'The Long Monsoon Reading and Listening Pass', 'INITIATED', {
    benefits: [aBenefit('Two for one', 'Books and audio books', 'things/books')],
  }),
  membership('vp-5', 'Secret Pass', 'INITIATED'),
  membership('vp-6', 'Film Pass', 'ONGOING', {
    benefits: [aBenefit('Free upgrade', 'To a better seat', 'things/seat')],
  }),
];

const earned = (type: string, status: string, title: string, icon: string, details: object = {}) => ({
  type,
  status,
  planBenefitMetaData: { icon, title },
  planMetaData: { title: 'Weekend Pass' },
  ...details,
});

/**
 * The extra field follows the type: `voucher` for vouchers, `rewardPoints` for points. Only the
 * credited voucher has a code; the pending and reversed ones have an empty `voucher` object.
 */
export const ashasEarnedBenefits = [
  earned('VOUCHER', 'CREDITED', 'Coffee for two', 'things/hot-beverage', {
    voucher: { code: 'VE-7788', redirectType: 'SCREEN', redirectValue: 'Offers' },
  }),
  earned('VOUCHER', 'PENDING', 'Film ticket', 'things/admission-tickets', { voucher: {} }),
  earned('REWARD_POINT', 'CREDITED', 'Metro rides', 'things/metro', { rewardPoints: 250 }),
  earned('VOUCHER', 'REVERSED', 'Dinner', '', { voucher: {} }),
];
