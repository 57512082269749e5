import { NavigationService } from '../../../core/navigation/NavigationService';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { btnTypes } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { Screen } from '../../../ui/Screen';
import { VynLoader } from '../../../ui/VynLoader';

/**
 * Waits after a consent until the backend has processed it, then opens the balances. Returns to the previous page if
 * that fails.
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
        // Closes this page first, because the list of accounts may already be open below it.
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
