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
  setupUiState: 'DEFAULT' as UiState,
  /** True if the UPI setup is complete: an account is linked and has a UPI PIN. */
  finished: false,
  /** UPI flow that continues after the setup. */
  currentProcessType: null as string | null,
  /** Name of the page that UPI pages return to. */
  returnScreen: 'HomeScreen',
  /** State of the permission dialog. Null if the dialog is closed. */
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

/** Opens the first setup step for the UPI state of this phone. Does nothing if the state is unknown. */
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

/** Store for the UPI setup on this phone. */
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
