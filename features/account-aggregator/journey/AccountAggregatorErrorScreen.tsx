import { VynButton } from '../../../ui/buttons/VynButton';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { MessagePage } from '../../../ui/MessagePage';
import { useExits } from './useExits';

/**
 * Tells the customer that the journey has failed. The back button returns to the page where it started, so that the
 * customer can try again.
 */
export default function AccountAggregatorErrorScreen() {
  const { BACK } = useExits();
  const leave = () => {
    BACK();
    return true;
  };
  return (
    <MessagePage
      picture={<ErrorIllustration />}
      title="Oh no!"
      paragraphs={["Looks like we've encountered an error. Please retry loading your app in sometime."]}
      onBackPress={leave}
      footer={<VynButton text="Retry" onPress={leave} />}
    />
  );
}
