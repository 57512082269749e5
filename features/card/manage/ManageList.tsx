/*
 * Lays out the "Manage" grid under its heading, two tiles to a row. MANAGE_LIST builds the items
 * again at each render, and a ManageCard loads and shows each of them. A single
 * ManageFeatureLocked serves all tiles, because a pressed tile passes its state through
 * useManageStore and not through props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import { familyList } from '../../../shared/family/familyList';
import { VynText } from '../../../ui/VynText';
import { MANAGE_LIST } from './MANAGE_LIST';
import { ManageCard } from './ManageCard';
import { ManageFeatureLocked } from './ManageFeatureLocked';

interface ManageListProps {
  getPlccBanner: (isOffered: boolean) => void;
  navigation: ScreenNavigation;
}

/**
 * `memo` skips renders of the parent only while both props keep their identity, so a
 * `getPlccBanner` created inline would defeat it.
 */
export const ManageList = memo(function ManageList({ getPlccBanner, navigation }: ManageListProps) {
  // Renders the grid again after the list of features or the family list is loaded, because both decide which tiles are
  // visible.
  useObserved(() => FEATURES_CONFIG_DATA.featuresConfig[0]);
  familyList.useData(({ data }) => data);

  return (
    <View style={styles.list}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        Manage
      </VynText>
      <View style={styles.grid}>
        {MANAGE_LIST(getPlccBanner, navigation).map((item) => (
          <View key={item.id} style={styles.cell}>
            <ManageCard item={item} />
          </View>
        ))}
      </View>
      <ManageFeatureLocked />
    </View>
  );
});

/**
 * Only the space between rows. Between columns, two cells of 48% leave 4% of the width.
 */
const GAP = 14;
const styles = StyleSheet.create({
  list: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP },
  cell: { width: '48%' },
});
