/*
 * Tells the customer to wait and checks the top-up once, 15 seconds after the page has received
 * focus. If the FD exists by then, the success page replaces this one. With any other status the
 * page stays as it is, and a failed check leads to the profile.
 */
import { useRef } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { StatusPage } from '../StatusPage';
import { toProfile } from './toProfile';
import { readTopUpStatus } from './topUpStatus';

const CHECK_AFTER_MS = 15_000;

/** Says that the customer has paid for the FD top-up, but that the bank hasn't opened the new FD yet. */
export default function FDConfirmationPending() {
  const navigation = useNavigation();
  // A ref is enough here, because nothing on the page depends on it and a change needn't render
  // the page again.
  const hasChecked = useRef(false);

  async function getCLIStatus(): Promise<void> {
    // Set before the request, so that returning to the page while the request runs doesn't start a
    // second check.
    hasChecked.current = true;
    try {
      const { status } = await readTopUpStatus();
      if (status === 'FD_CREATED') navigation.whenFocused(() => navigation.replace('PostIncreaseFD'));
    } catch (error) {
      if (isSessionExpired(error)) return;
      const status = httpStatusOf(error);
      // For a failed response, only the status is logged, for example "Response status: 500".
      // Errors without an HTTP status are logged themselves.
      const detail = status === undefined ? error : `Response status: ${status}`;
      sendErrorToFirebase(`Error in fetching Cli status in getCLIStatus(), ${detail}`);
      // The customer may have left during the request. The toast and the jump to the profile would
      // then disturb another page.
      if (!navigation.isFocused()) return;
      toast.show('Error occurred', 'long');
      toProfile(navigation);
    }
  }
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'FDConfirmationPending' });
    if (hasChecked.current) return;
    // If the cleanup stops the timer before the check has started, `hasChecked` is still false,
    // and the next focus starts the full 15 seconds again.
    const timer = setTimeout(getCLIStatus, CHECK_AFTER_MS);
    return () => clearTimeout(timer);
  });

  return (
    <StatusPage
      name="Fixed Deposit Status"
      title="Confirmation Pending"
      isGood={null}
      paragraphs={[
        'We will share an update \nonce we hear from the bank.',
        'This can take 1-2 working days.',
      ]}
      onBackPress={() => {
        toProfile(navigation);
        return true;
      }}
    />
  );
}
