import { recordValidator } from '../../core/errors/basicValidators';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { booleanAt, checkForKey, objectAt, stringAt } from '../../core/helpers/lookups';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import { DataStore } from '../../core/storage/DataStore';
import type { CardEntry } from '../card/details/CardDetails';
import { named } from '../card/details/CardDetailsAPIService';
import type { DomainControls } from '../card/details/cardChanges';
import { cardChanges } from '../card/details/cardChanges';
import { ControlsApiService } from './ControlsApiService';
import { type FamilyControl, familyAuthControlValidator, familyRequestBody } from './familyControls';

/**
 * Tokens that the backend requires in requests that change controls. Each response with controls contains the next
 * token.
 */
const tokens = new DataStore<Record<string, string>>();

interface Card {
  networkMode: CardNetwork;
  cardToken: string;
}

type Readers<Valid, Result> = Pick<RequestOptions<Valid, Result>, 'validator' | 'formatter' | 'hasOwn401'>;

interface FamilyChange {
  /** `parentAuthControlToken` of the family member's card. The backend requires this token to change a control. */
  token?: string | null;
  /** Network of the main card holder's own card. */
  network: CardNetwork;
  allowKeyName: FamilyControl;
  isLockedByParent: boolean;
}

/** Setting that lets the customer spend slightly more than the credit limit. */
interface OverLimit {
  overLimitLocked: boolean;
  allowOverLimit: boolean;
}

/**
 * Card controls that are on or off, in groups. The groups "domestic" and "international" apply to one card, and
 * "generic" applies to the whole account.
 */
export type ControlRecord = Record<string, DomainControls>;

/** Creates the error for a request that can't be sent because a value is missing. */
const unsent = (message: string) =>
  createQuorvelError(message, services.CardDetails, errorNames.MissingValues);

function tokenOf(key: string): string {
  const token = tokens.getData([key]).data[key];
  if (!token) throw unsent('Token not found');
  return token;
}

function keepToken(key: string, answer: unknown): void {
  const token = stringAt('token', answer);
  if (token) tokens.setData({ [key]: token });
}

type Values<Found> = { [Name in keyof Found]: Found[Name] | undefined };

/** Returns all values, or throws an error with the names of the undefined ones. */
function complete<Found extends object>(values: Values<Found>, complaint: string): Found {
  const missing = Object.entries(values).flatMap(([name, value]) => (value === undefined ? [name] : []));
  if (missing.length === 0) return values as Found; // This cast is safe, because `missing` is empty.
  const message = `${missing.join(', ')} ${complaint}`;
  throw createQuorvelError(message, services.CardDetails, errorNames.ValidatorFailed);
}

/** Returns the boolean flags of each domain and skips all other values. */
function controlsAt(path: string, answer: unknown): ControlRecord | undefined {
  const controls = objectAt(path, answer);
  if (!controls) return undefined;
  const flagsOf = (domain: unknown): DomainControls =>
    Object.fromEntries(
      Object.keys(objectAt('', domain) ?? {}).flatMap((name) => {
        const flag = booleanAt(name, domain);
        return flag === undefined ? [] : [[name, flag]];
      }),
    );
  return Object.fromEntries(Object.entries(controls).map(([domain, flags]) => [domain, flagsOf(flags)]));
}

/**
 * Fetches and changes the controls of one card. The static methods are for the whole account or for a family member's
 * card.
 */
export class CardControls {
  readonly networkMode: CardNetwork;
  readonly cardToken: string;

  constructor({ networkMode, cardToken }: Card) {
    this.networkMode = networkMode;
    this.cardToken = cardToken;
  }

  private get tokenKey() {
    return `CONTROL_SELF_${this.networkMode}`;
  }

  /** Token that the backend requires in a change request. Undefined until the controls have been fetched. */
  get authToken(): string | undefined {
    return tokens.getData([this.tokenKey]).data[this.tokenKey];
  }

  private get customHeaders() {
    return { 'network-mode': this.networkMode };
  }

  /**
   * Fetches the card's controls and stores their token for later changes. If you pass a validator or a formatter, it
   * must return an object with `token` and `controls`.
   */
  getCardControls<Valid, Result>(readers: Readers<Valid, Result> = {}): Promise<unknown> {
    return named(`getControls_${this.networkMode}`, async () => {
      const answer = await new ControlsApiService<Valid, Result>(API_URLS.cardAuthControlsList, {
        pathParams: `/${this.cardToken}`,
        customHeaders: this.customHeaders,
        ...readers,
      }).sendRequest();
      keepToken(this.tokenKey, answer);
      return checkForKey('controls', answer, true);
    });
  }

  /**
   * Changes the card's controls, for example `{ controls: { domestic: { allowEcom: true } } }`. Call `getCardControls`
   * first, because it stores a token that this request needs.
   */
  setCardControls(
    body: { controls: ControlRecord },
    options: Pick<RequestOptions, 'hasOwn401' | 'timeout'> = {},
  ): Promise<unknown> {
    return named('setCardControls', async () => {
      return new ControlsApiService(API_URLS.updateAuthControlsV4, {
        method: 'PUT',
        pathParams: `/${tokenOf(this.tokenKey)}`,
        customHeaders: this.customHeaders,
        body,
        ...options,
        validator: recordValidator,
      }).sendRequest();
    });
  }

  /**
   * Changes the controls with version 2 of the request, which the card tab and the pages in `features/controls/classic`
   * use. All other pages use `setCardControls`.
   */
  async setControlsV2(controls: ControlRecord): Promise<unknown> {
    return new APIService(API_URLS.updateAuthControlsV2, {
      method: 'PUT',
      pathParams: `/${tokenOf(this.tokenKey)}`,
      body: { controls },
      timeout: 8000,
      validator: recordValidator,
    }).sendRequest();
  }

  /** Fetches the controls that a new card holder can switch on. The bank chooses them. */
  getIssuerControls(): Promise<unknown> {
    return named('getIssuerControls', () =>
      new ControlsApiService(API_URLS.getIssuerControls, {
        pathParams: `/${this.cardToken}`,
      }).sendRequest(),
    );
  }

  /**
   * Switches on controls of a new card. Call `getCardControls` first, because this request needs the token from its
   * response.
   */
  setIssuerControls(issuerBody: object): Promise<unknown> {
    return named('setIssuerControls', async () => {
      const answer = await new ControlsApiService(API_URLS.updateControls, {
        method: 'PUT',
        pathParams: `/${tokenOf(this.tokenKey)}`,
        customHeaders: this.customHeaders,
        body: { ...issuerBody, cardToken: this.cardToken },
        validator: recordValidator,
      }).sendRequest();
      cardChanges.emitEvent('controls', { network: this.networkMode });
      return answer;
    });
  }

  static getFamilyAuthControls<Valid, Result = Valid>({
    cardToken,
    ...readers
  }: Readers<Valid, Result> & { cardToken?: string }): Promise<Result> {
    return named('getFamilyAuthControls', async () => {
      if (!cardToken) throw unsent('Token is required');
      return new ControlsApiService<Valid, Result>(API_URLS.family_auth_control_list, {
        queryParams: { cardtoken: cardToken },
        ...readers,
      }).sendRequest();
    });
  }

  /** Toggles the main card holder's lock on a control of an add-on card. `isLockedByParent` is the current value. */
  static setFamilyCardControls({
    token,
    network,
    allowKeyName,
    isLockedByParent,
  }: FamilyChange): Promise<unknown> {
    return named('setFamilyCardControls', async () => {
      if (!token) throw unsent('Token not found');
      return new ControlsApiService(API_URLS.family_auth_control_modify, {
        method: 'PUT',
        pathParams: `/${token}`,
        customHeaders: { 'network-mode': network },
        body: familyRequestBody(allowKeyName, isLockedByParent),
        validator: recordValidator,
      }).sendRequest();
    });
  }

  static getOverLimitControls(): Promise<OverLimit> {
    return named('getOverLimitControls', () =>
      new ControlsApiService(API_URLS.overLimit, {
        validator: CardControls.overLimitValidator,
      }).sendRequest(),
    );
  }

  static setOverLimitControls(body: Pick<OverLimit, 'allowOverLimit'>): Promise<unknown> {
    return named('setControls', () =>
      new ControlsApiService(API_URLS.overLimit, {
        method: 'PUT',
        body,
        validator: recordValidator,
      }).sendRequest(),
    );
  }

  static readonly cardControlsValidator = (answer: unknown) =>
    complete<{ token: string; controls: ControlRecord }>(
      {
        token: stringAt('authControl[0].token', answer),
        controls: controlsAt('authControl[0].controls', answer),
      },
      'is missing',
    );

  static readonly overLimitValidator = (answer: unknown) =>
    complete<OverLimit>(
      {
        overLimitLocked: booleanAt('overLimitLocked', answer),
        allowOverLimit: booleanAt('allowOverLimit', answer),
      },
      'are missing in overLimitValidator',
    );

  // No page uses the members below yet.

  static getGenericControls<Valid, Result = Valid>(readers: Readers<Valid, Result> = {}): Promise<Result> {
    return named('getGenericControls', async () => {
      const answer = await new ControlsApiService(API_URLS.authControlList, readers).sendRequest();
      keepToken('GENERIC', answer);
      return answer;
    });
  }

  /**
   * Changes the controls of the whole account, for example `{ controls: { generic: { allowSwipeToPay: true } } }`. Call
   * `getGenericControls` first, because it stores a token that this request needs.
   */
  static setGenericControls(body: object): Promise<unknown> {
    return named('setControls', async () =>
      new ControlsApiService(API_URLS.updateAuthControlsV4, {
        method: 'PUT',
        pathParams: `/${tokenOf('GENERIC')}`,
        body,
        validator: recordValidator,
      }).sendRequest(),
    );
  }

  static readonly familyAuthControlValidator = familyAuthControlValidator;

  static readonly genericControlsValidator = (answer: unknown) =>
    complete<{ token: string; allowSwipeToPay: boolean; swipeToPayLocked: boolean }>(
      {
        token: stringAt('authControl[0].token', answer),
        allowSwipeToPay: booleanAt('authControl[0].controls.generic.allowSwipeToPay', answer),
        swipeToPayLocked: booleanAt('authControl[0].controls.generic.swipeToPayLocked', answer),
      },
      'are missing in genericControlsValidator',
    );
}

export const controlsOfCard = ({
  network,
  cardToken,
}: Pick<CardEntry, 'network' | 'cardToken'>): CardControls =>
  new CardControls({ networkMode: network, cardToken });
