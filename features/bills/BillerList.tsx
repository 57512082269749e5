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

/**
 * Returns the billers of a category. `failure` contains props for `BillPage`, which shows an error if the billers
 * couldn't be loaded.
 */
export function useBillers(subCategory: string) {
  const query = billersOf(subCategory);
  const { data: billers, hasFailed } = query.useData();
  const failure: { isError: boolean; errorConfig: ScreenErrorViewProps } = {
    isError: !billers && hasFailed,
    errorConfig: { ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded },
  };
  return { billers, failure, refresh: query.fetchIfNeeded };
}

interface BillerListProps {
  billers: readonly ListedBiller[] | undefined;
  /** Placeholder of the search field. */
  label: string;
  /** Content above the billers. Hidden while the customer searches. */
  header: ReactElement;
  onPress: (biller: ListedBiller) => void;
}

/** Shows the billers of a category with a search field. The search runs on the phone, without a request. */
export function BillerList({ billers, label, header, onPress }: BillerListProps) {
  const [text, setText] = useState('');
  const found = useMemo(() => billers && findBillers(billers, text), [billers, text]);
  return (
    <>
      <SearchField label={label} value={text} onChangeText={setText} onClear={() => setText('')} />
      {found ? (
        <VynList
          // The new key scrolls the list to the top when a search starts or ends.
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
              name={item.billerName || 'Name not available'}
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
