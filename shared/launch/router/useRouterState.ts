import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';

interface RouterState {
  showKycError: boolean;
  /** Texts that explain why the account is restricted. Null if there is no restriction. */
  blockCodeData: BlockCodeCard[] | null;
  /** True if the customer can open the home page for card holders. Null until the account has been loaded. */
  leadsHome: boolean | null;
}

/**
 * State of the router page `StatusScreen`, which stays mounted below all other pages. Background requests report
 * problems with the account here, and the router shows them in a dialog above the current page.
 */
export const useRouterState = createSessionStore<RouterState>(() => ({
  showKycError: false,
  blockCodeData: null,
  leadsHome: null,
}));
