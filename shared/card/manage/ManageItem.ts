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

/** States of a tile on the card tab, and of the sheet that explains a tile's state. */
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

/** Status of a feature. Each feature only uses some of the fields. */
export interface ManageStatus {
  activeEmi?: number;
  activeSubs?: number;
  activeFds?: number;
  isLocked?: boolean;
  eligible?: boolean;
  /** True if the response is incomplete. */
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
  /** If the result has `isEnabled: false`, the tile is hidden. */
  checkEligibility?: () => Eligibility;
  refetchOnFocus?: boolean;
}
