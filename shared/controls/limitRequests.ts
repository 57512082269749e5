import { catchAndThrowDeclinedInternational } from '../../core/errors/catchAndThrow';
import { API_URLS } from '../../core/requests/API_URLS';
import type { Formatter, Validator } from '../../core/requests/APIService';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { DataStore } from '../../core/storage/DataStore';
import type { LimitChanges } from '../card/details/cardChanges';
import { ControlsApiService } from './ControlsApiService';
import { sendLimits } from './sendLimits';

/** Tokens that the backend requires in requests that change limits. */
const tokens = new DataStore<Record<string, string>>();

interface LimitReaders<Valid, Data> {
  validator: Validator<Valid>;
  formatter: Formatter<Valid, { token?: string; amountLimitData: Data }>;
  /** Query parameters. Pass `{ velocityWindow: 'DAY' }` for the daily limits. */
  queryParams?: QueryParams;
  /** Key under which `getLimits` stores the token for changing the limits. Pass the same key to `setLimits`. */
  tokenKeyName?: string;
}

export async function getLimits<Valid, Data>({
  tokenKeyName = 'velocityToken',
  ...request
}: LimitReaders<Valid, Data>): Promise<Data> {
  try {
    const answer = await new ControlsApiService(API_URLS.velocityListV2, request).sendRequest();
    tokens.setData({ [tokenKeyName]: answer.token });
    return answer.amountLimitData;
  } catch (error) {
    throw catchAndThrowDeclinedInternational(error, 'getLimits');
  }
}

/**
 * Changes limits. Call `getLimits` with the same `tokenKeyName` first, because it stores the token that the backend
 * requires for the change.
 */
export async function setLimits(changes: LimitChanges, tokenKeyName = 'velocityToken'): Promise<unknown> {
  try {
    return await sendLimits(tokens.getData([tokenKeyName]).data[tokenKeyName], changes);
  } catch (error) {
    throw catchAndThrowDeclinedInternational(error, 'setLimits');
  }
}
