/*
 * Asks the backend how the applicant can prove a bank account and picks the page to start on. The
 * validator runs as part of the request, so getChannels works with a list that has at least one
 * channel.
 */
import { catchAndThrowKyc } from '../../core/errors/catchAndThrow';
import { createKycError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface ChannelsAnswer {
  channels: string[];
  reversePennyVendor?: string;
  [detail: string]: unknown;
}

interface PennyChannels extends ChannelsAnswer {
  navigateToscreen: 'PennyDropDetails' | 'PennyDropIfsc';
}

function channelsValidator(answer: unknown): ChannelsAnswer {
  const { channels, ...rest } = answer as Partial<ChannelsAnswer>; // Checked right below.
  if (!Array.isArray(channels) || channels.length === 0)
    throw createKycError('channels not found', errorNames.ValidatorFailed);
  // The vendor is needed only where REVERSE_PENNY is offered, so ['PENNYDROP'] passes without one.
  if (channels.includes('REVERSE_PENNY') && !rest.reversePennyVendor)
    throw createKycError('reversePennyVendor not found', errorNames.ValidatorFailed);
  // The other fields are kept because getChannels spreads the answer after its own default. With
  // ['REVERSE_PENNY'] the default is PennyDropIfsc, but a navigateToscreen in the answer replaces
  // it.
  return { ...rest, channels };
}

/** The ways in which an applicant can prove a bank account. */
export const Penny = {
  async getChannels(): Promise<PennyChannels> {
    try {
      const answer = await new APIService(API_URLS.pennyDropChannels, {
        validator: channelsValidator,
      }).sendRequest();
      const hasPennyDrop = answer.channels.includes('PENNYDROP');
      // The backend may name another screen.
      return { navigateToscreen: hasPennyDrop ? 'PennyDropDetails' : 'PennyDropIfsc', ...answer };
    } catch (error) {
      throw catchAndThrowKyc(error, 'getChannels');
    }
  },
};
