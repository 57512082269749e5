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

/** An entry of the backend's `cardDetailsList`. */
export interface CardEntry {
  network: CardNetwork;
  cardToken: string;
  /** Masked but for its last four digits. */
  cardNumber?: string;
  expirationMonth?: string;
  expirationYear?: string;
  cardStatus?: cardEnums.CardStatus;
  cardState?: cardEnums.CardState;
  /** There is no physical card yet. */
  virtual?: boolean;
  cardLevelType?: cardEnums.CardLevelType;
  /** Shares the limit and the bill of the primary card; some of its requests have paths of their own. */
  isFloaterCard?: boolean;
  /** Whether the card's PIN may be changed, and why not. */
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
  /** The caller itself asks to sign in again. */
  hasOwn401?: boolean;
}

const failure = (message: string, name: ErrorName = errorNames.APIFailed) =>
  createQuorvelError(message, services.CardDetails, name);

const { Networks, cardStatus, cardState, cardActions, logoColorType, cardLevelType } = cardEnums;

const statusAfter: Partial<Record<cardEnums.CardAction, cardEnums.CardStatus>> = {
  LOCK: cardStatus.SUSPENDED,
  UNLOCK: cardStatus.ACTIVE,
};

/** One card of the customer, or of a family member: what is known of it, and the requests about it. */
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
  /** Kept once fetched; gone with the record when the session ends. */
  private cvv?: string;
  private cardProductToken?: string;
  private createCardToken?: string;

  /** `isOwn`: one of the customer's own cards, whose status is that of the session. */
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

  /** The whole number. Also brings the expiry up to date, so ask for the number first. */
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

  /** Where the last four digits are enough, no request is sent. */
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
          // A lock that gets lost is sent again.
          timeout: action === cardActions.LOCK ? 8000 : undefined,
          hasOwn401,
        },
      ).sendRequest();
      // A lock is noted by `changeLock`, which knows whether another press has come since.
      if (!Object.hasOwn(statusAfter, action)) this.dropControls();
      return answer;
    });
  }

  /** Notes a lock or unlock that has happened. Returns the new status, or null for any other action. */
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

  /** The bank opens other channels to a card that was activated: what is known of its controls is out of date. */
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

  /** The cards of an add-on member. */
  static getFamilyCardDetails(addOnRealId: string): Promise<FamilyCard[]> {
    return named('getFamilyCardDetails', () =>
      new CardDetailsAPIService(API_URLS.familyCardStatus, {
        queryParams: { addOnRealId },
        validator: CardDetailsAPIService.familyCardStatusValidator,
      }).sendRequest(),
    );
  }

  // Offered, and used by no page.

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
