/*
 * Shows a message page whose footer button opens an app store link. A press on the button is
 * logged and passed on to openStore, which deals with its own failures, so the page keeps no
 * loading or error state. The hardware back press and the arrow share one handler that goes to the
 * first screen.
 */
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { VynButton } from '../../../ui/buttons/VynButton';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { MessagePage } from '../../../ui/MessagePage';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { ScoreAppIllustration } from './ScoreAppIllustration';

/**
 * Both awaits sit inside the try, so a failing link call ends in a log entry and a toast, and the
 * caller needn't await or catch. An address that the phone can't open gives only a toast.
 */
async function openStore(): Promise<void> {
  const address = API_URLS.vynScoreLinkMNAppLock;
  try {
    if (await links.canOpen(address)) await links.open(address);
    else toast.show('Can not open the page', 'long');
  } catch (error) {
    sendErrorToFirebase(`Error in openStore in MobileNumberAppLock, ${error}`);
    toast.show('Error in Service', 'long');
  }
}

/** Page for people who can't apply for a card at the moment. It has a link to our credit score app in the app store. */
export default function MobileNumberAppLock() {
  const navigation = useNavigation();

  useFocusEffect(() => {
    analytics.event('Page_MobileNumberAppLock');
    analytics.event('Onboarding_Status', { page: 'MobileNumberAppLock' });
  });

  const download = () => {
    analytics.event('Action_DownloadVynScore');
    openStore();
  };
  // True tells React Native's back handling that the press is dealt with, so the default back
  // action doesn't run after the navigation.
  const leave = () => {
    navigation.navigate('FirstScreen');
    return true;
  };

  return (
    <MessagePage
      picture={<ScoreAppIllustration width={SCREEN_WIDTH * 0.84} />}
      title="Thanks for downloading Quorvel!"
      paragraphs={[
        'To apply for Quorvel, just download the VynScore app and complete your application. It only takes 2 mins.',
      ]}
      onBackPress={leave}
      back={<BackArrow onPress={leave} icon="arrow-back" color={THEME.text_black} />}
      footer={<VynButton text="Download VynScore" onPress={download} />}
    />
  );
}
