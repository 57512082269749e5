import { createStore } from '../../../core/stores/createStore';
import { toast } from '../../../platform/toast';

interface UpiLite {
  /** Null until the wallet can be read; what shows it shows nothing then. */
  upiLiteState: 'ACTIVE' | 'INACTIVE' | 'DISABLED' | null;
  getUpiLiteState(): Promise<void>;
  startProcess(): Promise<void>;
}

/** The wallet for small payments. It can't be opened yet. */
export const useUpiLite = createStore<UpiLite>(() => ({
  upiLiteState: null,
  getUpiLiteState: async () => {},
  startProcess: async () => toast.show('UPI Lite is not available yet', 'short'),
}));
