/*
 * Loads the customer's subscriptions when the screen gains focus and shows them in one of four
 * forms: error, first-time introduction, no active subscription, or amount and count. The form is
 * worked out once per render and then decides the texts, the button and the status that is logged
 * with a press on the texts. The texts, the arrow and "Learn More" lead to the same page, while
 * "Retry" loads the data again.
 */
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { SubscriptionPicture } from '../../../shared/card/banners/bannerPictures';
import type { SubscriptionsData } from '../../../shared/subscriptions/mandates/processData';
import { subscriptions } from '../../../shared/subscriptions/mandates/subscriptions';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';
import { loadSubscriptions, logBannerPress } from './loadSubscriptions';

/** Shows how many subscriptions merchants debit from the card, and their total amount. */
export function SubscriptionBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { data, hasFailed } = subscriptions.useData();
  useFocusEffect(() => {
    // Asks the query first, so returning to the screen doesn't start a request when none is
    // needed. The retry button calls `loadSubscriptions` directly and skips this check.
    if (subscriptions.needsFetch()) loadSubscriptions();
  });

  // Only the wait for a first result shows the skeleton. Once there is data or a failure, the
  // banner itself is rendered.
  if (!data && !hasFailed) return <Skeleton style={styles.placeholder} />;

  // Returns a press handler for the given status. The status goes only into the log, where it
  // tells apart presses on the texts, the arrow and the button.
  const open = (status: string) => () => {
    logBannerPress(status);
    navigation.navigate('SubscriptionDashboard');
  };
  // A request can fail as a whole (`hasFailed`) or deliver data that is itself marked with
  // `isError`. Both lead to the error form, even if older data is available.
  const form = data && !hasFailed && !data.isError ? formOf(data) : 'error';

  return (
    <FeatureBanner
      heading="My Subscriptions"
      picture={<SubscriptionPicture />}
      onPress={open(form)}
      onArrowPress={open('arrow')}
      arrowLabel="Open my subscriptions"
      action={
        (form === 'error' && <BannerButton text="Retry" onPress={loadSubscriptions} />) ||
        (form === 'firstTimer' && <BannerButton text="Learn More" onPress={open('viewDetails')} />)
      }
    >
      {form === 'error' && <ErrorState />}
      {form === 'firstTimer' && (
        <BannerTexts title="Subscription Hub" text="Track & manage all your favourite subscriptions here" />
      )}
      {form === 'nonSubscriber' && <NonSubscriber />}
      {form === 'subscriber' && data && <Subscriber {...data} />}
    </FeatureBanner>
  );
}

/**
 * The first-time flag wins over the count: a first-timer with 3 active subscriptions still gets
 * the introduction. Otherwise 0 gives `nonSubscriber`, and 1 or more gives `subscriber`.
 */
function formOf({ isSubFirstTime, numberOfActiveSubs }: SubscriptionsData) {
  if (isSubFirstTime) return 'firstTimer';
  return numberOfActiveSubs === 0 ? 'nonSubscriber' : 'subscriber';
}

const ErrorState = () => (
  <>
    <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
      Unable to fetch details of your subscriptions
    </VynText>
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
      Please retry
    </VynText>
  </>
);

/**
 * The count is written out as "0", because `formOf` chooses this form only when there are no
 * active subscriptions.
 */
const NonSubscriber = () => (
  <>
    <VynText size="s" fontStyle="bold" textAlign="left">
      Manage your subscriptions
    </VynText>
    <Count label="Active Subscription" count="0" />
  </>
);

/**
 * Receives the loaded data spread into props. The label follows the count: 1 gives "Active
 * Subscription", 2 gives "Active Subscriptions".
 */
const Subscriber = ({ mandateActiveAmount, numberOfActiveSubs }: SubscriptionsData) => (
  <>
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
      Subscription Amount
    </VynText>
    <MoneyComp amount={mandateActiveAmount} size="l" adjustsFontSizeToFit numberOfLines={1} />
    <Count
      label={numberOfActiveSubs > 1 ? 'Active Subscriptions' : 'Active Subscription'}
      count={twoDigits(numberOfActiveSubs)}
    />
  </>
);

/**
 * `accessible` groups the label and the number into one element, so a screen reader announces them
 * together.
 */
const Count = ({ label, count }: { label: string; count: string }) => (
  <View accessible style={styles.count}>
    <VynText size="xxs" color={THEME.text_body_main}>
      {label}
    </VynText>
    <VynText size="xxs" fontStyle="bold">
      {count}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  placeholder: { width: '100%', height: 138, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
  count: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
});
