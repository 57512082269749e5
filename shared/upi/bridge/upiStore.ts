import { DataStore } from '../../../core/storage/DataStore';
import type { Bank } from './banks';
import type { getQuorvelUpiState } from './upiTiles';

/** What the facade keeps until the session ends. */
export const upiStore = new DataStore<{
  upiBankList: readonly Bank[];
  /** How UPI stood when a pre-check stopped for permissions; the next one goes on with it. */
  upiData: Awaited<ReturnType<typeof getQuorvelUpiState>>;
}>();
