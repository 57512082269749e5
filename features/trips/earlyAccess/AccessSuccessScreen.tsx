import { getFormattedDate } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { TripPicture } from '../TripPicture';

/** Repeats what somebody has asked early access for. */
export default function AccessSuccessScreen() {
  const navigation = useNavigation();
  const { destinationCountryData, startDate, endDate } = useParams('AccessSuccessScreen') ?? {};
  const place = destinationCountryData?.destinationCountryName;
  const dates = [startDate, endDate].flatMap((date) => (date ? getFormattedDate({ date }) : []));
  return (
    <MessagePage
      picture={<TripPicture />}
      title="You are on the list"
      paragraphs={[
        ...(place ? [[place, ...dates].join(' · ')] : []),
        'We will tell you as soon as there is something new for your trip.',
      ]}
      foot={<VynButton text="Got It" onPress={() => navigation.navigate('VynTripsHome')} />}
    />
  );
}
