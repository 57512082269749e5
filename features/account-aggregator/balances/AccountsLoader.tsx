import { NavigationService } from '../../../core/navigation/NavigationService';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { btnTypes } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { Screen } from '../../../ui/Screen';
import { VynLoader } from '../../../ui/VynLoader';

/**
 * Waits until the backend has processed the customer's consent, then opens the balances. If that fails, returns to the
 * page `returnScreen`.
 */
export default function AccountsLoader() {
  const navigation = useNavigation();
  const { btnType, returnScreen = 'HomeScreen' } = useParams('AccountsLoader') ?? {};
  const goBack = () => navigation.navigate(returnScreen);

  useFocusEffect(() => {
    if (btnType !== btnTypes.AFTER_CONSENT) return goBack();
    let isInFront = true;
    trackStatus
      .ensureData()
      .catch(() => undefined)
      .then((status) => {
        if (!isInFront) return;
        if (status !== 'ACCOUNTS' && status !== 'PENDING') return goBack();
        // Closes this page before opening the list of accounts, because the list may already be open below it.
        navigation.leave();
        new NavigationService().navigate('AccountList', { showPendingBar: status === 'PENDING' });
      });
    return () => {
      isInFront = false;
    };
  });
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => {
        goBack();
        return true;
      }}
    >
      <VynLoader />
    </Screen>
  );
}
