/*
 * Warns the customer against a second setup while the result of the first is open, and records the
 * page view.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { MultiButtons } from '../payment/MultiButtons';
import { AutoPayMessage } from './AutoPayMessage';

/** Shown after an AutoPay setup whose result isn't known yet. */
export default function AutoPayInProgress() {
  const navigation = useNavigation();
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'AutoPayInProgress' }));
  // Going back opens 'ConfirmAmount' by name, so the customer doesn't return to the setup steps
  // and repeat them.
  return (
    <AutoPayMessage
      status="created"
      title="We’re checking your Auto-Pay request"
      text="Auto-Pay may already be active. Please check again later, and don’t set it up twice."
      onBack={() => navigation.navigate('ConfirmAmount')}
      footer={<MultiButtons navigation={navigation} showDone />}
    />
  );
}
