import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';

interface RouterState {
  showKycError: boolean;
  /** Messages that explain why the account is restricted, or null. */
  blockCodeData: BlockCodeCard[] | null;
  /** True if the account has a home page with a card. Null until the account has been loaded. */
  leadsHome: boolean | null;
}

/**
 * State of the router, which stays mounted below all pages. Background requests store messages here, and the router
 * shows them above the current page.
 */
export const useRouterState = createSessionStore<RouterState>(() => ({
  showKycError: false,
  blockCodeData: null,
  leadsHome: null,
}));
