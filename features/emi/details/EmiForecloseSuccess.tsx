/*
 * Confirms a foreclosure with its figures and leads back to the EMI list.
 */
import { amplitudeEvents } from '../../../core/logging/amplitudeLogEvent';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ForeclosedPage } from '../../../shared/emi/details/ForeclosedPage';
import { Redirect } from '../../../ui/Redirect';

export default function EmiForecloseSuccess() {
  const navigation = useNavigation();
  const closed = useParams('EmiForecloseSuccess');
  // The page can't show its figures without `emiForeclosureData`, so it redirects.
  // `useForeclosure` opens it only when it has them.
  if (!closed?.emiForeclosureData) return <Redirect />;
  return (
    <ForeclosedPage
      title="EMI Foreclosed Successfully"
      emi={closed.singleEmiData}
      foreclosure={closed.emiForeclosureData}
      flow={amplitudeEvents.EMI_FLOW}
      onLeave={() => navigation.navigate('DashBoardEmi')}
    />
  );
}
