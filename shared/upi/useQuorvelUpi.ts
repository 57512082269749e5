import type { ScreenNavigation } from '../../core/navigation/useNavigation';
import { createSessionStore } from '../../core/stores/createSessionStore';
import {
  createMethods,
  multiStateChange,
  type StoreAccess,
  stateChangeOf,
} from '../../core/stores/storeHelpers';
import type { UiState } from './bridge/upiEnums';
import { OpenDashboardUtils } from './openDashboard/OpenDashboardUtils';

const initialState = {
  /** The step of the set-up. */
  setupUiState: 'DEFAULT' as UiState,
  /** An account is linked and has its PIN. */
  finished: false,
  /** What the customer wanted when the set-up came in between. */
  currentProcessType: null as string | null,
  /** The route to which UPI's pages lead back. */
  returnScreen: 'HomeScreen',
  /** Which question for permissions is open. */
  permissionModalState: null as string | null,
};

type QuorvelUpiData = typeof initialState;
type Store = StoreAccess<QuorvelUpiData>;

interface SetupStart {
  processType?: string | null;
  permissionModalState?: string | null;
  navigation: Pick<ScreenNavigation, 'replace'>;
}

const firstSteps: Readonly<Record<string, UiState>> = {
  FRESH: 'SIM_VERIFICATION',
  BOUND: 'ACCOUNT_LINKING',
  PIN_SET: 'PIN_SET',
};

/** Picks the first step by how far the phone is; a state that nobody knows changes nothing. */
const startSetupFlow =
  ({ set }: Store) =>
  (status: string, { processType = null, permissionModalState = null, navigation }: SetupStart): void => {
    if (status === 'LINKED') navigation.replace('UPILoader', { processType: 'MANAGEMENT', status });
    else if (status === 'NOPERMISSION') set(() => ({ setupUiState: 'NOPERMISSION', permissionModalState }));
    else if (Object.hasOwn(firstSteps, status))
      set(() => ({ setupUiState: firstSteps[status], currentProcessType: processType }));
  };

const resetState =
  ({ set }: Store) =>
  (): void =>
    set(() => ({ ...initialState, returnScreen: OpenDashboardUtils.getReturnScreen() }));

/** The set-up of UPI on this phone. */
export const useQuorvelUpi = createSessionStore<QuorvelUpiData & ReturnType<typeof methodsOf>>(
  (set, get) => ({
    ...initialState,
    ...methodsOf({ set, get }),
  }),
);

function methodsOf(store: Store) {
  return createMethods(store, {
    changeState: stateChangeOf<QuorvelUpiData>,
    multiChange: multiStateChange<QuorvelUpiData>,
    startSetupFlow,
    resetState,
  });
}
