import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** A merchant's stand-in for the card's number. */
export interface TokenRecord {
  tokenReferenceId: string;
  tokenMerchantId?: string;
  merchantName?: string;
  /** The brand under which customers know the merchant. */
  merchantAlias?: string;
  merchantLogoUrl?: string;
  createdAt?: string;
  /** When it was last used; of a removed one, when it was removed. */
  updatedAt?: string;
  requesterType?: string;
  requesterTypeDescription?: string;
  /** Decides how the token is removed. */
  networkType?: CardNetwork;
  /** Of the badge. */
  network?: CardNetwork;
  /** What its tile is called. */
  displayTitle: string;
}

/** A suspended token shows nowhere. */
export type TokenStatus = 'ACTIVE' | 'SUSPENDED' | 'DEACTIVATED';

export const TokenStatusValue: Readonly<Record<TokenStatus, string>> = {
  ACTIVE: 'Saved',
  SUSPENDED: 'Suspended',
  DEACTIVATED: 'Removed',
};
