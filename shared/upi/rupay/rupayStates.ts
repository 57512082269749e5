import { DisableUpiStateType } from '../useUpiLock';

/** Dialogs of the UPI flows: the terms, or the reason why a flow can't continue. */
export const MODAL_STATE = {
  HIDDEN: 'HIDDEN',
  TERMS: 'TERMS',
  LOADING: 'LOADING',
  NOT_ELIGIBLE: 'NOT_ELIGIBLE',
  PERMISSION_REQUIRED_BLOCKED: 'PERMISSION_REQUIRED_BLOCKED',
  PERMISSION_REQUIRED_DENIED: 'PERMISSION_REQUIRED_DENIED',
  ERROR: 'ERROR',
  ...DisableUpiStateType,
} as const;
export type ModalState = keyof typeof MODAL_STATE;

export const defaultErrorMessage = [
  'Seems like our servers are having a bad day',
  'Maybe some push might help?',
];
