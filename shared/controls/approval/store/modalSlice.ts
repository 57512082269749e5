/*
 * Holds what the approval sheet shows and the limit that the customer can edit. Opening and
 * closing both start from `closedSheet`.
 */
import { noTexts } from '../service/activationTexts';
import { modalTypes } from '../service/swipeToPayEnums';
import { noLimit } from '../service/transactionLimit';
import type { ApprovalActions, ModalState } from './SwipeToPayState';
import type { Store } from './steps';

/**
 * A function, so that each call returns fresh objects.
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

export const modalSlice = ({
  set,
}: Store): ModalState & Pick<ApprovalActions, 'stateChange' | 'setLimitObj'> => ({
  ...closedSheet(),
  // Replaces whole top-level fields: a new `data` drops the texts of the other steps.
  // `setLimitObj` merges instead.
  stateChange: (changes) => set(() => changes),
  setLimitObj: (changes) => set(({ limit }) => ({ limit: { ...limit, ...changes } })),
});
