/*
 * Supplies the part of the store that says whether the sheet is visible, which step it shows and
 * the data for each step. `closedSheet` is both the starting state and what `clean` in
 * `useSwipeToPay` resets to.
 */
import { createMethods, stateChangeOf } from '../../../../core/stores/storeHelpers';
import { noTexts } from '../service/activationTexts';
import { modalTypes } from '../service/swipeToPayEnums';
import { type LimitEntry, noLimit } from '../service/transactionLimit';
import type { ModalState, SwipeToPayStore } from './SwipeToPayState';
import type { Store } from './steps';

/**
 * A function instead of a constant, so each reset builds its own objects.
 */
export const closedSheet = (): ModalState => ({
  isVisible: false,
  modalType: modalTypes.DEFAULT,
  limit: noLimit(),
  data: {
    LOADER: { title: 'Getting Your Details' },
    SUCCESS: { title: 'Activated Successfully' },
    TRANSACTION_STATUS: {},
    CONTROL_ACTIVATION: noTexts(),
    TRANSACTION_LIMIT: {
      canShowTransactionLimit: false,
      transactionLimitGreaterValue: 0,
      transactionLimitType: '',
    },
  },
});

/**
 * Merges into the entry, so a change that carries only some fields leaves the others as they are.
 */
const setLimitObj =
  ({ set }: Store) =>
  (changes: Partial<LimitEntry>) =>
    set(({ limit }) => ({ limit: { ...limit, ...changes } }));

/** The slice that says which step the sheet shows, and with what. */
export const useModalStore = (store: Store) => ({
  ...closedSheet(),
  ...createMethods(store, { stateChange: stateChangeOf<SwipeToPayStore>, setLimitObj }),
});
