/*
 * Draws the result page after a loan was foreclosed, using the data that `useLoanForeclosure`
 * passes along when it navigates here.
 */
import { amplitudeEvents } from '../../../core/logging/amplitudeLogEvent';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ForeclosedPage } from '../../../shared/emi/details/ForeclosedPage';
import { Redirect } from '../../../ui/Redirect';

export default function ForeclosureSuccess() {
  const navigation = useNavigation();
  const closed = useParams('ForeclosureSuccess');
  // Covers both missing route parameters and parameters without a `foreclosure`, so
  // `ForeclosedPage` below can rely on having both the loan and its foreclosure.
  if (!closed?.foreclosure) return <Redirect to="MyLoanDashboard" />;
  return (
    <ForeclosedPage
      header="VynCash"
      title="Foreclosed Successfully"
      emi={closed.singleEmiData}
      foreclosure={closed.foreclosure}
      flow={amplitudeEvents.VYNCASH_APPLICATION_FLOW}
      onLeave={() => navigation.navigate('MyLoanDashboard')}
    />
  );
}
