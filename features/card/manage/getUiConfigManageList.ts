import {
  type ManageItemId,
  ManageItemUiState,
  type ManageStatus,
} from '../../../shared/card/manage/ManageItem';
import { familyList } from '../../../shared/family/familyList';

export interface ManageUiConfig {
  uiState: 'LOCKED' | 'TEXTUAL' | 'DEFAULT';
  infoTitle?: string;
  value?: string | number;
}

const { LOCKED, TEXTUAL, DEFAULT } = ManageItemUiState;
const textual: ManageUiConfig = { uiState: TEXTUAL };

/**
 * Formats the count on a feature's tile with two digits: 3 → "03". If the count is 0 or missing, the tile shows the
 * feature's description instead.
 */
function countOf(count: number | null | undefined): ManageUiConfig {
  if (typeof count !== 'number' || !(count > 0)) return textual;
  return { uiState: DEFAULT, infoTitle: 'Active', value: count < 10 ? `0${count}` : count };
}

const lockedIf = (isLocked: boolean): ManageUiConfig => (isLocked ? { uiState: LOCKED } : textual);

/** Returns what a tile shows: a count, a lock or the description of the feature. */
export function getUiConfigManageList(status: ManageStatus, id: ManageItemId): ManageUiConfig {
  if (status.isMissing) return textual;
  switch (id) {
    case 'EMI':
      return countOf(status.activeEmi);
    case 'SUBSCRIPTION':
      return countOf(status.activeSubs);
    case 'FD':
      return countOf(status.activeFds);
    case 'FAMILY':
      return countOf(familyList.getData()?.addOnMembersCount);
    case 'RENT':
      return lockedIf(status.isLocked === true);
    case 'PLCC':
      return lockedIf(status.eligible !== true);
    default:
      return textual;
  }
}
