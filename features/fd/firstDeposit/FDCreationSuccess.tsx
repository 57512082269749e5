/*
 * Confirms the payment for the FD and sends the customer on to `StatusScreen` when they press
 * "Start KYC". The payment date comes from the route. If it's missing or gives no text, the page
 * shows the current day in India instead. The handler for the back button returns true and doesn't
 * navigate, so the button in the footer is the way forward.
 */
import { dayInIndia, getFormattedDate } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The page joins two calls with `||`, so an empty result for the first date selects the second
 * one.
 */
const dayOf = (date: Date | string): string => getFormattedDate({ date, format: 'DD MM YYYY' });

/** Says that the customer has paid for the FD. The next step is the KYC. */
export default function FDCreationSuccess() {
  const navigation = useNavigation();
  const date = useParams('FDCreationSuccess')?.date;
  return (
    <MessagePage
      picture={<StatusMark isGood />}
      title="FD Payment Successful"
      subject={
        <>
          <VynText size="s" color={THEME.text_body_main}>
            {`FD Payment Date: ${dayOf(date ?? '') || dayOf(dayInIndia())}`}
          </VynText>
          <DashedLine style={{ width: SCREEN_WIDTH * 0.8 }} />
        </>
      }
      paragraphs={[
        'To activate your Quorvel, please complete your KYC within 2 days from payment date, else your FD amount will be auto-refunded. Once refunded, you will not be able to get Quorvel',
      ]}
      onBackPress={() => true}
      footer={<VynButton text="Start KYC" onPress={() => navigation.navigate('StatusScreen')} />}
    />
  );
}
