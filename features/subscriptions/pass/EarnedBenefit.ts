/*
 * Turns untyped history records into typed benefits and maps their status to a text and two
 * colours. `earnedBenefitOf` drops records of a type that the screens can't draw, while an unknown
 * status is kept and gets a default look later. The card and the sheet therefore branch on two
 * types only, but must accept any status.
 */
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { idAt, numberAt, stringAt } from '../../../core/helpers/lookups';

export const VorEdovStatus = keysAsValues('CREDITED', 'PENDING', 'REVERSED');
export const VorEdovHistoryTypes = keysAsValues('REWARD_POINT', 'VOUCHER');

/** Benefit that the customer has received through the membership pass: reward points or a voucher. */
export interface EarnedBenefit {
  type: keyof typeof VorEdovHistoryTypes;
  /** One of `VorEdovStatus`, or a status that this app doesn't know. */
  status?: string;
  title: string;
  logoURL?: string;
  planTitle: string;
  points?: number;
  /** Voucher code. Only shown after the voucher was credited. */
  code?: string;
  /**
   * Decides whether the voucher gets a redeem handler; `redirectValue` is just passed along.
   */
  redirectType?: string;
  redirectValue?: string;
}

/**
 * Returns undefined for a missing or unknown type, so callers have to filter the result. Missing
 * titles get a default text, whereas the other fields stay undefined.
 */
export function earnedBenefitOf(record: unknown): EarnedBenefit | undefined {
  const type = stringAt('type', record);
  // Comparing with both values also narrows `type` from a string to the union that `EarnedBenefit`
  // needs.
  if (type !== VorEdovHistoryTypes.REWARD_POINT && type !== VorEdovHistoryTypes.VOUCHER) return undefined;
  return {
    type,
    status: stringAt('status', record),
    title: stringAt('planBenefitMetaData.title', record) ?? 'Benefit',
    logoURL: stringAt('planBenefitMetaData.logoURL', record),
    planTitle: stringAt('planMetaData.title', record) ?? 'VorEdov',
    points: numberAt('rewardPoints', record),
    code: idAt('voucher.code', record),
    redirectType: stringAt('voucher.redirectType', record),
    redirectValue: idAt('voucher.redirectValue', record),
  };
}

interface StatusLook {
  statusTitle: string;
  endColor: string;
  borderEndColor: string;
}

/**
 * The keys match `VorEdovStatus`. A status added there without an entry here would appear as
 * "Successful".
 */
const looks: Readonly<Record<string, StatusLook>> = {
  CREDITED: { statusTitle: 'Credited', endColor: '#18aa1b', borderEndColor: '#bdf0cd' },
  PENDING: { statusTitle: 'Pending', endColor: '#dca11e', borderEndColor: '#ffeebd' },
  REVERSED: { statusTitle: 'Reversed', endColor: '#fb7477', borderEndColor: '#ffc8ca' },
};

/**
 * `Object.hasOwn` ignores inherited names: a status of "toString" would otherwise find a function
 * instead of a look. PENDING gives "Pending" in amber, while an unlisted status gives "Successful"
 * in the colours of CREDITED.
 */
export const getStatusDetails = (status = ''): StatusLook =>
  Object.hasOwn(looks, status) ? looks[status] : { ...looks.CREDITED, statusTitle: 'Successful' };
