import { keysAsValues } from '../../core/helpers/keysAsValues';

/** The backend's names for the kinds of bills. */
export const BBPS_CATEGORY_ENUMS = keysAsValues(
  'MOBILE_PREPAID',
  'MOBILE_POSTPAID',
  'EDUCATIONAL_FEE',
  'LOAN',
  'RETAIL',
  'INSURANCE',
  'GAS',
  'CABLE',
  'BROADBAND_POSTPAID',
  'DTH',
  'UTILITY_BILL_PAYMENT',
  'LPG_GAS',
  'LANDLINE_POSTPAID',
  'WATER',
  'MUNICIPAL_TAXES',
  'FASTAG',
  'ENTERTAINMENT',
  'ELECTRICITY',
  'EDUCATION',
  'TRAVEL_SUB',
  'HOUSING_SOCIETY',
  'SUBSCRIPTION',
  'HOSPITAL',
  'CREDIT_CARD',
  'DONATION',
  'CHALLAN',
  'MUNICIPAL_SERVICE',
  'TRANSIT_CARD',
  'CLUBS_AND_ASSOCIATIONS',
  'METRO',
  'APARTMENT',
  'RECURRING_DEPOSIT',
  'RENTAL',
  'ELECTRONICS',
);

const kinds = {
  MOBILE_PREPAID: { isRecharge: true, start: 'RechargeStart' },
  MOBILE_POSTPAID: { isRecharge: false, start: 'PostpaidRecharge' },
  OTHER: { isRecharge: false, start: 'BBPSHome' },
} as const;

/** Returns whether a payment is a recharge or a bill, and the page on which the payment starts. */
export const billKindOf = (subCategory: string | undefined = '') =>
  kinds[Object.hasOwn(kinds, subCategory) ? (subCategory as keyof typeof kinds) : 'OTHER'];

/** Order type that the page `VoucherOrderDetails` expects for bills and recharges. */
export const BBPS_NAV_PARAMS = { MobRechargePrePaid: 'MobRechargePrePaid' } as const;
