import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { transformAddressOptions } from '../../../../shared/application/delivery/addressTexts';
import { PlacePage } from './PlacePage';
import { useVisitPlace } from './useVisitPlace';

/**
 * Asks where the agent should visit the applicant. This page is for a first visit, `PkycLocationConfirm` for later
 * changes.
 */
export default function PkycConfirmLocation() {
  const navigation = useNavigation();
  const hasStepBefore = useParams('PkycConfirmLocation')?.pkycBack === true;
  const place = useVisitPlace(navigation, { fileName: 'PkycConfirmLocation' });
  return (
    <PlacePage
      place={place}
      options={transformAddressOptions(place.addresses)}
      onConfirm={place.confirm}
      onBack={hasStepBefore ? () => navigation.navigate('PkycDocumentSelection') : undefined}
    />
  );
}
