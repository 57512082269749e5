import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { cardChanges } from '../../../shared/card/details/cardChanges';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import {
  activateIssuerControls,
  type IssuerControl,
  rememberAsSet,
  switchedOnBy,
} from '../../../shared/controls/issuerControls';
import { activateRupay } from '../../../shared/upi/rupay/activateRupay';
import { MODAL_STATE, type ModalState } from '../../../shared/upi/rupay/rupayStates';

export const uiStates = { LOADING: 'LOADING', CONTENT: 'CONTENT', SUCCESS: 'SUCCESS' } as const;

/**
 * Id of the list entry that activates the RuPay card for UPI payments. The other entries are card controls of the bank.
 */
export const RUPAY = 'rupay';
type Item = Pick<IssuerControl, 'id' | 'title' | 'note'>;
const rupayItem: Item = {
  id: RUPAY,
  title: 'Quorvel Credit Card on UPI',
  note: 'Activate virtual RuPay Credit Card to scan & pay on merchant QR',
};

interface OnboardingData {
  uiState: keyof typeof uiStates;
  cardList: readonly Item[];
  selectedIds: readonly string[];
  /** State of the dialog with the terms for the RuPay card. */
  modalState: ModalState;
  loaderText: string;
  successText: string;
}

interface Onboarding extends OnboardingData {
  startProcess(issuerData: readonly IssuerControl[]): Promise<void>;
  selectControl(id: string): void;
  onProceedPress(): void;
  startActivation(): Promise<void>;
  closeTerms(): void;
  resetState(): void;
}

const initialState: OnboardingData = {
  uiState: uiStates.LOADING,
  cardList: [],
  selectedIds: [],
  modalState: MODAL_STATE.HIDDEN,
  loaderText: '',
  successText: '',
};

/** Store of the page on which the customer sets up a new card. The selected controls are switched on together. */
export const useCardControlsOnboarding = createSessionStore<Onboarding>((set, get) => ({
  ...initialState,

  async startProcess(issuerData) {
    set({ ...initialState });
    const state = await RupayActivation.getRupayState().catch(() => undefined);
    const isRupayOffered = state === RupayActivation.state.SETUP;
    set({ uiState: uiStates.CONTENT, cardList: isRupayOffered ? [...issuerData, rupayItem] : issuerData });
  },

  selectControl: (id) =>
    set(({ selectedIds }) => ({
      selectedIds: selectedIds.includes(id)
        ? selectedIds.filter((each) => each !== id)
        : [...selectedIds, id],
    })),

  onProceedPress() {
    if (get().selectedIds.includes(RUPAY)) set({ modalState: MODAL_STATE.TERMS });
    else get().startActivation();
  },

  async startActivation() {
    const { selectedIds, uiState } = get();
    if (uiState !== uiStates.CONTENT || selectedIds.length === 0) return;
    set({ uiState: uiStates.LOADING, modalState: MODAL_STATE.HIDDEN, loaderText: 'Setting up your card' });
    const ids = selectedIds.filter((id) => id !== RUPAY);
    const areSet = ids.length === 0 || (await activateIssuerControls(ids));
    const areAllSet = areSet && selectedIds.includes(RUPAY) ? (await activateRupay()).isInForce : areSet;
    if (areAllSet === false) toast.show('Something went wrong. Please try again later', 'long');
    const done = areSet ? ids : [];
    await removeFromList(areAllSet ? selectedIds : done);
  },

  closeTerms: () => set({ modalState: MODAL_STATE.HIDDEN }),
  resetState: () => set({ ...initialState }),
}));

const { getState, setState } = useCardControlsOnboarding;

/**
 * Removes controls from the list after they have been switched on. Shows the success message if no selected control is
 * left.
 */
async function removeFromList(done: readonly string[]): Promise<void> {
  const isLeft = (id: string) => !done.includes(id);
  const { cardList, selectedIds } = getState();
  if (selectedIds.some(isLeft)) {
    setState({
      uiState: uiStates.CONTENT,
      cardList: cardList.filter(({ id }) => isLeft(id)),
      selectedIds: selectedIds.filter(isLeft),
    });
    return;
  }
  // Remembers that the card controls are set up. Otherwise the setup page would open again after the next login.
  await rememberAsSet();
  setState({ uiState: uiStates.SUCCESS, successText: 'Your card is ready to use' });
}

/**
 * Removes controls from the setup page if they are switched on after the request has timed out. `done` contains the ids
 * of these controls.
 */
function handleLateConfirmation(done: readonly string[]): void {
  const { uiState, selectedIds } = getState();
  if (uiState === uiStates.CONTENT && selectedIds.some((id) => done.includes(id))) removeFromList(done);
}
cardChanges.addListener('controls', (change) => handleLateConfirmation(switchedOnBy(change?.controls ?? {})));
cardChanges.addListener('activated', (network) => network === 'RUPAY' && handleLateConfirmation([RUPAY]));
