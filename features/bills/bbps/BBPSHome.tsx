/*
 * Lets the customer pick a biller of one category, with past bills of that category above the
 * list. The category comes from the navigation params and must be a known code. Each focus starts
 * a new bill and asks for the page's data; choosing a biller starts the bill again with that
 * biller and opens the form, which reads it from the shared store.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { BBPS_CATEGORY_ENUMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { recentBills } from '../../../shared/bills/pastBills';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { SectionTitle } from '../../../ui/SectionTitle';
import { THEME } from '../../../ui/theme/THEME';
import { BillerList, useBillers } from '../BillerList';
import { BillPage } from '../BillPage';
import { BillCard } from '../past/BillCard';
import type { ListedBiller } from './billers';
import { billCategories } from './categories';
import { startBill } from './useBBPSStore';

const pageName = 'BBPSHome';

export default function BBPSHome() {
  const { subCategory = '' } = useParams('BBPSHome') ?? {};
  // The code can come from a link, so it is checked first. `Object.hasOwn` also rejects inherited
  // names such as 'toString', which the `in` operator would accept.
  if (!Object.hasOwn(BBPS_CATEGORY_ENUMS, subCategory)) return <Redirect backTo="BBPSEntry" />;
  // The key resets the page if a link opens another category on the same page.
  return <Category key={subCategory} subCategory={subCategory} />;
}

function Category({ subCategory }: { subCategory: string }) {
  const navigation = useNavigation();
  const { billers, failure, refresh } = useBillers(subCategory);
  // Past bills and categories are extras: only the billers' query feeds `failure`, so the list
  // still works if these two can't be loaded.
  const past = recentBills(subCategory).useData((query) => query.data);
  const categories = billCategories.useData((query) => query.data);
  // Used only for the title, which is 'Bill Payments' until the categories have loaded or if none
  // has this code.
  const category = categories?.flatMap((each) => each.categories).find(({ code }) => code === subCategory);
  useEffect(() => EventLogger.pageEvent({ pageName, subCategory }), [subCategory]);
  // Also runs when the customer comes back from the form, so the bill is started again without a
  // biller.
  useFocusEffect(() => {
    startBill({ subCategory });
    refresh();
    recentBills(subCategory).fetchIfNeeded();
    billCategories.fetchIfNeeded();
  });

  // The stable identity lets the memoized rows skip rendering while the customer types in the
  // search field.
  const choose = useStableCallback(({ billerId, billerName, itemIconUrl }: ListedBiller) => {
    // Must come before the navigation, because `BBPSForm` redirects if the store has no biller.
    // Only three fields are copied, so other data of the listed biller stays out of the store.
    startBill({ subCategory, customerDataPayload: { billerId, billerName, itemIconUrl } });
    navigation.navigate('BBPSForm');
    EventLogger.actionEvent({
      action: 'Provider_Selected',
      pageName,
      subCategoryName: subCategory,
      skuId: billerId,
    });
  });
  return (
    <BillPage
      title={category?.name ?? 'Bill Payments'}
      {...failure}
      right={<Icon name="history" color={THEME.text_white} />}
      rightLabel="Bills you have paid"
      onRightPress={() =>
        navigation.navigate('OrderHistory', { returnScreen: pageName, isBillsSelected: true, subCategory })
      }
    >
      <BillerList
        billers={billers}
        label="Search by name"
        header={
          <>
            <BillCard bills={past} />
            <SectionTitle title="Who do you want to pay?" />
          </>
        }
        onPress={choose}
      />
    </BillPage>
  );
}
