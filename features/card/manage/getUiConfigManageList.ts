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

/** A count that the backend left out is like a record that is incomplete. */
function countOf(count: number | null | undefined): ManageUiConfig {
  if (typeof count !== 'number' || !(count > 0)) return textual;
  return { uiState: DEFAULT, infoTitle: 'Active', value: count < 10 ? `0${count}` : count };
}

const lockedIf = (isLocked: boolean): ManageUiConfig => (isLocked ? { uiState: LOCKED } : textual);

/** How a tile shows what its feature says of itself: a count, a lock or the plain description. */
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
