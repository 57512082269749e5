/*
 * Sends requests under the card details service by default, and turns a velocity answer into
 * limits in two steps. `limitsValidator` reads the token, the overall limit and the channel limits
 * from the first profile; `velocityFormatter` then separates the token from the limits. Both
 * declare `this: void`, so they can be handed to a request as plain functions.
 */
import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { numberAt, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import type { ChannelLimits } from '../card/details/cardChanges';
import type { CardLimits, VelocityProfile } from './limits';

/**
 * Returns the limit of each payment channel. Channels without a limit stay in the result, because the customer can set
 * a limit for them.
 */
function channelLimitsAt(path: string, record: unknown): ChannelLimits | undefined {
  const limits = objectAt(path, record);
  // If the backend sends no object at `path`, the result is undefined and not an empty set of
  // channels.
  return limits && Object.fromEntries(Object.keys(limits).map((name) => [name, amountAt(name, limits)]));
}

export class ControlsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    // `options` is spread last, so a caller can replace the default service.
    super(url, { service: services.CardDetails, ...options });
  }

  /** Throws if the response has no velocity profile, which contains the limits. */
  static limitsValidator(this: void, answer: unknown): VelocityProfile {
    const [profile] = required(objectsAt('velocityProfile', answer), 'velocityProfile');
    return {
      token: stringAt('token', profile),
      amountLimit: numberAt('amountLimit', profile),
      transactionLimits: {
        domesticTransactionLimits: channelLimitsAt('transactionLimits.domesticTransactionLimits', profile),
        internationalTransactionLimits: channelLimitsAt(
          'transactionLimits.internationalTransactionLimits',
          profile,
        ),
      },
    };
  }

  static velocityFormatter(
    this: void,
    { token, amountLimit, transactionLimits }: VelocityProfile,
  ): { token?: string; amountLimitData: CardLimits } {
    // The domains move up beside the overall limit: `amountLimit` 5000 with a domestic `posLimit`
    // of 800 becomes `{ amountLimit: 5000, domesticTransactionLimits: { posLimit: 800 }, … }`.
    return { token, amountLimitData: { amountLimit, ...transactionLimits } };
  }
}
