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

/** On which terms the customer may pay rent with the card. */
interface RentTerms {
  /** Only a plain "no" opens it. */
  isLocked: boolean;
  /** "FD" or "MIGRATION": what has to be done first. */
  ruleCondition?: string;
  /** Rupees. */
  minAmount?: number;
  /** How many landlords somebody may have. */
  recipientLimit?: number;
  trxnAllowedPerMonth?: number;
}

/** Only the first service of the list counts; null where that is another one. */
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

/** Why the customer can't pay rent with the card. Undefined where they can, and while nobody knows. */
export function rentLockOf(terms: RentTerms | null | undefined): string | undefined {
  if (!terms) return undefined;
  if (terms.isLocked || terms.ruleCondition === 'MIGRATION') return 'This feature is disabled for now';
  return terms.ruleCondition === 'FD' ? 'Increase FD to Min. ₹ 50K to Unlock Rent Payment' : undefined;
}

/** Null for somebody to whom the backend has never named any. An answer without them changes nothing. */
export const rentTerms = createQuery<RentTerms | null>({
  request: async (): Promise<RentTerms | null> => {
    const terms = await new APIService(API_URLS.rentFeature, { validator: termsOf }).sendRequest();
    return terms ?? rentTerms.getData() ?? null;
  },
});

/** Asks for them and returns whether they came. Only a customer without a connection reads of it. */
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
