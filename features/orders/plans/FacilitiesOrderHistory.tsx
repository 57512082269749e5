/*
 * Splits the loaded plans in two: the first row goes into the header of the list as the large,
 * active plan, and the other rows form the list below it. The rows come from the `planOrders`
 * query, which `useOpen` opens and `fetchNextPage` extends. The split takes the rows in the order
 * in which they arrive and doesn't sort them.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import type { Order } from '../../../shared/orders/Order';
import { planOrders } from '../../../shared/orders/orderLists';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { ORDER_CARD_HEIGHT } from '../OrderCard';
import { HomeServiceOrder } from './HomeServiceOrder';

/** Lists the customer's home-service plans. The newest plan is at the top, with buttons to use or renew the plan. */
export default function FacilitiesOrderHistory() {
  const navigation = useNavigation();
  // The back button opens the store by default, because most customers come here after buying a plan.
  const goBack = useReturnToScreen(useParams('FacilitiesOrderHistory')?.returnScreen, 'Store');
  const pages = planOrders.useData();
  planOrders.useOpen('all');
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName: 'FacilitiesOrderHistory' }));
  // For the rows A, B and C, `active` is A and `earlier` is [B, C]. Before anything is loaded,
  // `active` is undefined and `earlier` is empty.
  const [active, ...earlier] = pages.rows ?? [];
  // `pages.rows && earlier` leaves missing rows missing, so that a list that isn't loaded yet
  // differs from an empty one. With a single plan, `earlier` is empty although the customer has a
  // plan. `none` is then a blank view, because the text about having no plan would otherwise stand
  // below that plan.
  return (
    <ScreenWithHeader navigation={navigation} title="My Plans" onBackPress={goBack}>
      <PagedList<Order>
        pages={{ ...pages, rows: pages.rows && earlier }}
        fetchNextPage={planOrders.fetchNextPage}
        what="your plans"
        idOf={({ orderNo }) => orderNo}
        rowHeight={ORDER_CARD_HEIGHT}
        renderItem={({ item }) => <HomeServiceOrder item={item} />}
        header={
          <View style={styles.head}>
            {active && <HomeServiceOrder item={active} isFacilitiesActive />}
            {earlier.length > 0 && <SectionTitle title="Past plans" />}
          </View>
        }
        none={
          active ? (
            <View />
          ) : (
            <ListError
              header="You have no home-service plan yet"
              description="When you buy a plan, you’ll see it here."
            />
          )
        }
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  head: { gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.r },
});
