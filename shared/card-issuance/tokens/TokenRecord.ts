import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** Card token that a merchant stores instead of the card number. */
export interface TokenRecord {
  tokenReferenceId: string;
  tokenMerchantId?: string;
  merchantName?: string;
  /** Name that customers know, which can differ from the company's name in `merchantName`. */
  merchantAlias?: string;
  merchantLogoUrl?: string;
  createdAt?: string;
  /** Time when the token was last used, or when it was removed. */
  updatedAt?: string;
  requesterType?: string;
  requesterTypeDescription?: string;
  /**
   * Card network, such as "VISA". The app only removes Visa tokens itself. Customers remove other tokens through the
   * support chat.
   */
  networkType?: CardNetwork;
  /** Card network that the token's badge shows. */
  network?: CardNetwork;
  displayTitle: string;
}

/** Status of a card token. The app doesn't show tokens with the status SUSPENDED. */
export type TokenStatus = 'ACTIVE' | 'SUSPENDED' | 'DEACTIVATED';

export const TokenStatusValue: Readonly<Record<TokenStatus, string>> = {
  ACTIVE: 'Saved',
  SUSPENDED: 'Suspended',
  DEACTIVATED: 'Removed',
};
