import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CliCard } from './CliCard';
import { LimitUpdateRow } from './LimitUpdateRow';
import { getCreditLimitUpdateHistory, type LimitHistory } from './limitHistory';
import { useCliCard } from './useCliCard';

/** The limits that the customer had, under the offer of another one. */
export default function PreviousLimitRequests() {
  const navigation = useNavigation();
  const { cliState, onPress } = useCliCard(navigation);
  const [history, setHistory] = useState<LimitHistory | null>(null);

  const load = useCallback(() => {
    setHistory(null);
    // Whoever has gone on doesn't want to hear of it.
    const say = (message: string) => navigation.isFocused() && toast.show(message, 'long');
    getCreditLimitUpdateHistory(say).then(setHistory);
  }, [navigation]);
  useEffect(load, [load]);
  useFocusEffect(() => analytics.event('Page_PreeviousLimitRequests'));

  const handleBackButtonClick = () => {
    navigation.pop();
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={handleBackButtonClick}
      showSessionExpiredModal={history === 'expired'}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <TopHeader text="Credit limit" onBackPress={handleBackButtonClick} />
      <ScrollView contentContainerStyle={styles.page}>
        <CliCard state={cliState} onPress={onPress} />
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.heading}>
          Previous requests
        </VynText>
        <History history={history} onRetry={load} />
      </ScrollView>
    </Screen>
  );
}

function History({ history, onRetry }: { history: LimitHistory | null; onRetry: () => void }) {
  if (history === null) return <ListLoader noOfLoader={3} loaderType="TRANSACTION_LIST" />;
  if (history === 'expired') return null;
  if (history === 'failed')
    return (
      <>
        <ListError header="Oops! we'll be right back" description="Try again later" />
        <VynButton text="Try again" type={VynButtonTypes.ACTIVE} onPress={onRetry} />
      </>
    );
  if (history.updates.length === 0)
    return (
      <ListError
        header="No requests yet!"
        description="All your request's for limit revision will appear here"
      />
    );
  return history.updates.map((update, index) => (
    <LimitUpdateRow key={`${update.date}-${index}`} {...update} />
  ));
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
