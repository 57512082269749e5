/*
 * Asks the customer to install an update, with one button as the only action on the page. Mounting
 * logs a page view. A press logs the choice first and then hands over to the platform's immediate
 * update, which reports back here only to show an error as a toast.
 */
import { useEffect } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { appUpdate } from '../../../platform/appUpdate';
import { toast } from '../../../platform/toast';
import { UpdateIllustration } from '../../../shared/launch/start/UpdateIllustration';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

const { UPDATE_PAGE_VIEW, UPDATE_ACTION_TAKEN } = amplitudeEvents;

function updateNow() {
  amplitudeLogEvent(UPDATE_ACTION_TAKEN, { action_name: 'Update_Now', app_update_type: 'force' });
  appUpdate.startImmediateUpdate((error) => {
    // Nothing closes the page after an error, so the customer can press the button again.
    if (error) toast.show('Something went wrong while updating the app, please try again!', 'long');
  });
}

/**
 * Page that blocks the app until the customer installs an update, because the backend no longer supports this version.
 */
export default function ForceUpdateScreen() {
  // The empty dependency list logs one view per mount, not one per render.
  useEffect(() => amplitudeLogEvent(UPDATE_PAGE_VIEW, { screen_name: 'Force_Update' }), []);

  return (
    <MessagePage
      picture={<UpdateIllustration width={SCREEN_WIDTH * 0.7} />}
      title="Time to Update!"
      paragraphs={[
        'Your Quorvel App version has become obsolete. Improve your experience by updating the App',
      ]}
      onBackPress={() => true}
      footer={<VynButton text="Update Now" onPress={updateNow} />}
    />
  );
}
