/*
 * Shows an animation above a strip that either offers "Notify Me" or confirms that the customer
 * will be notified. `isTripCreated` decides the text, the colour and the page that a press opens,
 * so these three change together. The card keeps no state of its own: the parent passes in the
 * animation and the result of loading the trips. A press is logged before the navigation starts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NotifyCardProps {
  animation: ReactNode;
  isTripCreated: boolean;
  /** True when the trips are loaded, so that `isTripCreated` is correct. The button is disabled until then. */
  tripDataSuccess: boolean;
}

/** Card with a button for customers who want to be notified about new features of the travel planner. */
export function NotifyCard({ animation, isTripCreated, tripDataSuccess }: NotifyCardProps) {
  const navigation = useNavigation();
  const press = () => {
    // The same object goes to both loggers, so a change to the page name or the action reaches
    // both.
    const event = { pageName: 'VynTripsHome', action: 'PressNotifyMe' };
    EventLogger.actionEvent(event);
    amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, event);
    // The strip can still be pressed when it shows the confirmation, and then opens the
    // notification page instead of the sign-up.
    navigation.navigate(isTripCreated ? 'VynTripNotifyScreen' : 'EarlyAccessSignup');
  };
  return (
    <View style={styles.card}>
      <View style={styles.stage}>{animation}</View>
      <Touchable
        disabled={!tripDataSuccess}
        onPress={press}
        style={[styles.strip, { backgroundColor: isTripCreated ? THEME.pl_border_blue : THEME.bg_button }]}
      >
        {isTripCreated ? (
          <VynText size="xxs">You will be notified when new features are live!</VynText>
        ) : (
          <VynText size="m" color="white">
            Notify Me
          </VynText>
        )}
      </Touchable>
    </View>
  );
}

/**
 * Clipping at the card's rounded corners is what rounds the animation and the strip, which have
 * square corners themselves. On a screen 400 wide, the card is 320 wide.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH * 0.8, alignSelf: 'center', borderRadius: 18, overflow: 'hidden' },
  stage: { alignItems: 'center', backgroundColor: '#0C161A' },
  strip: { height: 50, alignItems: 'center', justifyContent: 'center' },
});
