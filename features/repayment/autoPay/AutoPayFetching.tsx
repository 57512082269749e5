/*
 * Tells the customer to wait and records the page view. It neither loads the mandate nor moves on
 * by itself when the mandate arrives.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { VynButton } from '../../../ui/buttons/VynButton';
import { AutoPayMessage } from './AutoPayMessage';

/** Page for customers who open AutoPay before the mandate is loaded. */
export default function AutoPayFetching() {
  const navigation = useNavigation();
  useFocusEffect(() => analytics.event('Page_RePaymentStatus'));
  // Shared by the back action and the button, so both ways out lead to the same page.
  const leave = () => navigation.navigate('ConfirmAmount');
  return (
    <AutoPayMessage
      status="created"
      title="Hold on!"
      text="We are fetching your details"
      onBack={leave}
      footer={<VynButton text="Done" onPress={leave} />}
    />
  );
}
