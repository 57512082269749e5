import type { ReactElement } from 'react';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { type ErrorName, errorNames, services } from '../../../core/errors/QuorvelError';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { askAccount } from './askAccount';
import { CardDetailsAPIService, type FamilyCard, named } from './CardDetailsAPIService';
import { cardChanges } from './cardChanges';
import { readCardProductToken, readCreateCardToken, sendCardCreation } from './cardCreation';
import * as cardEnums from './cardEnums';
import { type CardNumberFormat, formatCardNumber } from './formatCardNumber';
import { drawNetworkLogo, networkLogo } from './networkLogo';

/** Entry of the backend's `cardDetailsList`. */
export interface CardEntry {
  network: CardNetwork;
  cardToken: string;
  /** Card number with only the last four digits visible. */
  cardNumber?: string;
  expirationMonth?: string;
  expirationYear?: string;
  cardStatus?: cardEnums.CardStatus;
  cardState?: cardEnums.CardState;
  /** True until the physical card is activated. */
  virtual?: boolean;
  cardLevelType?: cardEnums.CardLevelType;
  /**
   * True for an additional card that shares the limit and the bill of the primary card. Some requests for these cards
   * use different URLs.
   */
  isFloaterCard?: boolean;
  /** `allowed` is true if the customer can set the card's PIN now. Otherwise, `reason` says why not. */
  pinSet?: { allowed: boolean; reason: string };
  expiryDate?: string;
  cardDelivered?: boolean;
  cardProduct?: string;
  awb?: string | number;
  deliveryDetails?: Record<string, unknown>;
  activationDate?: string;
  physicalActivationDate?: string;
  lastFour?: string;
}

interface Holder {
  cardHolderToken?: string | null;
}

interface StatusChange {
  controlsConsent?: boolean;
  cardActions: cardEnums.CardAction;
  /** True if the caller handles an expired session itself. */
  hasOwn401?: boolean;
}

const failure = (message: string, name: ErrorName = errorNames.APIFailed) =>
  createQuorvelError(message, services.CardDetails, name);

const { Networks, cardStatus, cardState, cardActions, logoColorType, cardLevelType } = cardEnums;

const statusAfter: Partial<Record<cardEnums.CardAction, cardEnums.CardStatus>> = {
  LOCK: cardStatus.SUSPENDED,
  UNLOCK: cardStatus.ACTIVE,
};

/** Card of the customer or of a family member, with methods that send requests about the card. */
export class CardDetails implements CardEntry {
  static readonly Networks = Networks;
  static readonly cardStatus = cardStatus;
  static readonly cardState = cardState;
  static readonly cardActions = cardActions;
  static readonly logoColorType = logoColorType;
  static readonly cardLevelType = cardLevelType;

  readonly network: CardNetwork;
  cardToken: string;
  cardNumber?: string;
  expirationMonth?: string;
  expirationYear?: string;
  cardStatus?: cardEnums.CardStatus;
  cardState?: cardEnums.CardState;
  virtual?: boolean;
  cardLevelType?: cardEnums.CardLevelType;
  isFloaterCard = false;
  pinSet?: CardEntry['pinSet'];
  /** CVV of the card. Undefined until it is requested. The CVV is only kept in memory, until the session ends. */
  private cvv?: string;
  private cardProductToken?: string;
  private createCardToken?: string;

  /**
   * `isOwn` is true for the customer's own cards, and false for a family member's card. Only changes to own cards
   * update the session and the cached card data.
   */
  constructor(
    entry: CardEntry,
    private readonly isOwn = false,
  ) {
    this.network = entry.network;
    this.cardToken = entry.cardToken;
    Object.assign(this, entry);
  }

  static isValidNetwork(value: unknown): value is CardNetwork {
    return typeof value === 'string' && Object.hasOwn(Networks, value);
  }

  private get customHeaders() {
    return { 'network-mode': this.network };
  }

  getCvvNumber({ cardHolderToken }: Holder = {}): Promise<string> {
    return named('getCvvNumber', async () => {
      if (this.cvv) return this.cvv;
      if (!cardHolderToken) throw failure('CardHolderToken does not provided');
      this.cvv = await new CardDetailsAPIService(API_URLS.retrieveCardCvv, {
        pathParams: `${this.cardToken}/${cardHolderToken}`,
        validator: CardDetailsAPIService.cvvValidator(this.cardToken),
      }).sendRequest();
      return this.cvv;
    });
  }

  /**
   * Fetches the full card number. The response also contains the expiry date, so call this method before you read the
   * date.
   */
  getCardNumberFromBackend(): Promise<string> {
    return named('getCardNumberFromBackend', async () => {
      const { cardNumber, expirationMonth, expirationYear } = await askAccount({
        customHeaders: this.customHeaders,
        service: services.CardDetails,
        validator: CardDetailsAPIService.cardNumberValidator,
      });
      Object.assign(this, { expirationMonth, expirationYear });
      return cardNumber;
    });
  }

  /** Returns the formatted card number. If the last four digits are enough, no request is sent. */
  async getCardNumber(format: CardNumberFormat = {}): Promise<string> {
    const { masked = false, showOnlyLast = 4, getOnlyLast } = format;
    const isListed = (masked && showOnlyLast === 4) || getOnlyLast === 4;
    return formatCardNumber(
      isListed ? (this.cardNumber ?? '') : await this.getCardNumberFromBackend(),
      format,
    );
  }

  getExpiryDateStr({ separator = '/' }: { separator?: string } = {}): string {
    return `${this.expirationMonth}${separator}${this.expirationYear}`;
  }

  getCardProductToken(): Promise<string> {
    return named('getCardProductToken', async () => {
      this.cardProductToken ??= await readCardProductToken(this.network);
      return this.cardProductToken;
    });
  }

  getCreateCardToken(): Promise<string> {
    return named('getCreateCardToken', async () => {
      if (this.createCardToken) return this.createCardToken;
      const productToken = await this.getCardProductToken();
      this.createCardToken = await readCreateCardToken(productToken, this.network);
      this.cardToken = this.createCardToken;
      return this.createCardToken;
    });
  }

  createCard({ cardHolderToken }: Holder): Promise<unknown> {
    return named(`${this.network}_createCard`, async () => {
      const token = await this.getCreateCardToken();
      const cardProductToken = await this.getCardProductToken();
      const { network, isFloaterCard } = this;
      const answer = await sendCardCreation({
        token,
        cardProductToken,
        cardHolderToken,
        network,
        isFloaterCard,
      });
      this.dropControls();
      return answer;
    });
  }

  updateCardStatus({
    cardHolderToken,
    controlsConsent,
    cardActions: action,
    hasOwn401,
  }: Holder & StatusChange): Promise<unknown> {
    return named(`${this.network}_activateCard`, async () => {
      if (!Object.hasOwn(cardActions, action))
        throw failure(`Provided action - ${action} not present`, errorNames.Misc);
      const consent = typeof controlsConsent === 'boolean' ? { controlsConsent } : {};
      const answer = await new CardDetailsAPIService(
        this.isFloaterCard ? API_URLS.retrieveCard : API_URLS.update_card_details,
        {
          method: 'PUT',
          pathParams: `${this.cardToken}${this.isFloaterCard ? '/floater-card' : ''}`,
          customHeaders: this.customHeaders,
          body: { cardParams: { cardHolderToken, ...consent, cardActions: action } },
          successResp: [202],
          // The timeout for locking is short (8 seconds), because `changeLock` sends the request again if no response
          // arrives.
          timeout: action === cardActions.LOCK ? 8000 : undefined,
          hasOwn401,
        },
      ).sendRequest();
      // A lock or unlock doesn't change the card's controls, so only other actions invalidate the controls. The new
      // card status isn't stored here but by `changeLock`, because the customer may have changed the lock again
      // meanwhile.
      if (!Object.hasOwn(statusAfter, action)) this.dropControls();
      return answer;
    });
  }

  /** Stores the new card status after a lock or unlock. Returns this status, or null for all other actions. */
  handleCardStatusChange(action: cardEnums.CardAction): cardEnums.CardStatus | null {
    const status = statusAfter[action];
    if (!status) return null;
    this.cardStatus = status;
    if (this.isOwn) {
      GLOBAL_DATA.cardStatus[0] = status;
      cardChanges.emitEvent('status', this.network);
    }
    return status;
  }

  /** Invalidates the card's controls, because the bank changes them when a card is activated. */
  private dropControls(): void {
    if (this.isOwn) cardChanges.emitEvent('controls', { network: this.network });
  }

  getLogo({
    sizeOfSvg,
    network = this.network,
    type = logoColorType.COLORED,
  }: {
    sizeOfSvg: number;
    network?: CardNetwork;
    type?: cardEnums.LogoColorType;
  }): ReactElement | null {
    return drawNetworkLogo(network, type, sizeOfSvg);
  }

  static getFamilyCardDetails(addOnRealId: string): Promise<FamilyCard[]> {
    return named('getFamilyCardDetails', () =>
      new CardDetailsAPIService(API_URLS.familyCardStatus, {
        queryParams: { addOnRealId },
        validator: CardDetailsAPIService.familyCardStatusValidator,
      }).sendRequest(),
    );
  }

  // No page uses the members below yet.

  static readonly networkLogo = networkLogo;
  expiryDate?: string;
  cardDelivered?: boolean;
  cardProduct?: string;
  awb?: string | number;
  deliveryDetails?: Record<string, unknown>;
  activationDate?: string;
  physicalActivationDate?: string;
  lastFour?: string;
  readonly familyCards: Record<string, unknown> = {};
}
