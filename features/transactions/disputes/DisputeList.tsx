import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { Reading } from '../../../ui/placeholders/Reading';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ActiveDisputeRow } from './ActiveDisputeRow';
import { ClosedDisputeRow } from './ClosedDisputeRow';
import { disputes, isActive } from './disputes';

/** What the customer has disputed, and how it stands. */
export default function DisputeList() {
  const navigation = useNavigation();
  const { data, hasFailed } = disputes.use();
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'DisputeList' });
    disputes.markOld();
    disputes.refresh();
  });

  const active = data?.filter(isActive) ?? [];
  const closed = data?.filter((dispute) => !isActive(dispute)) ?? [];
  const leave = () => {
    navigation.goBack();
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
    >
      <TopHeader text="Disputes" onBackPress={leave} />
      <ScrollView contentContainerStyle={styles.page}>
        <Reading
          what="your disputes"
          hasFailed={hasFailed}
          onRetry={disputes.refresh}
          placeholder={<VynLoader />}
        >
          {data && (
            <>
              {data.length === 0 && (
                <ListError
                  header="No disputes"
                  description="If a transaction isn’t yours or isn’t right, tell us through Support on its page."
                />
              )}
              {active.length > 0 && <SectionTitle title="In progress" />}
              {active.map((dispute) => (
                <ActiveDisputeRow key={dispute.disputeNumber} {...dispute} navigation={navigation} />
              ))}
              {closed.length > 0 && <SectionTitle title="Closed" />}
              {closed.map((dispute) => (
                <ClosedDisputeRow key={dispute.disputeNumber} {...dispute} navigation={navigation} />
              ))}
            </>
          )}
        </Reading>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
