import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import {
  type ManageItem,
  ManageItemUiState,
  type ManageStatus,
} from '../../../shared/card/manage/ManageItem';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getUiConfigManageList } from './getUiConfigManageList';
import { ManageCardContent } from './ManageCardContent';
import { ManageTile, TILE_HEIGHT } from './ManageTile';
import { useManageStore } from './useManageStore';

/**
 * Tile of the "Manage" grid. Each tile loads the status of its feature separately, so that a slow request doesn't delay
 * the other tiles.
 */
export function ManageCard({ item }: { item: ManageItem }) {
  const [status, setStatus] = useState<ManageStatus | null>(null);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    if (!item.fetchFunction) return setStatus({});
    // If no status has been loaded yet, the tile shows the placeholder instead of the error during the new request.
    if (!status) setHasFailed(false);
    try {
      setStatus(await item.fetchFunction());
      setHasFailed(false);
    } catch {
      setHasFailed(true);
    }
  };

  const hasLoaded = useRef(false);
  useFocusEffect(() => {
    if (hasLoaded.current && (item.refetchOnFocus || hasFailed)) load();
  });
  const first = useRef(load);
  useEffect(() => {
    hasLoaded.current = true;
    first.current();
  }, []);

  if (hasFailed)
    return (
      <ManageTile
        title={item.title}
        icon={item.icon}
        onPress={() => useManageStore.getState().changeState({ modalState: ManageItemUiState.ERROR })}
      >
        <VynText size="xxxs" color="error" textAlign="left">
          Unable to fetch
        </VynText>
      </ManageTile>
    );
  if (!status) return <Skeleton style={styles.placeholder} />;
  return <ManageCardContent uiConfig={getUiConfigManageList(status, item.id)} item={item} />;
}

const styles = StyleSheet.create({
  placeholder: { height: TILE_HEIGHT, borderRadius: DIMENSIONS.BORDER_RADIUS_2 },
});
