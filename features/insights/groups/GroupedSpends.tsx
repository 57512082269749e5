import { type ReactElement, type ReactNode, useMemo, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { useSpendFilter } from '../filter/useSpendFilter';
import type { SpendMonth } from '../spends/cardSpends';
import { GroupSheet } from './GroupSheet';
import { groupSpends, type SpendGroup } from './groupSpends';

/** Props of `CategorywiseTransactions` and `MerchantwiseTransactions`, which list a month's spends in groups. */
export interface GroupsOfMonth {
  month?: SpendMonth;
  head: ReactElement;
  /** Shown if the list of groups is empty, for example a loader or an error message. */
  placeholder?: ReactElement;
}

interface GroupedSpendsProps extends GroupsOfMonth {
  by: 'category' | 'merchant';
  screen: 'CategorywiseTransactions' | 'MerchantwiseTransactions';
  /** Analytics event that is logged when the customer opens a group. */
  event: { action: string; pageName: string };
  /** Text if the month has no spends. */
  none: string;
  renderRow: (group: SpendGroup, open: () => void) => ReactNode;
}

/** Lists a month's spends by category or by merchant. Pressing a group opens its transactions. */
export function GroupedSpends({
  month,
  by,
  screen,
  event,
  none,
  head,
  placeholder = <ListError header="No Spends Yet" description={none} />,
  renderRow,
}: GroupedSpendsProps) {
  const [modalData, setModalData] = useState<SpendGroup | null>(null);
  const refresh = useSpendFilter((state) => state.refresh);
  const groups = useMemo(() => groupSpends(month?.data ?? [], by), [month, by]);
  const open = (group: SpendGroup) => {
    EventLogger.actionEvent(event);
    setModalData(group);
  };
  return (
    <>
      <FlatList
        data={groups}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <>{renderRow(item, () => open(item))}</>}
        ListHeaderComponent={head}
        ListEmptyComponent={placeholder}
        refreshControl={<PullToRefresh onRefresh={() => void refresh()} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
      <GroupSheet group={modalData} close={() => setModalData(null)} screen={screen} />
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: DIMENSIONS.SPACING.xl } });
