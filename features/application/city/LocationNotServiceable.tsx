import { useParams } from '../../../core/navigation/useParams';
import { LocationNotice } from '../../../shared/application/city/LocationNotice';
import { useLocationRetry } from '../../../shared/application/city/useLocationRetry';
import { VynButton } from '../../../ui/buttons/VynButton';

/** Tells the applicant that the card can't be delivered to the current location. */
export default function LocationNotServiceable() {
  const problem = useParams('LocationNotServiceable') ?? {};
  const retry = useLocationRetry(problem);
  return <LocationNotice {...problem} footer={<VynButton text="Retry" onPress={retry} />} />;
}
