/*
 * Draws the "Activity History" screen, where two tabs switch between the benefits the customer has
 * earned and the plans they own. Only the chosen tab is mounted, so a switch unmounts one list and
 * mounts the other. Each tab reads its query from `passQueries` and refetches it on mount. It then
 * shows an error with a retry button, a loader or the list, checked in that order.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { getTagText } from '../../../shared/subscriptions/PlanStatus';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { TopTabs } from '../../../ui/navigation/TopTabs';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BenefitHistoryContainer } from './BenefitHistoryContainer';
import { NoVorEdov } from './NoVorEdov';
import { Plancard } from './Plancard';
import { earnedBenefits, ownPlans } from './passQueries';

/**
 * `as const` keeps the names as literal types, from which the state of the screen gets its type. A
 * third tab also needs its own branch in the screen, because each name other than "earned" shows
 * the plans.
 */
const tabs = [
  { name: 'earned', label: 'Earned' },
  { name: 'plans', label: 'My Plans' },
] as const;

/** Shows the benefits that the customer has received through the membership pass, and the plans they have activated. */
export default function VorEdovHistory() {
  const navigation = useNavigation();
  const [shown, show] = useState<(typeof tabs)[number]['name']>('earned');
  return (
    <ScreenWithHeader navigation={navigation} title="Activity History" paddingBottom={false}>
      <TopTabs tabs={tabs} selected={shown} onSelect={show} />
      {shown === 'earned' ? <EarnedTab /> : <PlansTab />}
    </ScreenWithHeader>
  );
}

/** Refetches a query each time its tab is opened. */
function useFresh({ invalidate, fetchIfNeeded }: Pick<typeof ownPlans, 'invalidate' | 'fetchIfNeeded'>) {
  useEffect(() => {
    // Has to come before `fetchIfNeeded`. In the opposite order, the fetch could find the old
    // answer still valid and request nothing.
    invalidate();
    fetchIfNeeded();
  }, [invalidate, fetchIfNeeded]);
}

const Unread = ({ onRetry }: { onRetry: () => void }) => (
  <ListError
    hasFailed
    header="We couldn’t load your plans and benefits"
    description="Please try again in a moment."
  >
    <VynButton text="Try again" onPress={onRetry} />
  </ListError>
);

function EarnedTab() {
  const { data, hasFailed } = earnedBenefits.useData();
  useFresh(earnedBenefits);
  // Checked before `data`, so a failure is shown even if the query still holds an older answer.
  if (hasFailed) return <Unread onRetry={earnedBenefits.fetchIfNeeded} />;
  // Only a missing answer counts as loading. An empty array is truthy, so it reaches the list,
  // which then shows `ListEmptyComponent`.
  if (!data) return <ListLoader loaderType="VOREDOV_EARNED_LIST" />;
  return (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <BenefitHistoryContainer data={item} />}
      ItemSeparatorComponent={ItemSeparator}
      ListEmptyComponent={
        <NoVorEdov
          title="You haven’t received vouchers or points yet"
          description="You’ll see vouchers and points from your plans here."
        />
      }
      contentContainerStyle={styles.list}
    />
  );
}

function PlansTab() {
  const { data, hasFailed } = ownPlans.useData();
  useFresh(ownPlans);
  if (hasFailed) return <Unread onRetry={ownPlans.fetchIfNeeded} />;
  if (!data) return <ListLoader loaderType="VOREDOV_PURCHASED_LIST" />;
  // The key joins the ids of the plan and of the enrollment, so two enrollments in the same plan
  // still get different keys.
  return (
    <FlatList
      data={data}
      keyExtractor={({ uuid, enrollmentStatus }) => `${uuid} ${enrollmentStatus.uuid}`}
      renderItem={({ item }) => (
        <Plancard
          planDetails={item}
          tagText={getTagText(item.enrollmentStatus.status)}
          showActivateBtn={false}
        />
      )}
      ItemSeparatorComponent={ItemSeparator}
      ListEmptyComponent={
        <NoVorEdov
          title="You haven’t activated a plan yet"
          description="You’ll see the plans you activate here."
        />
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: DIMENSIONS.SPACING.l },
});
