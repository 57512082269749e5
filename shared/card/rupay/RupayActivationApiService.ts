import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { type AnswerInfo, APIService, type RequestOptions } from '../../../core/requests/APIService';

interface RupayEligibility {
  /** Any truthy value means that the customer can activate the RuPay card. */
  status: unknown;
}

interface UpiEligibility {
  upiActivated?: boolean;
  /** Bank code of the credit account that is linked to the customer's UPI ID. */
  iin?: string | null;
}

const NO_ACTIVE_UPI = 417;

export class RupayActivationApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.RupayActivation });
  }

  static readonly upiSuccess = [200, NO_ACTIVE_UPI];

  static eligibilityValidator(this: void, data: unknown): RupayEligibility {
    // This cast is safe, because `status` is the only field of `RupayEligibility`.
    if (checkForKey('status', data)[0]) return data as RupayEligibility;
    throw createQuorvelError('Status does not present', services.RupayActivation, errorNames.ValidatorFailed);
  }

  static upiEligibilityValidator(this: void, data: unknown, { status }: AnswerInfo): UpiEligibility {
    if (status === NO_ACTIVE_UPI) return { upiActivated: false, iin: null };
    const response = checkForKey<UpiEligibility>('RESPONSE', data, true) ?? {};
    return getDefinedKeysFromData(response, ['upiActivated', 'iin']);
  }
}
