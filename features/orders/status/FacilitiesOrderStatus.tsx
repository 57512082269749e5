/*
 * Configures `PurchasePage` for home-service plans and leaves loading, status and Back to it.
 * `PurchasePage` calls `bought` once the plan's details are loaded, and otherwise `footer`, whose
 * flag chooses between trying again and opening the list of plans.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { FacilitiesOrderSuccessStatus } from './FacilitiesOrderSuccessStatus';
import { OneAssistLogo } from './OneAssistLogo';
import { PurchasePage } from './PurchasePage';

/**
 * Serves both as the route whose parameters `PurchasePage` reads and as the page name in the
 * logged events, so it must match the key in `ordersRoutes`.
 */
const pageName = 'FacilitiesOrderStatus';

/** Opens after the payment of a home-service plan and shows whether the payment was successful. */
export default function FacilitiesOrderStatus() {
  const navigation = useNavigation();
  // Returns a press handler that logs the action before it leaves the page. For "Try Again", `go`
  // is the page's `onBack`.
  const lead = (action: 'RETRY' | 'CONTINUE', go: () => void) => () => {
    VynStoreEvent.logAction({ pageName, action });
    go();
  };
  return (
    <PurchasePage
      name={pageName}
      service="FACILITIES"
      bought={(details, onBack) => <FacilitiesOrderSuccessStatus details={details} onBack={onBack} />}
      footer={(isFailure, onBack) => (
        <>
          {isFailure ? (
            <VynButton text="Try Again" onPress={lead('RETRY', onBack)} />
          ) : (
            <VynButton
              text="My Plans"
              onPress={lead('CONTINUE', () => navigation.navigate('FacilitiesOrderHistory'))}
            />
          )}
          <OneAssistLogo />
        </>
      )}
    />
  );
}
