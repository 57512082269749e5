import { VynButton } from '../../../ui/buttons/VynButton';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { MessagePage } from '../../../ui/MessagePage';
import { useExits } from './useExits';

/** A journey that can't go on. It leads back to where that began, from where it can begin anew. */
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
