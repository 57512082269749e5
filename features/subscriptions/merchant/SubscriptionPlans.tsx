/*
 * Shows the plans of the merchant in the store, lets the customer select one and passes it to the
 * payment page. The selection is an index into the loaded plans, and the cards report their
 * positions into a ref that the scroll effect reads. Both ways to buy, the footer button and the
 * benefits modal, go through `buy`, which stores the plan before it navigates.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { BenefitsModal } from './BenefitsModal';
import type { MerchantPlan } from './Merchant';
import { MerchantPlanCard } from './MerchantPlanCard';
import { merchantPlans } from './merchantQueries';
import { choosePlan, useMerchantSubscriptionStore } from './useMerchantSubscriptionStore';

export default function SubscriptionPlans() {
  const itemNo = useMerchantSubscriptionStore((state) => state.itemNo);
  // The key gives each merchant its own `Plans`, because the selected index and the card positions
  // mean nothing for another merchant's list.
  return itemNo ? <Plans key={itemNo} itemNo={itemNo} /> : <Redirect to="AllSubscriptions" />;
}

/**
 * Delay before the page scrolls to the selected plan, in milliseconds. The plan's card first has to get its new height.
 */
const SCROLL_DELAY_MS = 200;
/** Space above the selected plan after the page has scrolled to it, in points. */
const ABOVE = 100;

function Plans({ itemNo }: { itemNo: string }) {
  const navigation = useNavigation();
  // `merchantPlans` is memoized by `itemNo`, so this is the same object in each render. A new
  // object per render would run the effect below again and refetch endlessly.
  const query = merchantPlans(itemNo);
  const { data: merchant, hasFailed } = query.useData();
  const [selected, setSelected] = useState(0);
  const [shown, setShown] = useState<MerchantPlan | null>(null);
  const list = useRef<ScrollView>(null);
  // Positions of the cards by index. A ref, because layout reports arrive often and needn't render
  // the page.
  const tops = useRef<number[]>([]);
  // Stays false until the customer presses a card. The effect below also runs on mount, and
  // without this flag the page would scroll by itself when it opens.
  const hasChosen = useRef(false);
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'Subscription Plans' });
    // Refetches the plans, because their prices may have changed.
    query.forget();
    query.fetchIfNeeded();
  }, [query]);
  useEffect(() => {
    if (!hasChosen.current) return;
    // With a card at 500 the page scrolls to 400; with a card at 60 it stays at 0 instead of a
    // negative position. The position is read when the timer fires, so it includes the layout
    // after the cards changed height.
    const timer = setTimeout(
      () => list.current?.scrollTo({ y: Math.max(0, (tops.current[selected] ?? 0) - ABOVE), animated: true }),
      SCROLL_DELAY_MS,
    );
    // If another card is pressed within the delay, only the last one is scrolled to. Also stops
    // the timer when the page closes.
    return () => clearTimeout(timer);
  }, [selected]);

  const buy = (plan: MerchantPlan) => {
    setShown(null);
    // `choosePlan` has to run first, because the payment page redirects if the store holds no
    // plan. It returns false for a plan without a price, and the customer then stays here.
    if (merchant && choosePlan(itemNo, merchant, plan)) navigation.navigate('SubscriptionPayment');
  };
  // Undefined until the plans are loaded, which also hides the footer button.
  const plan = merchant?.plans[selected];
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Subscription Plans"
      titleFontSize="l"
      isLoading={!merchant && !hasFailed}
      isError={!merchant && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded }}
      footer={
        plan !== undefined && (
          <VynButton
            text="Buy Now"
            type={plan.price === undefined ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            onPress={() => buy(plan)}
          />
        )
      }
    >
      {merchant && (
        <ScrollView
          ref={list}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <VynStoreImage
            uri={merchant.iconUrl}
            width={96}
            containerStyle={styles.picture}
            contentFit="contain"
          />
          <VynText size="m" fontStyle="bold" style={styles.name}>
            {merchant.name}
          </VynText>
          <SectionTitle title="Choose Plan" />
          {merchant.plans.map((each, index) => (
            <MerchantPlanCard
              key={`${index} ${each.name}`}
              plan={each}
              isSelected={index === selected}
              onTop={(top) => {
                tops.current[index] = top;
              }}
              onSelect={() => {
                hasChosen.current = true;
                // Pressing the selected card again leaves the index unchanged, so the effect
                // doesn't run and the page doesn't scroll.
                setSelected(index);
                EventLogger.actionEvent({
                  action: 'Merchant Plan card clicked',
                  index,
                  pageName: 'SubscriptionPlans',
                });
              }}
              onViewAll={() => setShown(each)}
            />
          ))}
        </ScrollView>
      )}
      <BenefitsModal plan={shown} close={() => setShown(null)} onBuy={buy} />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  picture: { width: 96, height: 96, alignSelf: 'center' },
  name: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
