/*
 * Connects the shared bank account check to one landlord. It differs from the UPI page in the
 * check it renders and in the page name "RentIfsc", under which payeeCheck logs the events.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BankAccountCheck } from '../../../shared/bank-verification/checks/BankAccountCheck';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { payeeCheck } from './payeeCheck';

/** Asks for the bank account that receives the landlord's rent, and verifies it. */
export default function AccountVerification() {
  return <ForLandlord page={LandlordAccount} />;
}

function LandlordAccount({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  // Serves both ways out of the check, so finishing and leaving end on the dashboard.
  const goOn = () => navigation.navigate('RentDashboard');
  return (
    <BankAccountCheck
      {...payeeCheck(id, 'RentIfsc')}
      title="Landlord’s Bank Account"
      onContinue={goOn}
      onLeave={goOn}
    />
  );
}
