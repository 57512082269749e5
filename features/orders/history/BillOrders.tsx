/*
 * Lists bills and recharges page by page, with badges above the list that filter it by type. The
 * list and the types live in shared queries outside the component, and a press on a badge reopens
 * the list with another filter. The selected badge is read back from the list's current question,
 * so there is no second copy of the selection to keep in step. Each row opens the details of its
 * order.
 */
import { memo, useEffect } from 'react';
import { getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { allSubCategories } from '../../../shared/bills/allSubCategories';
import { BBPS_NAV_PARAMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { shortenText } from '../../../shared/bills/shortenText';
import { billStateOf } from '../../../shared/orders/bill/orderSummary';
import type { Order } from '../../../shared/orders/Order';
import { billOrders } from '../../../shared/orders/orderLists';
import { CategoryBadges } from '../../../ui/CategoryBadges';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { ORDER_CARD_HEIGHT, OrderCard } from '../OrderCard';
import { ALL } from './historyTags';

const pageName = 'orderHistory';
/**
 * The badge that removes the filter. Its code exists only for the badges: `choose` turns it into
 * undefined before the list is opened. An entry with the same code is filtered out of the fetched
 * types, so that the badge and its key don't appear twice.
 */
const allBills = { code: ALL, name: 'All', category: 'BBPS' };

/** Lists the paid bills and recharges. `subCategory` is the type of bill that is selected first. */
export function BillOrders({ subCategory }: { subCategory?: string }) {
  const pages = billOrders.useData();
  // Undefined until the types have arrived. The badges are left out until then, but the list
  // doesn't wait for them.
  const kinds = allSubCategories.useData((query) => query.data);
  // Opens the list with the type from the props. Undefined stands for all types, as it does in
  // `choose`.
  billOrders.useOpen({ subCategory });
  // Runs once per mount because of the empty dependency list. `void` keeps the promise from being
  // returned to React as a cleanup function.
  useEffect(() => void allSubCategories.fetchIfNeeded(), []);

  // For the "All" badge this opens the list with `subCategory` undefined and `category` "BBPS";
  // other badges pass their own code and category. The events log the badge's code unchanged, so
  // "All" can be told apart in them.
  const choose = ({ code, category }: { code: string; category?: string }) => {
    EventLogger.actionEvent({ action: 'SKU_Toggle', pageName, subCategory: code });
    billOrders.open({ subCategory: code === ALL ? undefined : code, category });
    EventLogger.pageEvent({ pageName, subCategory: code });
  };
  // `rowHeight` takes the constant that is exported beside OrderCard, so a new card height has to
  // be made there to reach the list as well.
  return (
    <PagedList<Order>
      pages={pages}
      fetchNextPage={billOrders.fetchNextPage}
      what="your bills"
      idOf={({ orderNo }) => orderNo}
      rowHeight={ORDER_CARD_HEIGHT}
      renderItem={({ item }) => <HistoryCard order={item} />}
      header={
        <>
          {kinds && (
            <CategoryBadges
              categories={[allBills, ...kinds.filter(({ code }) => code !== ALL)]}
              titleOf={({ name }) => name}
              code={pages.question?.subCategory ?? ALL}
              onPress={choose}
            />
          )}
          <ItemSeparator height={16} />
        </>
      }
      none={
        <ListError
          header="No bills or recharges found"
          description="When you pay a bill or do a recharge, you’ll see it here."
        />
      }
    />
  );
}

/**
 * Memoized so that a row is skipped when the list renders again with the same order object. A new
 * object for the same order still renders the row.
 */
const HistoryCard = memo(function HistoryCard({ order }: { order: Order }) {
  const navigation = useNavigation();
  const { orderNo, itemIconUrl, netAmount, createdAt, billHistoryDetails } = order;
  // An order without bill details gives four undefined values here, and the row's name then falls
  // back to "Order" and the order number.
  const { name, billerName, mobileNumber, identifier } = billHistoryDetails ?? {};
  const { title, tone } = billStateOf(order);
  const open = () => {
    EventLogger.actionEvent({ action: 'BillsHistoryCard_Clicked', pageName: 'OrderHistory', orderNo });
    navigation.navigate('VoucherOrderDetails', {
      orderNo,
      kind: BBPS_NAV_PARAMS.MobRechargePrePaid,
      returnScreen: 'OrderHistory',
    });
  };
  // The biller appears in `about` only if `name` already fills the title. Name "Home", biller
  // "City Power" and identifier "123" give the title "Home" and "City Power · 123" below. Without
  // a name, "City Power" becomes the title and only "123" remains. A mobile number takes
  // precedence over the identifier.
  return (
    <OrderCard
      iconUrl={itemIconUrl}
      tag={title}
      tone={tone}
      name={shortenText(name ?? billerName ?? `Order ${orderNo}`, 18, 15)}
      amount={netAmount}
      about={[name && billerName && shortenText(billerName, 18, 15), mobileNumber ?? identifier]
        .filter(Boolean)
        .join(' · ')}
      date={createdAt === undefined ? '' : getFormattedDate({ date: createdAt, format: 'Do MMM YY' })}
      onPress={open}
    />
  );
});
