/*
 * Holds the state of a confirmation dialog and sends the request once the customer confirms.
 * `toggleModal` stores the person concerned together with the texts derived from the chosen type,
 * and `blockVpa` later reads that data back from the store, so the dialog has to be opened before
 * a request is sent. Success and failure both end in a toast and a return to the initial state,
 * which also closes the dialog.
 */
import { createSessionStore } from '../../../core/stores/createSessionStore';
import {
  createMethods,
  multiStateChange,
  type StoreAccess,
  stateChangeOf,
} from '../../../core/stores/storeHelpers';
import { toast } from '../../../platform/toast';
import type { UiState } from '../../../shared/upi/bridge/upiEnums';
import { blockVpa as askToBlock } from '../../../shared/upi/bridge/upiRunners';

type BlockType = 'BLOCK' | 'SPAM';

const initialState = {
  uiState: 'DEFAULT' as Extract<UiState, 'DEFAULT' | 'CONTENT'>,
  type: '' as BlockType | '',
  modalHeader: '',
  modalText: '',
  btnText: '',
  isLoading: false,
  upiRequestId: '',
  payeeVpa: '',
  name: '',
};
type BlockOrSpam = typeof initialState;
type Store = StoreAccess<BlockOrSpam>;

interface Subject {
  type: BlockType;
  name?: string;
  payeeVpa: string;
  upiRequestId: string;
}

function textsFor(type: BlockType, name = '') {
  const who = name || 'this user';
  return type === 'BLOCK'
    ? {
        modalHeader: `Block ${who}?`,
        modalText: `You will not be able to pay or receive money from ${who}`,
        btnText: 'Block',
      }
    : {
        modalHeader: `Mark ${who} as spam?`,
        modalText: `Are you sure that you want to mark ${who} as spam?`,
        btnText: 'Spam',
      };
}

/**
 * Opens the dialog for a subject, or closes it when called without one. `initialState` is spread
 * first so that nothing of an earlier subject survives, such as a name that the new subject lacks.
 */
const toggleModal =
  ({ set }: Store) =>
  (subject?: Subject): void =>
    set(() => ({
      ...initialState,
      ...(subject && { uiState: 'CONTENT', ...subject, ...textsFor(subject.type, subject.name) }),
    }));

const FAILED = 'Something went wrong! Please try again later';

const blockVpa =
  ({ set, get }: Store) =>
  async (): Promise<void> => {
    // Read before the request, so the toast names the person that the request was about.
    const { type, payeeVpa, name, upiRequestId, isLoading } = get();
    if (isLoading) return;
    // Set before the first `await`, so a second press returns early instead of sending the request
    // twice. The reset in `finally` clears it again.
    set(() => ({ isLoading: true }));
    try {
      const { status, reason = FAILED } = await askToBlock({ payeeVpa, upiRequestId, types: [type] });
      const done = type === 'BLOCK' ? 'blocked' : 'reported';
      toast.show(status === 'SUCCESS' ? `${name || 'User'} ${done} successfully!` : reason, 'long');
    } catch {
      toast.show(FAILED, 'long');
    } finally {
      set(() => initialState);
    }
  };

/**
 * Store of the dialog that blocks or reports the sender of a collect request. The collect request itself stays in the
 * list.
 */
export const useBlockOrSpam = createSessionStore<BlockOrSpam & ReturnType<typeof methodsOf>>((set, get) => ({
  ...initialState,
  ...methodsOf({ set, get }),
}));

function methodsOf(store: Store) {
  return createMethods(store, {
    changeState: stateChangeOf<BlockOrSpam>,
    multiChange: multiStateChange<BlockOrSpam>,
    toggleModal,
    blockVpa,
  });
}
