import { catchAndThrowDeclinedInternational } from '../../core/errors/catchAndThrow';
import { API_URLS } from '../../core/requests/API_URLS';
import type { Formatter, Validator } from '../../core/requests/APIService';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { DataStore } from '../../core/storage/DataStore';
import type { LimitChanges } from '../card/details/cardChanges';
import { ControlsApiService } from './ControlsApiService';
import { sendLimits } from './sendLimits';

/** What names limits to the backend. */
const tokens = new DataStore<Record<string, string>>();

interface LimitReaders<Valid, Data> {
  validator: Validator<Valid>;
  formatter: Formatter<Valid, { token?: string; amountLimitData: Data }>;
  /** `{ velocityWindow: 'DAY' }` asks for the limits of a whole day. */
  queryParams?: QueryParams;
  /** Each kind of limits has a token of its own; `setLimits` takes the one of the default name. */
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

/** Needs the limits to have been read before, under the same name. */
export async function setLimits(changes: LimitChanges, tokenKeyName = 'velocityToken'): Promise<unknown> {
  try {
    return await sendLimits(tokens.getData([tokenKeyName]).data[tokenKeyName], changes);
  } catch (error) {
    throw catchAndThrowDeclinedInternational(error, 'setLimits');
  }
}
