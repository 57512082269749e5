/*
 * Shows a paged list of merchants with badges that filter it by category. When the page opens, it
 * loads the categories and the merchants of all categories; pressing a badge opens the merchants
 * of that category. Tapping a merchant stores its `itemNo` and then navigates to the plans. The
 * categories decide whether the whole page shows a loader or an error, while `PagedList` receives
 * the state of the merchants.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { subCategoriesOf } from '../../../shared/bills/allSubCategories';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { CategoryBadges } from '../../../ui/CategoryBadges';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import type { Merchant } from './Merchant';
import { MERCHANT_HEIGHT, MerchantCard } from './MerchantCard';
import { ALL, merchants } from './merchantQueries';
import { chooseMerchant } from './useMerchantSubscriptionStore';

const pageName = 'All Subscriptions';
/**
 * Put in front of the loaded categories. Its code is also the initial state of the page, so this
 * badge is selected at first.
 */
const all = { code: ALL, name: 'All', description: 'All' };
const subCategories = subCategoriesOf('SUBSCRIPTION');

/** Lists the merchants whose subscriptions customers can buy in the app. */
export default function AllSubscriptions() {
  const navigation = useNavigation();
  const pages = merchants.useData();
  // A failure only replaces the page while there are no categories. If `kinds` is loaded, the page
  // stays.
  const { data: kinds, hasFailed } = subCategories.useData();
  const [code, setCode] = useState(ALL);
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    subCategories.fetchIfNeeded();
    // `code` starts with `ALL` each time the page is mounted, while `merchants` lives outside the
    // component, so this keeps the badge and the list in step.
    merchants.open(ALL);
  }, []);

  const choose = ({ itemNo }: Merchant) => {
    EventLogger.actionEvent({ action: 'Merchant Plan clicked', pageName, itemNo });
    // Has to come before the navigation, because the next page gets no params that name the
    // merchant.
    chooseMerchant(itemNo);
    navigation.navigate('SubscriptionPlans');
  };
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Subscriptions"
      titleFontSize="l"
      isLoading={!kinds && !hasFailed}
      isError={!kinds && hasFailed}
      errorConfig={{
        ...ErrorEnums.DATA_NOT_AVAILABLE,
        onRetryPress() {
          subCategories.fetchIfNeeded();
          merchants.open(ALL);
        },
      }}
    >
      <View style={styles.kinds}>
        <CategoryBadges
          categories={[all, ...(kinds ?? [])]}
          titleOf={({ name, description = name }) => description}
          code={code}
          onPress={(kind) => {
            EventLogger.actionEvent({ action: 'Subscription filter clicked', pageName, code: kind.code });
            // The badge follows `code` and the list follows `merchants`, so both have to change
            // together.
            setCode(kind.code);
            merchants.open(kind.code);
          }}
        />
      </View>
      <PagedList
        // The key scrolls the list back to the top when the customer selects another category.
        key={code}
        pages={pages}
        fetchNextPage={merchants.fetchNextPage}
        what="the merchants"
        idOf={({ itemNo }) => itemNo}
        rowHeight={MERCHANT_HEIGHT}
        renderItem={({ item }) => <MerchantCard merchant={item} onPress={choose} />}
        none={<ListError description="Looks like you haven't bought anything yet" />}
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ kinds: { paddingBottom: DIMENSIONS.SPACING.r } });
