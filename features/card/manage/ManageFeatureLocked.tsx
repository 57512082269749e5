/*
 * Shows one sheet for the whole grid, driven by `modalState` in useManageStore: tiles set the
 * state, and closing the sheet resets it to HIDDEN.
 */
import { ManageItemUiState, type ManageUiState } from '../../../shared/card/manage/ManageItem';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { useManageStore } from './useManageStore';

const subTitle = 'This feature is currently unavailable for you.';
const MODAL_TEXT: { readonly [State in ManageUiState]?: string } = {
  LOCKED: 'Feature Unavailable',
  ERROR: 'Unable to Fetch',
};

/** Sheet that explains why the customer can't open a feature of the "Manage" grid. */
export function ManageFeatureLocked() {
  const { modalState, reset } = useManageStore();
  // HIDDEN has no entry in MODAL_TEXT, so the title falls back to "Feature Locked" while the sheet
  // is hidden.
  const title = MODAL_TEXT[modalState] ?? 'Feature Locked';
  return (
    <InfoSheet
      isVisible={modalState !== ManageItemUiState.HIDDEN}
      onClose={reset}
      title={title}
      text={subTitle}
      button="Okay"
    />
  );
}
