/*
 * Tells the applicant why the location wasn't accepted, and offers a retry built from the same
 * route parameters; without parameters, both get an empty object.
 */
import { useParams } from '../../../core/navigation/useParams';
import { LocationNotice } from '../../../shared/application/city/LocationNotice';
import { useLocationRetry } from '../../../shared/application/city/useLocationRetry';
import { VynButton } from '../../../ui/buttons/VynButton';

export default function LocationNotServiceable() {
  const problem = useParams('LocationNotServiceable') ?? {};
  const retry = useLocationRetry(problem);
  return <LocationNotice {...problem} footer={<VynButton text="Retry" onPress={retry} />} />;
}
