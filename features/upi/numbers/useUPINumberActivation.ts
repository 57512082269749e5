import { createStore } from '../../../core/stores/createStore';
import { toast } from '../../../platform/toast';
import { RupayActivation } from '../../card/rupay/RupayActivation';

interface UPINumberActivation {
  startProcess(): Promise<void>;
  resetState(): void;
}

/** A number under which the customer is paid by UPI. None can be made yet. */
export const useUPINumberActivation = createStore<UPINumberActivation>((set, _get, store) => ({
  startProcess: async () => toast.show('UPI numbers are not available yet', 'short'),
  resetState: () => set(store.getInitialState(), true),
}));

for (const end of ['UPI_NUMBER_SUCCESS', 'UPI_NUMBER_CLOSE'])
  RupayActivation.eventSubscriber.addListener(end, () => useUPINumberActivation.getState().resetState());
