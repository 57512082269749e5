/*
 * Shows the slides above a button that leads to the entry of the mobile number. Views and presses
 * are each reported to three analytics services, and a press is reported before the page changes.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { Carousel } from './Carousel';
import { dataObject } from './dataObject';

const pageName = 'Page_Onboarding';

/** First page for new customers. It presents the card before the sign-up. */
export default function WelcomeScreens() {
  const navigation = useNavigation();

  // Runs on focus, so a return from the next page is meant to count as another view.
  useFocusEffect(() => {
    analytics.event(pageName);
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Welcome Screen' });
    postHogCapture.screen({ pageName });
  });

  const getStarted = () => {
    const action = 'Action_GetStarted';
    analytics.event(action);
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: action });
    postHogCapture.tocuhEvent({ action, pageName });
    navigation.navigate('MobileNumber');
  };

  // The back handler does nothing but return true, the value with which React Native's back
  // handlers mark a press as handled.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      footer={<VynButton text="Get Started" onPress={getStarted} />}
    >
      <Carousel slides={dataObject} />
    </Screen>
  );
}
