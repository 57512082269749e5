import { type ReactElement, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorEnums } from '../../shared/bills/ErrorEnums';
import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';
import { SearchField } from '../../ui/forms/SearchField';
import { ListError } from '../../ui/placeholders/ListError';
import { ListLoader } from '../../ui/placeholders/ListLoader';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { VynList } from '../../ui/VynList';
import { BILLER_ROW, BillerRow } from './BillerRow';
import { billersOf, findBillers, type ListedBiller } from './bbps/billers';

/** Who can be paid in a category, for a page that shows them: `<BillPage {...failure}>`. */
export function useBillers(subCategory: string) {
  const query = billersOf(subCategory);
  const { data: billers, hasFailed } = query.use();
  const failure: { isError: boolean; errorConfig: ScreenErrorViewProps } = {
    isError: !billers && hasFailed,
    errorConfig: { ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded },
  };
  return { billers, failure, refresh: query.fetchIfNeeded };
}

interface BillerListProps {
  billers: readonly ListedBiller[] | undefined;
  /** What is looked for. */
  label: string;
  /** Above them, as long as nobody searches. */
  header: ReactElement;
  onPress: (biller: ListedBiller) => void;
}

/** Billers by the hundred, and a search among them that asks nobody. */
export function BillerList({ billers, label, header, onPress }: BillerListProps) {
  const [text, setText] = useState('');
  const found = useMemo(() => billers && findBillers(billers, text), [billers, text]);
  return (
    <>
      <SearchField label={label} value={text} onChangeText={setText} onClear={() => setText('')} />
      {found ? (
        <VynList
          // From the first one found on.
          key={text.trim() === '' ? 'all' : 'found'}
          data={found}
          rowHeight={BILLER_ROW}
          keyExtractor={({ billerId }) => billerId}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          ListHeaderComponent={text.trim() === '' ? <View style={styles.header}>{header}</View> : undefined}
          ListEmptyComponent={
            <ListError header="Data not found" description="Try searching with another name" />
          }
          renderItem={({ item }) => (
            <BillerRow
              item={item}
              name={item.billerName || 'Unnamed biller'}
              iconUrl={item.itemIconUrl}
              onPress={onPress}
            />
          )}
        />
      ) : (
        <ListLoader loaderType="UPI_BANK_LIST" noOfLoader={6} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.sm },
});
