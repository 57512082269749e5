/*
 * Takes the chosen plan from the store, combines it with the customer's reward points and hands
 * the resulting order to `InAppPayment`. One `rewardConfigOf` result feeds the switch, the price
 * lines and the order, which keeps the three in agreement. The result of the payment comes back
 * through `end`, which either opens the order or shows a note in a sheet. The plan must be in the
 * store before this page opens, otherwise the customer is sent to the list of subscriptions.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TransactionDetailType } from '../../../shared/orders/TransactionDetailType';
import { InAppPayment, type InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { pointsOffer } from '../../../shared/store/points/pointsOffer';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { noteOf, type PaymentNote } from './endOfPayment';
import { getOrderPayload, rewardConfigOf } from './rewardConfig';
import { SubscriptionPaymentDetails } from './SubscriptionPaymentDetails';
import { ToggleRewardPoints } from './ToggleRewardPoints';
import { type PlanToBuy, useMerchantSubscriptionStore } from './useMerchantSubscriptionStore';

const pageName = 'Subscription Payment';

/** Shows the price of a subscription plan and starts the payment. The order contains exactly what the page shows. */
export default function SubscriptionPayment() {
  // Subscribes to the plan only, so other changes in the store don't render this page again.
  const plan = useMerchantSubscriptionStore((state) => state.currentPlanData);
  // Keeps the plan during the closing animation, when the store no longer contains a plan.
  const [first] = useState(plan);
  // The store's plan wins, so a newly chosen plan replaces the first one. The first one is used
  // only while the store is empty.
  const toBuy = plan ?? first;
  if (!toBuy) return <Redirect to="AllSubscriptions" />;
  // A different key mounts `Payment` afresh. The switch, the note and the loading state of one
  // plan therefore never carry over to another, and the points are loaded again.
  return <Payment key={`${toBuy.itemNo} ${toBuy.planId} ${toBuy.name}`} plan={toBuy} />;
}

/**
 * Created once for the module, so each render and each visit works with the same object. The order
 * is sent with the same service name, 'STORE'.
 */
const points = pointsOffer('STORE');

/**
 * Holds the state of one payment page. `plan` can be treated as fixed, because the parent's key
 * replaces this component when another plan is chosen.
 */
function Payment({ plan }: { plan: PlanToBuy }) {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const offer = points.useData((state) => state.data);
  const [isLoading, setIsLoading] = useState(true);
  const [isOn, setIsOn] = useState(true);
  const [note, setNote] = useState<PaymentNote | null>(null);
  // `note` becomes null as soon as the sheet closes. The sheet takes its texts and icon from
  // `shownNote` instead, so they don't go blank while it disappears.
  const shownNote = useLastNonNull(note);

  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'SubscriptionPayment' });
    // Has to come before the fetch. Otherwise points from an earlier visit could count as already
    // loaded, and the page would show a discount based on an old balance.
    points.forget();
    points.fetchIfNeeded().then(() => setIsLoading(false));
  }, []);

  const config = rewardConfigOf(plan, offer);
  // Starts undefined, so the first render always differs from the config and sets the switch.
  // Setting state during render makes React render again before it shows anything, so no frame has
  // a switch that contradicts the new eligibility. The condition is also what ends the loop.
  const [isEligible, setIsEligible] = useState<boolean>();
  if (isEligible !== config.eligibleForRewards) {
    setIsEligible(config.eligibleForRewards);
    // Runs only when eligibility changes. While the points load, it is false and the switch goes
    // off; once they turn out to be usable, the switch goes on. If the customer then switches it
    // off and the points are reloaded with the same eligibility, that choice stays.
    setIsOn(config.eligibleForRewards);
  }
  // The switch alone isn't enough: a customer with too few points can turn it on to read the
  // minimum, but the price and the order must stay without a discount.
  const arePointsUsed = config.eligibleForRewards && isOn;

  const end = (result: PaymentCompletionResult) => {
    const { orderNo } = result;
    // The backend refuses the order if some of the reward points have expired since the page loaded them. Doesn't refetch
    // the points after a cancelled payment, because they may not have been returned yet.
    if (result.errorType === 'API_ERROR') points.revalidate();
    // Without an order number there is no order page to open. `noteOf` may return null here, and
    // then no sheet appears.
    if (!orderNo) return setNote(noteOf(result));
    EventLogger.actionEvent({ action: 'Order completed', pageName, orderNo });
    const order = { orderNo, kind: TransactionDetailType.SUBSCRIPTION };
    navigation.whenFocused(() => {
      // After a failed order the customer can return here and try again. After a paid order this page is replaced, so
      // that the plan isn't bought twice.
      if (result.status === 'FAIL') navigation.navigate('VoucherOrderDetails', order);
      else navigation.replace('VoucherOrderDetails', order);
    });
  };
  const pay = () => {
    // The order carries the full price and the points separately, for example amount 2000 and 800
    // points, although the page shows ₹ 1,800.00. Sending the reduced price as the amount would
    // count the discount twice.
    payment.current?.initFlow(getOrderPayload(plan, config, arePointsUsed));
    EventLogger.actionEvent({ action: 'PayNow pressed', pageName });
  };
  // The plan's description is used as the address of the terms. Without one, the link is disabled
  // and `openTerms` does nothing.
  const { description: terms } = plan;
  const openTerms = () => {
    if (!terms) return;
    EventLogger.actionEvent({ action: 'terms & conditions clicked', pageName });
    openLink(terms);
  };
  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="Payment"
        titleFontSize="l"
        isLoading={isLoading}
        footer={
          <>
            <Touchable role="link" disabled={!terms} hitSlop={8} onPress={openTerms} style={styles.terms}>
              <VynText size="xxxs">
                By proceeding I agree to give access to my Quorvel for in-app payments & agree to our
                <VynText size="xxxs" underline color="primary">
                  {' Terms & Conditions'}
                </VynText>
              </VynText>
            </Touchable>
            <VynButton text="Proceed to Pay" onPress={pay} />
          </>
        }
      >
        <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.page}>
          <StoreCard>
            <View style={styles.plan}>
              <VynStoreImage
                uri={plan.planUrl}
                width={50}
                containerStyle={styles.picture}
                contentFit="contain"
              />
              <View style={styles.texts}>
                <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
                  {plan.merchantName}
                </VynText>
                <VynText size="xxs" textAlign="left" numberOfLines={1}>
                  {plan.name}
                </VynText>
                {plan.shortDescription && (
                  <VynText
                    size="xxs"
                    fontStyle="semiBold"
                    textAlign="left"
                    numberOfLines={1}
                    color={THEME.dark_grey}
                  >
                    {plan.shortDescription}
                  </VynText>
                )}
              </View>
              <Touchable label="Choose another plan" hitSlop={10} onPress={navigation.goBack}>
                <Icon name="edit" color={THEME.waitlist_blue} />
              </Touchable>
            </View>
          </StoreCard>
          {config.showRewardSection && (
            <ToggleRewardPoints
              config={config}
              isOn={isOn}
              onToggle={() => {
                EventLogger.actionEvent({ action: 'PaywithrewardsToggle Clicked', pageName });
                setIsOn(!isOn);
              }}
            />
          )}
          <SubscriptionPaymentDetails price={plan.price} config={config} arePointsUsed={arePointsUsed} />
        </ScrollView>
        <InfoSheet
          isVisible={note !== null}
          onClose={() => {
            setNote(null);
            // `note` is still the value from the render that created this handler, so it can be
            // read after `setNote(null)`. If the result is unknown, closing the sheet leaves the
            // payment page, which keeps the customer from paying again here.
            if (note?.isOpen) navigation.replace('OrderHistory');
          }}
          icon={shownNote?.isOpen ? 'schedule' : 'error-outline'}
          isWarning
          title={shownNote?.title ?? ''}
          text={shownNote?.text}
          button={shownNote?.isOpen ? 'See My Purchases' : 'Close'}
        />
      </ScreenWithHeader>
      <InAppPayment ref={payment} onCompletionHandler={end} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  plan: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  terms: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
