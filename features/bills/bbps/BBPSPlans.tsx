/*
 * Lists the plans of the chosen biller and turns the selected one into the bill data that would
 * otherwise come from a bill request. The biller and the category are read from the shared store,
 * so they must be set before the page opens. Selecting a plan writes its price and ids to the
 * store and then opens the payment page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type Biller, billPaymentType } from '../../../shared/bills/Bill';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { shortenText } from '../../../shared/bills/shortenText';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { ListError } from '../../../ui/placeholders/ListError';
import { Redirect } from '../../../ui/Redirect';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynLoader } from '../../../ui/VynLoader';
import { BILLER_ROW, BillerRow } from '../BillerRow';
import { BillPage } from '../BillPage';
import { type BillerPlan, billerPlans } from './billers';
import { useBBPSStore } from './useBBPSStore';

const pageName = 'BBPSPlans';

/** Shows the plans of a prepaid biller, which sends no bills. */
export default function BBPSPlans() {
  const { customerDataPayload: biller, subCategory } = useBBPSStore();
  // Without a chosen biller there is nothing to load, so the customer is sent back to the entry
  // page.
  if (!biller || !subCategory) return <Redirect backTo="BBPSEntry" />;
  // Another biller gets a newly mounted list, which doesn't keep the old scroll position.
  return <Plans key={biller.billerId} biller={biller} subCategory={subCategory} />;
}

function Plans({ biller, subCategory }: { biller: Biller; subCategory: string }) {
  const navigation = useNavigation();
  const query = billerPlans({ billerId: biller.billerId, subCategory });
  const { data: plans, hasFailed } = query.useData();
  // Logs the page view and loads the plans once per query object, so `billerPlans` has to return
  // the same object while the biller and category stay the same.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    query.fetchIfNeeded();
  }, [query]);

  // Rows are memoized, so the handler keeps its identity between renders. `billerId` is the one
  // given by the plan, while the biller's name comes from the store.
  const choose = useStableCallback(({ planId, billerId, amountInRupees: amount, name }: BillerPlan) => {
    EventLogger.actionEvent({ action: 'Plan_Selected', pageName, planName: name, planId, billerId, amount });
    const additionalParams = { Plan: name };
    // The customer can't change the price, hence EXACT. A plan named 'Gold' for ₹299 gives the
    // amount 299 and the details { Plan: 'Gold' }. A plan without a name gives empty details, so
    // no blank line is listed, but `additionalParams` still contains the `Plan` key.
    useBBPSStore.setState({
      billFetchData: {
        billFetchInfo: { amount, billerId, planId, billerName: biller.billerName, additionalParams },
        amountExactness: billPaymentType.EXACT,
        details: name ? additionalParams : {},
      },
    });
    // Comes after the store update, so the payment page finds the plan's data on its first render.
    navigation.navigate('BBPSPayment');
  });
  // An empty list and missing data are different cases: an empty list shows 'No plans available',
  // undefined shows the loader, and undefined after a failure shows the error page with a retry.
  return (
    <BillPage
      title={shortenText(biller.billerName, 24, 22) || 'Select Plan'}
      onBackPress={() => {
        EventLogger.actionEvent({ action: 'backPressed', pageName });
        navigation.goBack();
        // By the convention of React Native's `BackHandler`, true means that the press has been
        // handled. `goBack` has already run, so a second step back isn't wanted.
        return true;
      }}
      isError={!plans && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded }}
    >
      {plans ? (
        <VynList
          data={plans}
          rowHeight={BILLER_ROW}
          keyExtractor={({ planId }) => planId}
          ListHeaderComponent={
            <View style={styles.title}>
              <SectionTitle title="Select your plan" />
            </View>
          }
          ListEmptyComponent={
            <ListError
              header="No plans available"
              description="There are no plans right now. Please try again later."
            />
          }
          renderItem={({ item }) => (
            <BillerRow
              item={item}
              name={`${item.name} (₹${item.amountInRupees})`.trim()}
              iconUrl={biller.itemIconUrl}
              onPress={choose}
            />
          )}
        />
      ) : (
        <VynLoader />
      )}
    </BillPage>
  );
}

const styles = StyleSheet.create({ title: { paddingVertical: DIMENSIONS.SPACING.r } });
