import { getFormattedDate } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { TripIllustration } from '../TripIllustration';

/**
 * Shows the destination and the dates that the customer has chosen, and a button that opens the travel planner. The
 * backend never gets these choices.
 */
export default function AccessSuccessScreen() {
  const navigation = useNavigation();
  const { destinationCountryData, startDate, endDate } = useParams('AccessSuccessScreen') ?? {};
  const place = destinationCountryData?.destinationCountryName;
  const dates = [startDate, endDate].flatMap((date) => (date ? getFormattedDate({ date }) : []));
  return (
    <MessagePage
      picture={<TripIllustration />}
      title="Plan your trip with VynTrips"
      paragraphs={[
        ...(place ? [[place, ...dates].join(' · ')] : []),
        'You’ll see new travel features in the app when they are ready.',
      ]}
      footer={<VynButton text="Got It" onPress={() => navigation.navigate('VynTripsHome')} />}
    />
  );
}
