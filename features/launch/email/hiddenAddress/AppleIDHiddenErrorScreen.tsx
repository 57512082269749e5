import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { MailIllustration } from '../../../../shared/launch/email/MailIllustration';
import { MessagePage } from '../../../../ui/MessagePage';
import { SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/** Page that says that a hidden email ID can't be verified. It closes after 10 seconds. */
export default function AppleIDHiddenErrorScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [timer, setTimer] = useState(10);

  useEffect(() => {
    // While another page is open above this page, `goBack` would close the wrong page.
    if (!isFocused) return;
    if (timer === 0) {
      GLOBAL_DATA.appleIdHiddenCount = 1;
      navigation.goBack();
      return;
    }
    const tick = setTimeout(() => setTimer(timer - 1), 1000);
    return () => clearTimeout(tick);
  }, [timer, isFocused, navigation]);

  return (
    <MessagePage
      picture={<MailIllustration mark="hidden" width={SCREEN_WIDTH * 0.6} />}
      title="Failed to verify"
      paragraphs={[
        'Couldn’t verify as you hid your real email ID. We need your real email ID to verify your account.',
      ]}
      footer={<VynText color={THEME.text_processing}>{`Redirecting in ${timer} seconds...`}</VynText>}
    />
  );
}
