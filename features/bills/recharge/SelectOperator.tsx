import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BBPS_CATEGORY_ENUMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { useBillers } from '../BillerList';
import { BillerRow } from '../BillerRow';
import { BillPage } from '../BillPage';
import type { ListedBiller } from '../bbps/billers';
import { correct, fetchOperatorAndCircle, useRechargePlansStore } from './useRechargePlansStore';

/** Known prepaid operators, the most used first. */
const names = [
  'Jio Prepaid',
  'Airtel Prepaid',
  'BSNL Prepaid',
  'Vi Prepaid',
  'MTNL Mumbai Prepaid',
  'MTNL Delhi Prepaid',
];

/**
 * Returns the position of an operator in `names`. Operators that aren't in `names` come last, in the order of the
 * backend.
 */
function placeOf({ billerName }: ListedBiller): number {
  const place = names.indexOf(billerName);
  return place < 0 ? names.length : place;
}

/** Asks for the mobile operator of a prepaid number. */
export default function SelectOperator() {
  const navigation = useNavigation();
  const { billers, failure, refresh } = useBillers(BBPS_CATEGORY_ENUMS.MOBILE_PREPAID);
  useEffect(() => void refresh(), [refresh]);

  const choose = ({ billerId, billerName, itemIconUrl, operatorCode }: ListedBiller) => {
    const { fault, operatorData } = useRechargePlansStore.getState();
    correct({ billerId, operatorName: billerName, itemIconUrl, operatorCode });
    // If the plans couldn't be loaded, the telecom circle may be unknown or wrong too. The customer must then select
    // it.
    if (fault === 'OPERATOR_ERROR' || !operatorData?.circleRefID) return navigation.navigate('SelectCircle');
    fetchOperatorAndCircle();
    navigation.navigate('SelectPlans');
  };
  return (
    <BillPage title="Network Operator" {...failure}>
      {billers ? (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.title}>
            <SectionTitle title="Select Network Operator" />
          </View>
          {[...billers]
            .sort((one, other) => placeOf(one) - placeOf(other))
            .map((operator) => (
              <BillerRow
                key={operator.billerId}
                item={operator}
                name={operator.billerName || 'Name not available'}
                iconUrl={operator.itemIconUrl}
                onPress={choose}
              />
            ))}
        </ScrollView>
      ) : (
        <VynLoader />
      )}
    </BillPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: DIMENSIONS.SPACING.l },
  title: { paddingBottom: DIMENSIONS.SPACING.sm },
});
