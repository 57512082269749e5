import { stringAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { os } from '../../../platform/os';
import { type SimCard, sms } from '../../../platform/sms';
import { replaceVpaAccounts } from '../../../shared/upi/bridge/linkedAccounts';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import type { UiState } from '../../../shared/upi/bridge/upiEnums';
import { updateSimDetails } from '../../../shared/upi/bridge/upiRequests';
import { reportActiveUpi } from '../setup/reportActiveUpi';
import { bindSim, isExhausted } from './bindSim';

export interface Sim extends SimCard {
  /** Index of the SIM in the phone, starting at 0. */
  id: number;
  /** Mobile network operator of the SIM. */
  provider: string;
  isSelected: boolean;
}

interface SimVerificationData {
  uiState: Extract<UiState, 'DEFAULT' | 'LOADING' | 'SUCCESS' | 'ERROR' | 'SIM_BINDING_EXHAUSTED'>;
  simData: readonly Sim[];
  /** State of the SIM sheet. CONTENT: the customer selects a SIM card. ERROR: the phone has no SIM card. */
  simModalState: Extract<UiState, 'HIDDEN' | 'CONTENT' | 'ERROR'>;
  /** State of the sheet that explains the verification SMS before it is sent. */
  simInfoModalState: Extract<UiState, 'HIDDEN' | 'CONTENT'>;
  errorMessage: string;
  /** True if the verification restored a UPI ID from an earlier phone, so that no setup is needed. */
  isReactivated: boolean;
}

interface SimVerificationStore extends SimVerificationData {
  startVerification(): Promise<void>;
  onSimSelect(id: number): void;
  onConfirmPress(): void;
  closeSimModal(): Promise<void>;
  closeInfoModal(): void;
  /** Sends the SMS from the selected SIM and binds this phone to the customer's number. */
  simVerification(): Promise<void>;
  resetState(): void;
}

const notVerified = 'We couldn’t verify your phone. Please try again.';
export const noSim = 'We could not find any SIM in your phone. Please insert a SIM card to proceed.';
const initialState: SimVerificationData = {
  uiState: 'DEFAULT',
  simData: [],
  simModalState: 'HIDDEN',
  simInfoModalState: 'HIDDEN',
  errorMessage: notVerified,
  isReactivated: false,
};

/**
 * Returns the SIMs of the phone, or null if it has none. The list is empty on iPhones, because apps can't read their
 * SIMs.
 */
async function readSims(): Promise<Sim[] | null> {
  if (os.name === 'ios') return [];
  const found = Object.values(await sms.getSimCardDetails());
  if (found.length === 0 && !(await sms.checkIfSimPresent())) return null;
  return found.map((sim, id) => ({
    ...sim,
    id,
    provider: sim.carrierName ?? sim.displayName ?? '',
    isSelected: found.length === 1,
  }));
}

/** Store of the SIM verification, which binds this phone to the customer's registered number. */
export const useSimVerification = createSessionStore<SimVerificationStore>((set, get) => {
  let run = {};
  /**
   * Starts a new verification. The returned function returns true while this verification is the newest. Results of
   * older verifications are ignored.
   */
  const begin = () => {
    const own = {};
    run = own;
    return () => run === own;
  };

  return {
    ...initialState,

    async startVerification() {
      const isCurrent = begin();
      set(initialState);
      try {
        const simData = await readSims();
        if (!isCurrent()) return;
        if (!simData) set({ simModalState: 'ERROR' });
        else if (simData.length > 1) set({ simData, simModalState: 'CONTENT' });
        else set({ simData, simInfoModalState: 'CONTENT' });
      } catch {
        const errorMessage =
          'We can’t check your SIM card. Please allow the “Phone” permission in your phone’s settings and try again.';
        if (isCurrent()) set({ uiState: 'ERROR', errorMessage });
      }
    },

    onSimSelect: (id) =>
      set(({ simData }) => ({ simData: simData.map((sim) => ({ ...sim, isSelected: sim.id === id })) })),
    onConfirmPress: () => set({ simModalState: 'HIDDEN', simInfoModalState: 'CONTENT' }),

    async closeSimModal() {
      const hasSims = get().simModalState === 'CONTENT';
      const isCurrent = begin();
      set({ simModalState: 'HIDDEN' });
      // Shows the error on the page behind the sheet, because the customer can't continue without a SIM.
      if (!hasSims) return set({ uiState: 'ERROR', errorMessage: noSim });
      await dropAfterSignOut(sleep(2000));
      if (isCurrent()) set({ uiState: 'ERROR' });
    },

    closeInfoModal: () => set({ simInfoModalState: 'HIDDEN', uiState: 'ERROR' }),

    async simVerification() {
      const isCurrent = begin();
      const { simData } = get();
      const sim = simData.find(({ isSelected }) => isSelected);
      set({ simInfoModalState: 'HIDDEN', uiState: 'LOADING' });
      try {
        const accounts = await bindSim({ ...sim });
        upiSession.invalidate();
        const isReactivated = accounts.length > 0;
        updateSimDetails({ simData, isDeviceBound: true, isDeviceActivated: isReactivated }).catch(() => {});
        if (isReactivated) {
          replaceVpaAccounts(accounts);
          await reportActiveUpi();
        }
        if (isCurrent()) set({ uiState: 'SUCCESS', isReactivated });
      } catch (error) {
        if (!isCurrent()) return;
        if (isExhausted(error)) set({ uiState: 'SIM_BINDING_EXHAUSTED' });
        else set({ uiState: 'ERROR', errorMessage: stringAt('data.errorMessage', error) ?? notVerified });
      }
    },

    resetState() {
      begin();
      set(initialState);
    },
  };
});
