/*
 * Offers the two ways to pay a landlord and opens the matching page for entering the account. The
 * landlord's id travels along as a route parameter, because the next page needs it to store the
 * account for the right landlord. Nothing is saved here.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { logRentPage } from '../logRent';
import { RentPage } from '../RentPage';

/** Lets the customer choose if the landlord receives the rent by UPI or bank account. */
export default function SendMoney() {
  return <ForLandlord page={PayeeKinds} />;
}

function PayeeKinds({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  // The empty dependency list logs the page once per mount, not on each render.
  useEffect(() => logRentPage('SendMoney'), []);
  return (
    <RentPage title="Send Money to Landlord" backTo="RentDashboard">
      <ActionRow
        icon="arrow-up-right"
        title="To UPI ID"
        onPress={() => navigation.navigate('AccountUpi', { id })}
      />
      <ActionRow
        icon="account-balance"
        title="To Bank Account"
        onPress={() => navigation.navigate('AccountVerification', { id })}
      />
    </RentPage>
  );
}
