/*
 * Reads and changes what one card may do through two backend requests that depend on each other.
 * Reading asks by card token, hands back the controls and keeps the token found in the answer in a
 * store at module level. Changing puts that kept token in its path, so a read has to come first.
 * Instances share the store, so the read and the change may happen on different objects.
 */
import { catchAndThrowCardDetails } from '../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkForKey } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type Formatter, type Validator } from '../../core/requests/APIService';
import { DataStore } from '../../core/storage/DataStore';

/** What names a control record to the backend, known once it was read. By card network. */
const tokens = new DataStore<Record<string, string>>();

interface Card {
  networkMode: string;
  cardToken: string;
}

/** What one card is allowed to do. */
export class CardControls {
  readonly networkMode: string;
  readonly cardToken: string;

  constructor({ networkMode, cardToken }: Card) {
    this.networkMode = networkMode;
    this.cardToken = cardToken;
  }

  /**
   * The key depends on the network mode alone: networkMode 'A' gives CONTROL_SELF_A. Reading and
   * changing must build it the same way, or the change won't find its token.
   */
  private get tokenKey() {
    return `CONTROL_SELF_${this.networkMode}`;
  }

  async getCardControls<Valid, Result>({
    validator,
    formatter,
  }: {
    validator?: Validator<Valid>;
    formatter?: Formatter<Valid, Result>;
  } = {}): Promise<unknown> {
    try {
      const answer = await new APIService<Valid, Result>(API_URLS.cardAuthControlsList, {
        pathParams: `/${this.cardToken}`,
        customHeaders: { 'network-mode': this.networkMode },
        service: services.CardDetails,
        validator,
        formatter,
      }).sendRequest();
      const token = checkForKey<string>('token', answer, true);
      // An answer without a token leaves the store as it was, and the controls are still returned.
      if (token) tokens.setData({ [this.tokenKey]: token });
      return checkForKey('controls', answer, true);
    } catch (error) {
      throw catchAndThrowCardDetails(error, `getControls_${this.networkMode}`);
    }
  }

  /** Needs the controls to have been read before. */
  async setCardControls(body: object): Promise<unknown> {
    try {
      const token = tokens.getData([this.tokenKey]).data[this.tokenKey];
      // Thrown inside the try, so a missing token reaches the caller by the same route as a failed
      // request, and no PUT is sent.
      if (!token) throw createQuorvelError('Token not found', services.CardDetails, errorNames.APIFailed);
      return await new APIService(API_URLS.updateAuthControlsV4, {
        method: 'PUT',
        pathParams: `/${token}`,
        customHeaders: { 'network-mode': this.networkMode },
        service: services.CardDetails,
        body,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrowCardDetails(error, `setCardControls_${this.networkMode}`);
    }
  }
}
