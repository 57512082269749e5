/*
 * Confirms a verified PAN and moves on by itself. ForLandlord supplies the landlord's id to the
 * inner page, which logs one page view when it mounts and passes the same id on to the payment
 * step.
 */
import { useEffect } from 'react';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { logRentPage } from '../logRent';
import { PanPage } from './PanPage';

/** Says that the landlord's PAN was verified, and opens the next step after a second. */
export default function RentPanSuccessful() {
  return <ForLandlord page={Verified} />;
}

function Verified({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  useEffect(() => logRentPage('PanVerified'), []);
  // Replaces this page instead of stacking on it, so that going back doesn't land here and start
  // the timer again.
  useFocusedTimeout(1000, () => navigation.replace('SendLandlordMoney', { id }));
  return (
    <PanPage
      picture={<StatusMark isGood />}
      title="PAN Card Verified"
      paragraphs={['Your PAN Card has been verified. Let’s proceed with the rent payment.']}
    />
  );
}
