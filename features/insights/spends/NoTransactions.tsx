import type { ReactElement } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { ListError } from '../../../ui/placeholders/ListError';
import { THEME } from '../../../ui/theme/THEME';
import { useSpendFilter } from '../filter/useSpendFilter';

/** Nothing went by the card, or by those that were chosen, in all the months there are. */
export const NoTransactions = ({ head }: { head: ReactElement }) => {
  const refresh = useSpendFilter((state) => state.refresh);
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} tintColor={THEME.bg_button} />}
      keyboardShouldPersistTaps="handled"
    >
      {head}
      <ListError
        header="No transactions yet"
        description="What you pay with your card shows up here, a moment after you have paid."
      />
    </ScrollView>
  );
};
