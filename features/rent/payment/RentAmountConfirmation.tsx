/*
 * Finds the landlord for the id and hands it to RentForm, together with the rent limit and the
 * consent from the same response. Landlords, balances and rent terms are loaded when the page gets
 * the focus, and the first two again when the app returns to the foreground. Without a landlord,
 * the page shows loading, an error or the dashboard.
 */
import { useEffect } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { balances } from '../../../shared/cardBill/balances';
import { askForRentTerms, rentTerms } from '../../../shared/rent/rentTerms';
import { Redirect } from '../../../ui/Redirect';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { findLandlord, landlords } from '../landlords/landlords';
import { logRentPage } from '../logRent';
import { RentPage } from '../RentPage';
import { rentError } from '../rentError';
import { RentForm } from './RentForm';

export default function RentAmountConfirmation() {
  return <ForLandlord page={Confirmation} />;
}

function Confirmation({ id }: LandlordPageProps) {
  const { data, hasFailed } = landlords.useData();
  useEffect(() => logRentPage('RentAmountConfirmation'), []);
  useFocusEffect(() => {
    landlords.fetchIfNeeded();
    balances.fetchIfNeeded();
    // Asks again on each focus until a minimum amount is known.
    if (rentTerms.getData()?.minAmount === undefined) askForRentTerms();
  });
  useOnForeground(() => refetchQueries([landlords, balances]));

  const landlord = data && findLandlord(data, id);
  if (landlord)
    return (
      <RentForm landlord={landlord} rentLimit={data.amountLimit} hasConsent={data.paymentConsentAccepted} />
    );
  // Only opens the dashboard if the list of landlords is up to date, because a cached list may not contain a new
  // landlord.
  if (data && !hasFailed && !landlords.needsFetch()) return <Redirect to="RentDashboard" />;
  // Also covers an outdated list that lacks the landlord: the page keeps loading until the list is
  // refreshed or fails.
  return (
    <RentPage
      title="Pay Rent"
      backTo="RentDashboard"
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={rentError(() => void landlords.fetchIfNeeded())}
    />
  );
}
