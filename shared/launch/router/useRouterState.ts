import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';

interface RouterState {
  showKycError: boolean;
  /** What a restricted account's owner is told; null when there is nothing to tell. */
  blockCodeData: BlockCodeCard[] | null;
  /** Whether the account led to the home of a card when it was last asked for. Null: nobody has asked. */
  leadsHome: boolean | null;
}

/**
 * What the router shows above whatever screen it has opened. It stays under them all, so the loads that go on
 * in the background report here.
 */
export const useRouterState = createSessionStore<RouterState>(() => ({
  showKycError: false,
  blockCodeData: null,
  leadsHome: null,
}));
