import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { TopTabs } from '../../../ui/navigation/TopTabs';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { BillOrders } from './BillOrders';
import { StoreOrders } from './StoreOrders';

const tabs = [
  { name: 'store', label: 'Store' },
  { name: 'bills', label: 'Bills & Recharges' },
] as const;
type Tab = (typeof tabs)[number]['name'];

/** Lists all purchases of the customer, in one tab for the store and one for bills. */
export default function OrderHistory() {
  const navigation = useNavigation();
  const { isBillsSelected = false, subCategory, returnScreen } = useParams('OrderHistory') ?? {};
  const goBack = useReturnToScreen(returnScreen);
  const wanted: Tab = isBillsSelected ? 'bills' : 'store';
  const [shown, setShown] = useState(wanted);
  const [seen, setSeen] = useState<readonly Tab[]>([wanted]);
  const show = (tab: Tab) => {
    setShown(tab);
    setSeen((before) => (before.includes(tab) ? before : [...before, tab]));
  };
  // Selects the other tab if a link for that tab arrives while this page is open.
  useEffect(() => show(wanted), [wanted]);
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName: 'OrderHistory' }));
  // Subscribes only to start polling the orders that were pending when the app was closed. The returned value isn't
  // needed.
  openOrders.useData(() => false);

  return (
    <ScreenWithHeader navigation={navigation} title="My Purchases" paddingBottom={false} onBackPress={goBack}>
      <TopTabs tabs={tabs} selected={shown} onSelect={show} />
      {/*
       * Hides the list of the other tab instead of unmounting it, so that the list keeps its scroll position and isn't
       * loaded again.
       */}
      {seen.map((tab) => (
        <View key={tab} style={tab === shown ? styles.shown : styles.hidden}>
          {tab === 'store' ? <StoreOrders /> : <BillOrders key={subCategory} subCategory={subCategory} />}
        </View>
      ))}
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
