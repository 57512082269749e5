import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { numberAt, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import type { ChannelLimits } from '../card/details/cardChanges';
import type { CardLimits, VelocityProfile } from './limits';

/** A channel that is named without an amount stays named: it can be given one. */
function channelLimitsAt(path: string, record: unknown): ChannelLimits | undefined {
  const limits = objectAt(path, record);
  return limits && Object.fromEntries(Object.keys(limits).map((name) => [name, amountAt(name, limits)]));
}

/** The requests about controls and limits, and how their answers are read. */
export class ControlsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { service: services.CardDetails, ...options });
  }

  /** A customer without a profile of their own has no limit to change. */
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
    return { token, amountLimitData: { amountLimit, ...transactionLimits } };
  }
}
