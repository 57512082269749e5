import { createKycError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { objectAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

export interface PennyChannels {
  channels: string[];
  reversePennyVendor?: string;
  /**
   * Reason for the verification. If it is "EDD" or undefined, the ₹1 is credited to the customer's new credit card.
   * Otherwise, the ₹1 is refunded.
   */
  pennyDropReason?: string;
  navigateToscreen: 'PennyDropDetails' | 'PennyDropIfsc';
}

type Answer = Record<string, unknown> & { channels: string[] };
const invalid = (message: string) => createKycError(message, errorNames.ValidatorFailed);

/** Request to the backend's service for bank account verification. */
export class PennyApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.ReversePenny });
  }

  static channelsValidator(this: void, answer: unknown): Answer {
    const channels = stringsAt('channels', answer) ?? [];
    if (channels.length === 0) throw invalid('The response contains no channels');
    if (channels.includes('REVERSE_PENNY') && !stringAt('reversePennyVendor', answer))
      throw invalid('The response contains no reversePennyVendor');
    return { ...objectAt('', answer), channels };
  }

  /** Adds `navigateToscreen`, the name of the next page, unless the response already contains this field. */
  static channelsFormatter(this: void, answer: Answer): PennyChannels {
    const navigateToscreen = answer.channels.includes('PENNYDROP') ? 'PennyDropDetails' : 'PennyDropIfsc';
    return { navigateToscreen, ...answer };
  }
}
