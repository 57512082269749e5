import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** Token that a merchant stores instead of the card number. */
export interface TokenRecord {
  tokenReferenceId: string;
  tokenMerchantId?: string;
  merchantName?: string;
  /** Brand name of the merchant. */
  merchantAlias?: string;
  merchantLogoUrl?: string;
  createdAt?: string;
  /** Time of the last use. For a removed token, the time when it was removed. */
  updatedAt?: string;
  requesterType?: string;
  requesterTypeDescription?: string;
  /** Card network. It determines how the token is removed. */
  networkType?: CardNetwork;
  /** Card network that the badge shows. */
  network?: CardNetwork;
  displayTitle: string;
}

/** Suspended tokens aren't shown in the app. */
export type TokenStatus = 'ACTIVE' | 'SUSPENDED' | 'DEACTIVATED';

export const TokenStatusValue: Readonly<Record<TokenStatus, string>> = {
  ACTIVE: 'Saved',
  SUSPENDED: 'Suspended',
  DEACTIVATED: 'Removed',
};
