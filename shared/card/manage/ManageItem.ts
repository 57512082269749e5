import type { ReactElement } from 'react';
import { keysAsValues } from '../../../core/helpers/keysAsValues';

export const ManageItemEnums = keysAsValues(
  'EMI',
  'RENT',
  'PLCC',
  'SUBSCRIPTION',
  'FD',
  'TRIPS',
  'FAMILY',
  'TOKENS',
  'CONTROLS',
);
export type ManageItemId = keyof typeof ManageItemEnums;

/**
 * States of a tile in the "Manage" grid on the card tab. DEFAULT: the tile shows a count, for example of active EMIs.
 * TEXTUAL: the tile shows the description of its feature.
 *
 * `modalState` in `useManageStore` uses these states too: LOCKED and ERROR open the sheet that explains why a tile
 * can't be opened, HIDDEN closes the sheet.
 */
export const ManageItemUiState = keysAsValues(
  'ERROR',
  'LOADING',
  'CONTENT',
  'LOCKED',
  'TEXTUAL',
  'DEFAULT',
  'HIDDEN',
);
export type ManageUiState = keyof typeof ManageItemUiState;

/** Status of a feature in the "Manage" grid. Each feature uses only some of these fields. */
export interface ManageStatus {
  activeEmi?: number;
  activeSubs?: number;
  activeFds?: number;
  isLocked?: boolean;
  eligible?: boolean;
  /** True if the backend's response doesn't contain the feature's status. */
  isMissing?: boolean;
}

export interface Eligibility {
  isEnabled: boolean;
  errorMessage?: string;
}

export interface ManageItem {
  id: ManageItemId;
  title: string;
  description: string;
  icon: ReactElement;
  onPress: () => void;
  fetchFunction?: () => Promise<ManageStatus>;
  /** The tile is hidden if this function returns `isEnabled: false`. */
  checkEligibility?: () => Eligibility;
  refetchOnFocus?: boolean;
}
