import { useNavigation } from '../../../core/navigation/useNavigation';
import { UpiIdCheck } from '../../../shared/bank-verification/checks/UpiIdCheck';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { payeeCheck } from './payeeCheck';

/** The UPI ID to which a landlord's rent will go. */
export default function AccountUpi() {
  return <ForLandlord page={LandlordUpiId} />;
}

function LandlordUpiId({ id }: LandlordPageProps) {
  const navigation = useNavigation();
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
