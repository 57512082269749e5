/*
 * Opens a plan from the ids in the navigation parameters and lets the customer swipe through its
 * benefits. The outer component checks the parameters and the inner one loads the plan, so the
 * loading code runs only with both ids present. The index of the visible card is shared state: the
 * carousel updates it, and the footer button redeems the benefit at that index.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { idAt, numberAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { redirectTo } from '../../../shared/links/redirectTo';
import { getTagText, PlanStatus } from '../../../shared/subscriptions/PlanStatus';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynSnapCarousel } from '../../../ui/VynSnapCarousel';
import { VynText } from '../../../ui/VynText';
import { activatePlan } from './activatePlan';
import { NoVorEdov } from './NoVorEdov';
import { isRunning, mayActivate, type PlanIds } from './Plan';
import { PlanBenefitCard } from './PlanBenefitCard';
import { planDetails } from './passQueries';

/** Shows the benefits of a membership plan as cards to swipe, with buttons to activate the plan or redeem a benefit. */
export default function PlanDetails() {
  const params = useParams('PlanDetails');
  const planUUId = idAt('planUUId', params);
  const customerEnrollmentUUId = idAt('customerEnrollmentUUId', params);
  // Without both ids there is nothing to load, so the customer goes to the dashboard. The hooks of
  // `Details` live in a separate component because React doesn't allow hooks after a conditional
  // return.
  if (!planUUId || !customerEnrollmentUUId) return <Redirect to="VorEdovDashboard" />;
  // The title of a plan card opens this page without an index, which starts the carousel at the
  // first benefit.
  const first = numberAt('benefitIndex', params) ?? 0;
  return (
    <Details
      // The key resets the page's state if another plan or benefit opens while the page is open.
      key={`${planUUId} ${customerEnrollmentUUId} ${first}`}
      ids={{ planUUId, customerEnrollmentUUId }}
      first={first}
    />
  );
}

function Details({ ids, first }: { ids: PlanIds; first: number }) {
  const navigation = useNavigation();
  const query = planDetails(ids);
  const { data: plan, hasFailed } = query.useData();
  // `first` only sets the starting value. Later swipes change `benefitIndex`, while `initialIndex`
  // of the carousel stays at `first`.
  const [benefitIndex, setBenefitIndex] = useState(first);
  const { isBusy, run } = useTask();
  // Runs on mount and whenever `query` changes, so it depends on `planDetails` returning the same
  // object for the same ids. A new object on each render would repeat the page event and the
  // request.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'PlanDetails' });
    // Comes before the fetch, since `fetchIfNeeded` alone could keep the stored plan and show an
    // outdated status or usage.
    query.invalidate();
    query.fetchIfNeeded();
  }, [query]);

  const benefits = plan?.benefits ?? [];
  // The empty object covers the time before the plan has loaded and an index past the end. With 3
  // benefits and an index of 5, both redirect fields are undefined and the redeem button stays
  // away.
  const { redirectType, redirectValue } = benefits[benefitIndex] ?? {};
  const redeem = () => {
    redirectTo(navigation, redirectType, redirectValue);
    EventLogger.actionEvent({ action: 'RedeemNow_Clicked', pageName: 'PlanDetails', ...ids, benefitIndex });
  };
  const status = plan?.enrollmentStatus.status;
  // `isRunning` also accepts upcoming plans, so they are excluded here. An upcoming plan thus gets
  // neither button: it can't be activated again, and its benefits can't be redeemed yet.
  const hasBegun = plan !== undefined && isRunning(plan) && status !== PlanStatus.UPCOMING;
  // Loading and error states apply only while there is no plan, so a failed refresh leaves the
  // loaded one on screen. The footer offers one button at most: Activate takes precedence, and
  // Redeem Now needs a plan that has begun and both redirect fields of the visible benefit. During
  // activation the button switches to its loading type.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Your Plan"
      isLoading={!plan && !hasFailed}
      isError={!plan && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded }}
      footer={
        plan && mayActivate(plan) ? (
          <VynButton
            text="Activate"
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            onPress={() => run(() => activatePlan(ids, plan.metaData.title))}
          />
        ) : (
          hasBegun &&
          redirectType !== undefined &&
          redirectValue !== undefined && <VynButton text="Redeem Now" onPress={redeem} />
        )
      }
    >
      {plan && (
        <ScrollView contentContainerStyle={styles.page}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            {plan.metaData.title}
          </VynText>
          {status && <Tag text={getTagText(status)} tone={hasBegun ? 'good' : 'past'} />}
          {benefits.length > 0 ? (
            <VynSnapCarousel
              data={benefits}
              renderItem={(benefit) => <PlanBenefitCard data={benefit} />}
              initialIndex={first}
              dotIndex={benefitIndex}
              setDotIndex={setBenefitIndex}
            />
          ) : (
            <NoVorEdov
              title="This plan has no benefits yet"
              description="You’ll see the benefits of your plan here."
            />
          )}
        </ScrollView>
      )}
    </ScreenWithHeader>
  );
}

/**
 * The page centres its children, so the title needs an explicit width to line up with the
 * container.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
  title: { width: DIMENSIONS.CONTAINER_WIDTH },
});
