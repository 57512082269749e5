// Billers that customers can pay in the app, and the form fields that each biller requires.

interface BillerInput {
  paramName: string;
  dataType?: 'NUMERIC' | 'ALPHANUMERIC';
  regex?: string;
  minLength?: number;
  maxLength?: number;
  placeholder?: string;
  validationFailureErrorMessage?: string;
  /**
   * Options of the field in a single string, separated by commas without spaces, such as 'A,B,C'
   * for the towers of `bl-green`.
   */
  values?: string;
}

/**
 * Only `billerId` and `subCategory` are required. `bl-bare` leaves out even the name and the icon,
 * so code that reads a record must cope with missing fields. Each `billerId` must be unique,
 * because `billerWith` returns the first match.
 */
export interface BillerRecord {
  billerId: string;
  billerName?: string;
  icon?: string;
  subCategory: string;
  /**
   * If this is undefined, `paidBill` reports 'POSTPAID'.
   */
  bbpsFlowType?: 'PREPAID' | 'POSTPAID' | 'RECHARGE';
  inputs?: BillerInput[];
  /**
   * Fields by the name of their group. `bl-lake` has this instead of `inputs`, with the consumer
   * number and the mobile number in separate groups.
   */
  groups?: Record<string, BillerInput[]>;
  /** Amount due on every bill of this biller, in rupees. Undefined if the biller never has a bill. */
  due?: string;
  amountExactness?: 'EXACT' | 'EXACT_AND_ABOVE' | 'EXACT_AND_BELOW';
  /** Smallest and largest amount that customers can enter, in rupees. */
  bounds?: [min: number, max: number];
  /**
   * Prices are strings and can have decimals, such as '649.50', so convert them before calculating
   * with them.
   */
  plans?: [name: string, price: string][];
  /** Platform fee for each payment in rupees, without tax. */
  fee?: number;
  operatorCode?: string;
}

/**
 * In `regex`, the outer braces belong to the pattern and the inner ones insert `count`: 12 becomes
 * `^[0-9]{12}$`. The pattern, both lengths and the texts all come from `count`, so they can't
 * contradict each other.
 */
const digits = (paramName: string, count: number): BillerInput => ({
  paramName,
  dataType: 'NUMERIC',
  regex: `^[0-9]{${count}}$`,
  minLength: count,
  maxLength: count,
  placeholder: `${count} digits`,
  validationFailureErrorMessage: `Please enter ${count} digits`,
});
/**
 * Four billers share this one object, so changing it at runtime would change the field for all of
 * them.
 */
const consumer = digits('Consumer Number', 12);
/**
 * `paidBill` looks for exactly this name to recognize phone numbers, so change both together.
 */
const mobile = digits('Mobile Number', 10);

/**
 * Derives the id and the icon from the arguments: 'JIO' and 'J' become `bl-jio` and
 * `logos/J-blue`. `initials` must match the name of a logo.
 */
const operator = (operatorCode: string, billerName: string, initials: string): BillerRecord => ({
  billerId: `bl-${operatorCode.toLowerCase()}`,
  billerName,
  icon: `logos/${initials}-blue`,
  subCategory: 'MOBILE_PREPAID',
  operatorCode,
});

/**
 * Index 0 becomes `bl-school-1`, "Shanti School 1, Pune", and index 599 becomes `bl-school-600`,
 * "Hill School 600, Thane". Names and towns repeat after 12 schools, so only the number makes each
 * school distinct.
 */
const schools = Array.from({ length: 600 }, (_, index): BillerRecord => {
  // The remainder cycles through the six towns: index 7 gives 1, which is Nashik.
  const town = ['Pune', 'Nashik', 'Nagpur', 'Satara', 'Solapur', 'Thane'][index % 6];
  return {
    billerId: `bl-school-${index + 1}`,
    billerName: `${['Shanti', 'Sunrise', 'River', 'Hill'][index % 4]} School ${index + 1}, ${town}`,
    icon: 'icons/school-blue',
    subCategory: 'EDUCATION',
    inputs: [{ paramName: 'Student ID', dataType: 'ALPHANUMERIC', minLength: 4, placeholder: 'SH-1204' }],
    due: '12500.50',
    amountExactness: 'EXACT',
  };
});

export const billers: readonly BillerRecord[] = [
  {
    billerId: 'bl-city',
    billerName: 'City Power',
    icon: 'icons/flash-on-amber',
    subCategory: 'ELECTRICITY',
    inputs: [consumer],
    due: '1499.00',
    amountExactness: 'EXACT',
  },
  {
    billerId: 'bl-hill',
    billerName: 'Hill Power',
    icon: 'icons/flash-on-green',
    subCategory: 'ELECTRICITY',
    inputs: [consumer],
    due: '250.00',
    amountExactness: 'EXACT_AND_ABOVE',
    fee: 3,
  },
  {
    billerId: 'bl-long',
    billerName: 'Sahyadri Rural Electricity Distribution Cooperative, Northeast',
    icon: 'icons/flash-on-blue',
    subCategory: 'ELECTRICITY',
    inputs: [consumer],
    due: '100000.00',
    amountExactness: 'EXACT',
  },
  { billerId: 'bl-bare', subCategory: 'ELECTRICITY', inputs: [], due: '80.00' },
  {
    billerId: 'bl-lake',
    billerName: 'Lake Water',
    icon: 'icons/water-drop-blue',
    subCategory: 'WATER',
    groups: { 'consumer number': [consumer], 'mobile number': [mobile] },
    due: '640.00',
    amountExactness: 'EXACT_AND_BELOW',
  },
  {
    billerId: 'bl-gas',
    billerName: 'Old Town Gas',
    icon: 'icons/local-fire-department-amber',
    subCategory: 'GAS',
    inputs: [{ paramName: 'Customer ID', dataType: 'ALPHANUMERIC', minLength: 4 }],
  },
  {
    billerId: 'bl-roof',
    billerName: 'Roof TV',
    icon: 'icons/tv-blue',
    subCategory: 'DTH',
    bbpsFlowType: 'PREPAID',
    inputs: [digits('Card Number', 11)],
    plans: [
      ['Family', '399'],
      ['Sports and films', '649.50'],
      ['News', '120'],
    ],
  },
  {
    billerId: 'bl-toll',
    billerName: 'Toll Bank',
    icon: 'icons/directions-car-green',
    subCategory: 'FASTAG',
    bbpsFlowType: 'RECHARGE',
    inputs: [
      { paramName: 'Vehicle Number', dataType: 'ALPHANUMERIC', minLength: 6, placeholder: 'MH12AB1234' },
    ],
    bounds: [100, 10000],
  },
  {
    billerId: 'bl-green',
    billerName: 'Green Society',
    icon: 'icons/home-green',
    subCategory: 'HOUSING_SOCIETY',
    inputs: [
      { paramName: 'Tower', values: 'A,B,C' },
      { paramName: 'Floor', values: '1,2,3,4,5' },
    ],
    due: '3200.00',
    amountExactness: 'EXACT',
  },
  {
    billerId: 'bl-library',
    billerName: 'Old Town Library',
    icon: 'icons/receipt-amber',
    subCategory: 'CLUBS_AND_ASSOCIATIONS',
    // This `regex` is invalid on purpose, to test that the app ignores invalid patterns.
    inputs: [{ paramName: 'Reader Number', dataType: 'ALPHANUMERIC', regex: '^([A-Z', minLength: 3 }],
    due: '300.00',
    amountExactness: 'EXACT',
  },
  {
    billerId: 'bl-coast',
    billerName: 'Coast Mobile',
    icon: 'logos/CM-green',
    subCategory: 'MOBILE_POSTPAID',
    inputs: [mobile],
    due: '649.00',
    amountExactness: 'EXACT',
  },
  {
    billerId: 'bl-plain',
    billerName: 'Plains Mobile',
    icon: 'logos/PM-amber',
    subCategory: 'MOBILE_POSTPAID',
    inputs: [mobile],
    due: '399.00',
    amountExactness: 'EXACT',
  },
  operator('JIO', 'Jio Prepaid', 'J'),
  operator('AIRTEL', 'Airtel Prepaid', 'A'),
  operator('BSNL', 'BSNL Prepaid', 'B'),
  operator('VI', 'Vi Prepaid', 'V'),
  operator('MTNLM', 'MTNL Mumbai Prepaid', 'MM'),
  operator('MTNLD', 'MTNL Delhi Prepaid', 'MD'),
  ...schools,
];

/**
 * Accepts `unknown`, so callers can pass an unchecked value. The strict comparison gives undefined
 * for anything that isn't a known id, and callers must handle this: `feeFor` then counts a fee of
 * 0.
 */
export const billerWith = (billerId: unknown) => billers.find((each) => each.billerId === billerId);

/** Tax on the platform fee, in percent. */
export const FEE_TAX = 18;

/** Returns the platform fee for a payment to a biller, in rupees, including tax. */
export const feeFor = (billerId: unknown): number =>
  Math.round((billerWith(billerId)?.fee ?? 0) * (100 + FEE_TAX)) / 100;

/** Returns the details of a paid bill for the order history. */
export function paidBill(
  billerId: string,
  customerParams: Record<string, string>,
  name?: string,
): Record<string, unknown> {
  // The empty object keeps an unknown `billerId` from throwing here. The name and category are
  // then undefined, and the flow type is 'POSTPAID'.
  const { billerName, subCategory, bbpsFlowType = 'POSTPAID' } = billerWith(billerId) ?? {};
  // Takes only the first value, so the order of the parameters matters: { Tower: 'B', Floor: '3' }
  // gives 'B'. Without parameters, the result is undefined.
  const number = Object.values(customerParams)[0];
  // Tests whether the key exists, not its value, so an empty phone number still counts as a phone
  // number.
  const isPhone = 'Mobile Number' in customerParams;
  return {
    billerId,
    billerName,
    subCategory,
    bbpsFlowType,
    customerParams,
    name,
    ...(isPhone ? { mobileNumber: number } : { identifier: number }),
  };
}
