/*
 * Draws a "Manage" tile once its status is known, and decides what a press on it does. The
 * `uiConfig` from getUiConfigManageList selects the body: DEFAULT shows a label with a count,
 * while the other states show the item's description. A locked tile opens the shared sheet through
 * useManageStore instead of calling `item.onPress`.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { type ManageItem, ManageItemUiState } from '../../../shared/card/manage/ManageItem';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { ManageUiConfig } from './getUiConfigManageList';
import { ManageTile } from './ManageTile';
import { useManageStore } from './useManageStore';

const statusWords = { LOCKED: 'Locked', TEXTUAL: 'Textual', DEFAULT: 'Default' };

/** Tile in the "Manage" grid, shown after the status of its feature has been loaded. */
export function ManageCardContent({ uiConfig, item }: { uiConfig?: ManageUiConfig; item: ManageItem }) {
  const uiState = uiConfig?.uiState;
  const status = uiState ? statusWords[uiState] : '';
  const isLocked = uiState === ManageItemUiState.LOCKED;
  const pageName = new NavigationService().currentRouteName;

  // The dependencies are plain values because `uiConfig` can be a new object at each render. A
  // count that goes from 3 to 4 keeps DEFAULT and sends no second event, but a tile that becomes
  // locked does.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: `ManageCard_${pageName}`, status, uiState });
  }, [pageName, status, uiState]);

  // The sheet isn't rendered here: ManageFeatureLocked reads the state that this sets.
  const press = () => {
    if (isLocked) useManageStore.getState().changeState({ modalState: ManageItemUiState.LOCKED });
    else item.onPress();
    EventLogger.actionEvent({ action: 'Action_ManageCard', pageName, status });
  };

  return (
    <ManageTile title={item.title} icon={item.icon} isLocked={isLocked} onPress={press}>
      {uiState === ManageItemUiState.DEFAULT ? (
        <>
          <VynText size="xxxs" color={THEME.text_gray} textAlign="left">
            {uiConfig?.infoTitle}
          </VynText>
          <VynText size="l" fontStyle="bold" textAlign="left">
            {uiConfig?.value}
          </VynText>
        </>
      ) : (
        <VynText size="xxxs" color={THEME.text_body_main} textAlign="left" numberOfLines={2}>
          {item.description}
        </VynText>
      )}
    </ManageTile>
  );
}
