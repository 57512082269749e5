import { createSwipeToPayError } from '../../../../core/errors/errorFactory';
import { errorNames, services } from '../../../../core/errors/QuorvelError';
import { checkForKey, checkInNested } from '../../../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../../../core/requests/APIService';
import type { BlockingControl } from './activationTexts';
import type { Transaction } from './Transaction';
import type { VelocityLimit } from './transactionLimit';

interface CardControl {
  token: string;
  controls: Record<string, { allowEcom?: boolean } | undefined>;
}

const invalid = (message: string) => createSwipeToPayError(message, errorNames.ValidatorFailed);

/** The requests about swipe to pay. The sheet asks for the PIN where the session has expired. */
export class SwipeToPayApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  /** Of the customer's own switch for it. */
  static readonly S2P_CONTROL_STATES = Object.freeze({ ENABLED: 'ENABLED', DISABLED: 'DISABLED' });

  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { hasOwn401: true, ...options, service: services.InAppPayment });
  }

  static allAuthControlValidator(this: void, answer: unknown): CardControl {
    const control = checkInNested<Partial<CardControl>>('authControl[0]', answer, true);
    if (!control?.token || !control.controls) throw invalid('authControl missing in the card controls');
    return control as CardControl; // Both are there.
  }

  /** Only what blocks this purchase: nothing is switched on that it doesn't need. */
  static allAuthControlFormatter(
    { token, controls }: CardControl,
    { currency }: Pick<Transaction, 'currency'>,
  ): { token: string; controls: BlockingControl[] } {
    const [domain, key] =
      currency === 'INR'
        ? (['domestic', 'allowEcom'] as const)
        : (['international', 'allowInternational'] as const);
    return { token, controls: controls[domain]?.allowEcom === false ? [key] : [] };
  }

  static velocityValidator(this: void, answer: unknown): VelocityLimit {
    if (typeof checkForKey('canShowTransactionLimit', answer, true) !== 'boolean')
      throw invalid('canShowTransactionLimit missing in the velocity controls');
    return answer as VelocityLimit; // The rest matters only where a limit is offered.
  }
}
