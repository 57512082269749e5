import { recordValidator } from '../../core/errors/basicValidators';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { statusOf } from '../../core/errors/tellFailure';
import { flagAt, numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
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
  const [first] = recordsAt('storeServiceList', recordValidator(answer)) ?? [];
  if (textAt('service', first) !== 'RENT') return null;
  return {
    isLocked: flagAt('locked', first) !== false,
    ruleCondition: textAt('ruleCondition', first),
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

/** Null for somebody to whom the company has never named any. An answer without them changes nothing. */
export const rentTerms = createReading<RentTerms | null>({
  request: async (): Promise<RentTerms | null> => {
    const terms = await new APIService(API_URLS.rentFeature, { validator: termsOf }).sendRequest();
    return terms ?? rentTerms.known() ?? null;
  },
});

/** Asks for them and answers whether they came. Only a customer without a connection reads of it. */
export async function askForRentTerms(): Promise<boolean> {
  try {
    await rentTerms.read();
    return true;
  } catch (error) {
    if (!isSessionExpired(error) && statusOf(error) === undefined) {
      toast.show('Error in Service', 'long');
      sendErrorToFirebase(`Error in rentFeature ${error}`);
    }
    return false;
  }
}
