import { required } from '../../../../core/errors/basicValidators';
import { services } from '../../../../core/errors/QuorvelError';
import { booleanAt, numberAt, stringAt } from '../../../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../../../core/requests/APIService';
import type { ControlRecord } from '../../CardControls';
import { channelOf } from '../../channels';
import { getState, isLockedByParent } from '../../controlState';
import type { BlockingControl } from './activationTexts';
import type { Transaction } from './Transaction';
import type { VelocityLimit } from './transactionLimit';

/**
 * Sends requests for Swipe to Pay. `hasOwn401` turns off the app's dialog about an expired session, because the
 * approval sheet asks for the PIN instead.
 */
export class SwipeToPayApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { hasOwn401: true, ...options, service: services.InAppPayment });
  }

  /**
   * Returns the controls that block this purchase. Other controls that are off are left out, because the customer may
   * want them to stay off.
   */
  static allAuthControlFormatter(
    { token, controls }: { token: string; controls: ControlRecord },
    { currency }: Pick<Transaction, 'currency'>,
  ): { token: string; controls: BlockingControl[] } {
    const [domain, key] =
      currency === 'INR'
        ? (['domestic', 'allowEcom'] as const)
        : (['international', 'allowInternational'] as const);
    const flags = controls[domain] ?? {};
    if (isLockedByParent(getState(flags, channelOf('Ecom'), {})))
      return { token, controls: ['lockedByParent'] };
    return { token, controls: flags.allowEcom === false ? [key] : [] };
  }

  static velocityValidator(this: void, answer: unknown): VelocityLimit {
    return {
      canShowTransactionLimit: required(
        booleanAt('canShowTransactionLimit', answer),
        'canShowTransactionLimit',
      ),
      // The backend sends these fields only if the customer can increase a limit.
      amountLimit: numberAt('amountLimit', answer),
      transactionLimitType: stringAt('transactionLimitType', answer) ?? '',
      transactionLimitGreaterValue: numberAt('transactionLimitGreaterValue', answer) ?? 0,
      token: stringAt('token', answer),
    };
  }

  // No page uses the member below yet.

  static readonly S2P_CONTROL_STATES = Object.freeze({ ENABLED: 'ENABLED', DISABLED: 'DISABLED' });
}
