import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { NotiAlertModal } from '../../home/prompts/NotiAlertModal';
import { MultiButtons } from '../payment/MultiButtons';
import { AutoPayMessage } from './AutoPayMessage';
import { autoPayStatus } from './autoPayStatus';
import { useMandateStatus } from './openAutoPay';

const pageName = 'AutoPayStatus';

const messages = {
  done: {
    status: 'active',
    title: 'Auto-Pay is set up',
    text: 'Your next bill is paid by itself.',
  },
  submitted: {
    status: 'created',
    title: 'Your request is with the bank',
    text: 'Please pay your bill here until Auto-Pay is active.',
  },
  failed: {
    status: 'failed',
    title: 'Auto-Pay could not be set up',
    text: 'Your bank has refused it. You can try again, also from another account.',
  },
};

/** Since Android 13 the customer decides about notifications; without them nobody hears of a debit. */
const mayBeSilent = async () =>
  os.name === 'android' && shell.apiLevel() >= 33 && !(await notifications.getSettings()).authorized;

/** A mandate that was just set up, that waits for the bank, or that the bank has refused. */
export default function AutoPayStatus() {
  const navigation = useNavigation();
  const isDone = useParams('AutoPayStatus')?.dataStatus === 'SETUP_DONE';
  const status = useMandateStatus();
  const [showNotiAlertModal, setShowNotiAlertModal] = useState(false);
  useEffect(() => {
    if (!isDone) return;
    EventLogger.handleRating(false, pageName);
    mayBeSilent().then(setShowNotiAlertModal, () => {});
  }, [isDone]);
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    postHogCapture.screen({ pageName });
    autoPayStatus.refresh();
  });

  const hasFailed = status === 'failed' || status === 'failure';
  const isWaiting = !isDone || status === 'created' || status === 'charged';
  const message = hasFailed ? messages.failed : messages[isWaiting ? 'submitted' : 'done'];
  return (
    <>
      <AutoPayMessage
        {...message}
        onBack={() => navigation.navigate('ConfirmAmount')}
        foot={
          <MultiButtons
            navigation={navigation}
            showDone
            onRetry={hasFailed ? () => navigation.replace('AutoPay') : undefined}
          />
        }
      />
      <NotiAlertModal
        showNotiAlertModal={showNotiAlertModal}
        setShowNotiAlertModal={setShowNotiAlertModal}
        heading="Hear of each payment"
        text="Auto-Pay"
        subtext="Your card bill was paid."
      />
    </>
  );
}
