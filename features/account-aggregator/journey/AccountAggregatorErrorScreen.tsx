import { VynButton } from '../../../ui/buttons/VynButton';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { MessagePage } from '../../../ui/MessagePage';
import { useExits } from './useExits';

/**
 * Says that sharing accounts has failed. The back button returns to the page where the customer started, so that they
 * can try again.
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
      paragraphs={["Looks like we've encountered an error. Please retry loading your app in some time."]}
      onBackPress={leave}
      footer={<VynButton text="Retry" onPress={leave} />}
    />
  );
}
