/*
 * Shows the deals from `useTickingDealStore` in a looping pager, with a button for past deals
 * beside the title. The component only reads the list and doesn't load it. A press on a card
 * passes the deal to the details screen through the same store, not through navigation parameters.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { TickingDealCard } from '../../../shared/banners/carousel/cards/TickingDealCard';
import { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import type { TickingDeal } from '../../../shared/rewards/deals/TickingDeal';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { LoopingPager, type LoopingPagerHandle } from '../../../ui/LoopingPager';
import { THEME } from '../../../ui/theme/THEME';
import { NewBadge } from './NewBadge';
import { OffersSection } from './OffersSection';

const pageName = 'OffersScreen';

/** Shows merchant offers that are only available for a short time. */
export function TickingDeals({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const deals = useTickingDealStore((state) => state.tickingDealsOffers);
  const pager = useRef<LoopingPagerHandle>(null);
  // Returns to the first deal each time the tab gets the focus. The pager isn't mounted while
  // there are no deals, so the ref can be null here.
  useFocusEffect(() => pager.current?.toFirst());
  // Must stay below the hooks, which have to run on each render, even without deals.
  if (deals.length === 0) return null;

  // Opens the activity history with its archive tab selected.
  const openHistory = () => {
    EventLogger.actionEvent({ action: 'click_activity_history_ticking_deal', pageName });
    navigation.navigate('ActivityHistory', { selectedIndex: ActivityHistoryTabsEnums.Archive });
  };
  const open = (deal: TickingDeal) => {
    // Has to happen before `navigate`, because `DealDetails` is opened without parameters and the
    // chosen deal is only in the store.
    useTickingDealStore.getState().setCurrentDeal(deal);
    // A deal without `isActive` is logged with the status `false`.
    EventLogger.actionEvent({
      action: 'tickingDealBanner',
      pageName,
      offerUUID: deal.offerUuid,
      enterpriseId: deal.enterpriseId,
      status: deal.isActive ?? false,
      category: deal.categoryCode,
      slot: deal.slot,
    });
    navigation.navigate('DealDetails');
  };
  return (
    <View>
      <OffersSection
        title="Ticking Deals"
        badge={remoteConfigValues.newTickingDealsBadge && <NewBadge />}
        end={
          <Touchable label="Past deals" onPress={openHistory} style={styles.history}>
            <Icon name="history" color={THEME.bg_button} />
          </Touchable>
        }
      >
        <LoopingPager
          ref={pager}
          data={deals}
          renderItem={(deal, index) => <TickingDealCard data={deal} index={index} pressAction={open} />}
        />
      </OffersSection>
    </View>
  );
}

/**
 * The height of 28 equals the minimum height of the title row in `OffersSection`, so the button
 * doesn't make the row taller. The icon is aligned to the right edge of the wider touch area,
 * which puts it in line with the section's edge.
 */
const styles = StyleSheet.create({
  history: { width: MIN_TOUCH_SIZE, height: 28, alignItems: 'flex-end', justifyContent: 'center' },
});
