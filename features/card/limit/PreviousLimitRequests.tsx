/*
 * Shows the tile with the current credit limit offer above the list of earlier requests. The two
 * are independent: `useCliCard` decides what the tile shows and does, while `load` requests the
 * history and `History` reads the result from the shared `limitHistory` store. `load` therefore
 * returns no data and only handles errors. The same function runs on mount and when the customer
 * presses "Try again".
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { limitHistory } from '../../../shared/card/limit/limitHistory';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CliCard } from './CliCard';
import { LimitUpdateRow } from './LimitUpdateRow';
import { useCliCard } from './useCliCard';

/** Page with the history of the credit limit. The current offer is at the top. */
export default function PreviousLimitRequests() {
  const navigation = useNavigation();
  const { cliState, onPress } = useCliCard(navigation);

  // Keeps its identity while `navigation` stays the same. A new function on each render would make
  // the effect below request the history again each time.
  const load = useCallback(async () => {
    try {
      await limitHistory.fetch();
    } catch (error) {
      // A customer who has moved on to another page gets no toast about this one, and the error
      // isn't logged either.
      if (!navigation.isFocused()) return;
      // A status means that the backend answered. Only errors without one are logged, except for
      // an expired session. For example, 503 shows 'Please try after some time', 500 shows
      // 'Service Unavailable', and a lost connection shows 'Error Occurred'.
      const hasResponse = httpStatusOf(error) !== undefined;
      if (!hasResponse && !isSessionExpired(error))
        sendErrorToFirebase(`Error in getCreditLimitUpdateHistory in PreviousLimitRequests ${error}`);
      const otherwise = hasResponse ? 'Please try after some time' : 'Error Occurred';
      showErrorToast(error, { 500: 'Service Unavailable' }, otherwise, 'long');
    }
  }, [navigation]);
  // `void` drops the promise, because React expects an effect to return a cleanup function or
  // nothing.
  useEffect(() => void load(), [load]);
  useFocusEffect(() => analytics.event('Page_PreeviousLimitRequests'));

  const handleBackButtonClick = () => {
    navigation.pop();
    return true;
  };

  return (
    <ScreenWithHeader navigation={navigation} onBackPress={handleBackButtonClick} title="Credit limit">
      <ScrollView contentContainerStyle={styles.page}>
        <CliCard state={cliState} onPress={onPress} />
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.heading}>
          Your past credit limit requests
        </VynText>
        <History onRetry={load} />
      </ScrollView>
    </ScreenWithHeader>
  );
}

function History({ onRetry }: { onRetry: () => void }) {
  const { data: updates, isLoading, hasFailed } = limitHistory.useData();
  // The failure is checked first, because the data can be missing then too, and the loader would
  // take the place of the button to try again.
  if (hasFailed)
    return (
      <ListError hasFailed header="Oops! we'll be right back" description="Try again later">
        <VynButton text="Try again" onPress={onRetry} />
      </ListError>
    );
  if (!updates || isLoading) return <ListLoader noOfLoader={3} loaderType="TRANSACTION_LIST" />;
  if (updates.length === 0)
    return (
      <ListError
        header="No requests yet!"
        description="All your requests for limit revision will appear here"
      />
    );
  // The index keeps the keys unique if two updates share a date, for example "2025-03-05-0" and
  // "2025-03-05-1".
  return updates.map((update, index) => <LimitUpdateRow key={`${update.date}-${index}`} {...update} />);
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  heading: { marginTop: DIMENSIONS.SPACING.sm },
});
