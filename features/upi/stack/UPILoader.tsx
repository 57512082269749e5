import { useEffect } from 'react';
import { objectAt } from '../../../core/helpers/lookups';
import type { Routes } from '../../../core/navigation/Routes';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { replaceVpaAccounts, vpaAccountsIn } from '../../../shared/upi/bridge/linkedAccounts';
import { dashboardActions, processTypes } from '../../../shared/upi/bridge/upiEnums';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

type Request = Pick<NonNullable<Routes['UPILoader']>, 'status' | 'processType'>;
type Way = (navigation: ScreenNavigation, request: Request) => void;

const openSdkPage: Way = (navigation, { processType }) =>
  navigation.replace('UPIManagement', { processType });

/** Functions that open the page or start the action for each process type. */
const ways: Readonly<Record<string, Way>> = {
  [processTypes.SETUP]: (navigation, request) => navigation.replace('Setup', request),
  [processTypes.MANAGEMENT]: openSdkPage,
  [processTypes.SCAN_AND_PAY]: openSdkPage,
  [processTypes.UI_SEND_MONEY]: openSdkPage,
  [processTypes.PENDING_TRANSACTIONS]: (navigation) => navigation.replace('UPICollectRequests'),
  [processTypes.UI_UPI_TRANSACTION_HISTORY]: (navigation) => navigation.navigate('UPITransactionList'),
  // The payment page needs no parameters, because it reads the payment from its store.
  [processTypes.INTENT]: (navigation) => navigation.replace('UPIPayment'),
  [processTypes.LINK_RUPAY]: (navigation) => navigation.replace('LinkRupay'),
  // First returns to the page where the customer opened UPI, because the sheet with the account balance opens above
  // that page.
  [dashboardActions.CHECK_BALANCE]: (navigation, { processType }) => {
    returnFromUpi(navigation);
    useUpiManagement.getState().onActionButtonPress(processType);
  },
};

/** Opens the page for a UPI request, or the setup if UPI isn't ready on this phone. */
export default function UPILoader() {
  const navigation = useNavigation();
  const { status = '', processType = '', data } = useParams('UPILoader') ?? {};

  useEffect(() => {
    const accounts = vpaAccountsIn(objectAt('payload', data));
    if (accounts) replaceVpaAccounts(accounts);
    if (!Object.hasOwn(ways, processType)) return returnFromUpi(navigation);
    const way = status === 'LINKED' ? processType : processTypes.SETUP;
    ways[way](navigation, { status, processType });
  }, [navigation, status, processType, data]);

  const goBack = () => {
    returnFromUpi(navigation);
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={goBack}
    >
      <VynLoader />
    </Screen>
  );
}
