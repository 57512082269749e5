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

/** How far a tile's status is loaded, how a loaded tile looks, and which sheet is open. */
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

/** What a feature says of itself; each reads the fields of its own. */
export interface ManageStatus {
  activeEmi?: number;
  activeSubs?: number;
  activeFds?: number;
  isLocked?: boolean;
  eligible?: boolean;
  /** The backend's answer is incomplete. */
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
  /** An item that isn't enabled has no tile. */
  checkEligibility?: () => Eligibility;
  refetchOnFocus?: boolean;
}
