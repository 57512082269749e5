/*
 * Configures `PurchasePage` for gift cards: the voucher page after a successful purchase, "Try
 * Again" after a failure, and otherwise links to more gift cards and to the purchases.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { OrderSuccessStatus } from './OrderSuccessStatus';
import { PurchasePage } from './PurchasePage';

/** Shows whether the payment of a gift card was successful. */
export default function VoucherOrderStatus() {
  const navigation = useNavigation();
  // Opens the list without selecting its tab for bills. `returnScreen` makes Back lead from there
  // to the store, not to this status page again.
  const openPurchases = () =>
    navigation.navigate('OrderHistory', { isBillsSelected: false, returnScreen: 'Store' });
  return (
    <PurchasePage
      name="VoucherOrderStatus"
      service="STORE"
      bought={(details, onBack) => <OrderSuccessStatus details={details} onBack={onBack} />}
      footer={(isFailure, onBack) =>
        isFailure ? (
          <VynButton text="Try Again" onPress={onBack} />
        ) : (
          <>
            <VynButton text="Explore More" onPress={() => navigation.navigate('VynStoreVouchers')} />
            <VynButton text="My Purchases" {...tinted} onPress={openPurchases} />
          </>
        )
      }
    />
  );
}
