/*
 * Requests the redemption history on mount and shows one of four things below the search field: a
 * loader, an error with a retry, a message for an empty history, or the list. Text typed here
 * doesn't filter that list; it travels as a route parameter to RewardBurnSearch, which runs the
 * search.
 */
import { useEffect, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { SearchField } from '../../../ui/forms/SearchField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { HistoryError, NoHistory } from '../history/historyMessages';
import { BurnedList } from './BurnedList';
import { burnedPoints } from './burnedPoints';

/** Page that lists everything the customer has ever paid with reward points. */
export default function LifeTimeBurn() {
  const navigation = useNavigation();
  // Data takes precedence over failure: as long as `data` is there, the rows stay visible whatever
  // `hasFailed` says.
  const { data, hasFailed } = burnedPoints.useData();
  const [searchText, setSearchText] = useState('');
  useFocusEffect(() => analytics.event('Page_LifeTimeBurn'));
  useEffect(() => {
    // Has to come before the fetch, so that an answer kept from an earlier visit doesn't make the
    // new request look unnecessary.
    burnedPoints.forget();
    burnedPoints.fetchIfNeeded();
  }, []);

  const leave = () => {
    navigation.navigate('Rewards');
    return true;
  };
  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background} onBackPress={leave}>
      <CommonHeader text="Your Redemption History" onBackPress={leave} />
      <SearchField
        label="Find Burned Transactions"
        value={searchText}
        onChangeText={setSearchText}
        onSearch={() => navigation.navigate('RewardBurnSearch', { searchText })}
      />
      {!data && !hasFailed && <ListLoader loaderType="TRANSACTION_LIST" noOfLoader={6} />}
      {!data && hasFailed && <HistoryError onRetry={burnedPoints.fetchIfNeeded} />}
      {data?.length === 0 && <NoHistory text="No redemptions yet" />}
      {data && data.length > 0 && <BurnedList rows={data} />}
    </Screen>
  );
}
