import { recordValidator } from '../../core/errors/basicValidators';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../core/errors/showErrorToast';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { toast } from '../../platform/toast';

/** Conditions for paying rent with the card. */
interface RentTerms {
  /** True if rent payments are locked. Also true if the backend doesn't send this value. */
  isLocked: boolean;
  /**
   * What the customer must do before paying rent: "FD" (increase the fixed deposit) or "MIGRATION" (switch to a new
   * card).
   */
  ruleCondition?: string;
  /** Minimum amount of a rent payment, in rupees. */
  minAmount?: number;
  /** Maximum number of landlords. */
  recipientLimit?: number;
  trxnAllowedPerMonth?: number;
}

/** Parses the conditions for rent payments. Returns null if the first service in the response isn't rent. */
function termsOf(answer: unknown): RentTerms | null {
  const [first] = objectsAt('storeServiceList', recordValidator(answer)) ?? [];
  if (stringAt('service', first) !== 'RENT') return null;
  return {
    isLocked: booleanAt('locked', first) !== false,
    ruleCondition: stringAt('ruleCondition', first),
    minAmount: amountAt('minAmount', first),
    recipientLimit: numberAt('recipientLimit', first),
    trxnAllowedPerMonth: numberAt('trxnAllowedPerMonth', first),
  };
}

/**
 * Returns the reason why the customer can't pay rent with the card. Returns undefined if the customer can pay, or if
 * the conditions aren't loaded yet.
 */
export function rentLockOf(terms: RentTerms | null | undefined): string | undefined {
  if (!terms) return undefined;
  if (terms.isLocked || terms.ruleCondition === 'MIGRATION') return 'This feature is disabled for now';
  return terms.ruleCondition === 'FD' ? 'Increase FD to Min. ₹ 50K to Unlock Rent Payment' : undefined;
}

/**
 * Conditions for paying rent, or null if the backend has never sent any. If a refetch returns none, the earlier
 * conditions are kept.
 */
export const rentTerms = createQuery<RentTerms | null>({
  request: async (): Promise<RentTerms | null> => {
    const terms = await new APIService(API_URLS.rentFeature, { validator: termsOf }).sendRequest();
    return terms ?? rentTerms.getData() ?? null;
  },
});

/**
 * Fetches the conditions for paying rent, and returns true if they were loaded. Only shows an error if the backend
 * can't be reached.
 */
export async function askForRentTerms(): Promise<boolean> {
  try {
    await rentTerms.fetch();
    return true;
  } catch (error) {
    if (!isSessionExpired(error) && httpStatusOf(error) === undefined) {
      toast.show('Error in Service', 'long');
      sendErrorToFirebase(`Error in rentFeature ${error}`);
    }
    return false;
  }
}
