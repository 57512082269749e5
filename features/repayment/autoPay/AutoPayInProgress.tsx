import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { MultiButtons } from '../payment/MultiButtons';
import { AutoPayMessage } from './AutoPayMessage';

/** Shown after a setup whose result isn't known yet. */
export default function AutoPayInProgress() {
  const navigation = useNavigation();
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'AutoPayInProgress' }));
  return (
    <AutoPayMessage
      status="created"
      title="We’re checking with your bank"
      text="Auto-Pay may already be set up. Please check again later before you set it up again."
      onBack={() => navigation.navigate('ConfirmAmount')}
      footer={<MultiButtons navigation={navigation} showDone />}
    />
  );
}
