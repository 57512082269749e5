import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { PinExpiredIllustration } from './PinExpiredIllustration';

const pageName = 'AppPinExpired';

/**
 * Page for customers whose app PIN has expired because they didn't use it for a long time. They must verify their
 * mobile number and set a new PIN.
 */
export default function AppPinExpired() {
  const navigation = useNavigation();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  const signInAgain = () => {
    EventLogger.actionEvent({ pageName, action: 'Relogin' });
    navigation.navigate('MobileNumber');
  };

  return (
    <MessagePage
      picture={<PinExpiredIllustration width={DIMENSIONS.WIDTHS.IMAGE_WIDTH} />}
      title="Your App PIN has Expired"
      paragraphs={[
        "It looks like you haven't logged in for a while, so your App PIN has expired. To keep your account safe, you'll need to verify your mobile number and create a new PIN.",
      ]}
      onBackPress={() => true}
      footer={<VynButton text="Re-login" onPress={signInAgain} />}
    />
  );
}
