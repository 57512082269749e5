/*
 * Connects the shared UPI ID check to one landlord. payeeCheck supplies the logging, the lookup of
 * stored accounts and the refetch, while this page adds the title and the navigation.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UpiIdCheck } from '../../../shared/bank-verification/checks/UpiIdCheck';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { payeeCheck } from './payeeCheck';

/** Asks for the UPI ID that receives the landlord's rent, and verifies it. */
export default function AccountUpi() {
  return <ForLandlord page={LandlordUpiId} />;
}

function LandlordUpiId({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  // Continuing and leaving both lead to the dashboard.
  const goOn = () => navigation.navigate('RentDashboard');
  return (
    <UpiIdCheck
      {...payeeCheck(id, 'RentUpi')}
      title="Enter Landlord’s UPI ID"
      onContinue={goOn}
      onLeave={goOn}
    />
  );
}
