/*
 * Shows a home-service plan in one of two forms: a panel with buttons for the active plan, or an
 * ordinary order card for an earlier one. In both, the state from `stateByTag` decides what
 * appears: the buttons and the band in the panel, the tag on the card. A press is logged first,
 * under the name of the current route, and then navigates.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import { orderStates, stateByTag } from '../../../shared/orders/orderStates';
import { Product } from '../../../shared/store/Product';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { OrderCard } from '../OrderCard';
import { purchaseDay } from '../purchaseDay';
import { PlanBand } from './PlanBand';
import { buttonTexts, getOrderListButtons, type PlanButton } from './planLooks';

interface HomeServiceOrderProps {
  item: Order;
  /** True for the newest plan, which has buttons such as "Schedule". */
  isFacilitiesActive?: boolean;
}

/**
 * The list passes a new `renderItem` function at each render, so without `memo` the rows would
 * render again even if their order is the same object.
 */
export const HomeServiceOrder = memo(function HomeServiceOrder({
  item,
  isFacilitiesActive = false,
}: HomeServiceOrderProps) {
  return isFacilitiesActive ? <HomeServiceActiveOrder item={item} /> : <HomeServiceOrderCard item={item} />;
});

function HomeServiceActiveOrder({ item }: { item: Order }) {
  const navigation = useNavigation();
  // 'DETAILS' opens the order and needs its number, while the other buttons open the product and
  // need its `itemNo`. They also pass the current route as the screen to return to. The final
  // `else` takes whatever isn't 'DETAILS' or 'SCHEDULE', so a new kind of `PlanButton` would open
  // the stories unless it gets a branch of its own.
  const press = (button: PlanButton) => {
    const pageName = navigation.currentRouteName ?? '';
    VynStoreEvent.logAction({ action: button, pageName, bannerType: 'HomeServiceActiveOrder' });
    const { itemNo = '', orderNo } = item;
    const { HOMESERVICE } = Product.productTypes;
    if (button === 'DETAILS') navigation.navigate('FacilitiesOrderDetails', { orderNo });
    else if (button === 'SCHEDULE') navigation.navigate('HomeService', { itemNo, returnScreen: pageName });
    else
      navigation.navigate('VynStoreStories', {
        itemNo,
        storyType: HOMESERVICE,
        returnScreen: pageName,
        ignoreHistory: true,
      });
  };
  // The buttons keep the order of `getOrderListButtons`, and the first one is tinted; spreading
  // `false` adds no props to the others. The button's name is also its key, so the same button
  // must not occur twice.
  return (
    <View style={styles.card}>
      <PlanBand order={item} />
      <View style={styles.buttons}>
        {getOrderListButtons(stateByTag(item)).map((button, index) => (
          <VynButton
            key={button}
            text={buttonTexts[button]}
            {...(index === 0 && tinted)}
            width="auto"
            minWidth={110}
            height={40}
            onPress={() => press(button)}
          />
        ))}
      </View>
    </View>
  );
}

function HomeServiceOrderCard({ item }: { item: Order }) {
  const navigation = useNavigation();
  const { tag, tone } = orderStates[stateByTag(item)];
  const open = () => {
    VynStoreEvent.logAction({
      action: 'HomeServiceOrderBannerClicked',
      pageName: navigation.currentRouteName ?? '',
      bannerType: 'HomeServiceOrder',
    });
    navigation.navigate('FacilitiesOrderDetails', { orderNo: item.orderNo });
  };
  return (
    <OrderCard
      iconUrl={item.itemIconUrl}
      tag={tag}
      tone={tone}
      name={item.itemName ?? 'Home-service plan'}
      amount={item.netAmount}
      date={purchaseDay(item)}
      onPress={open}
    />
  );
}

/**
 * `overflow` cuts off the coloured band at the edge of the panel, and `flexWrap` moves buttons to
 * a second row if they don't fit side by side.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', overflow: 'hidden' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.xs,
  },
});
