import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';

interface RouterState {
  showKycError: boolean;
  /** Messages for the owner of a restricted account, or null. */
  blockCodeData: BlockCodeCard[] | null;
  /** True if the account has a home page with a card. Null until the account has been loaded. */
  leadsHome: boolean | null;
}

/**
 * Messages that the router shows above the current screen. The router stays mounted below all screens, so background
 * requests can store their results here.
 */
export const useRouterState = createSessionStore<RouterState>(() => ({
  showKycError: false,
  blockCodeData: null,
  leadsHome: null,
}));
