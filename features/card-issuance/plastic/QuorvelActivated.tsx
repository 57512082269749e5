import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { displayInfo } from '../../../platform/displayInfo';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Confetti } from '../../../ui/Confetti';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';

const CELEBRATION_MS = 3000;
const RISE = SCREEN_HEIGHT * 0.1;

/** Page that confirms that the physical card is active. It then opens the page to set the card's PIN. */
export default function QuorvelActivated() {
  const navigation = useNavigation();
  const firstName = useSession((data) => data.embosserNameLine1);
  const lastName = useSession((data) => data.embosserNameLine2);
  const [offset] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 0 : RISE));

  useEffect(() => {
    analytics.event('Page_QuorvelActivated');
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_QRCardActivationAnimation' });
    const rising = Animated.spring(offset, {
      toValue: 0,
      velocity: 4,
      tension: 30,
      friction: 1,
      useNativeDriver: displayInfo.nativeDriver,
    });
    rising.start();
    return () => rising.stop();
  }, [offset]);

  useFocusedTimeout(CELEBRATION_MS, () => {
    // Opens the home tab first, so that the back button of the PIN page leads there.
    navigation.navigate('HomeScreen');
    navigation.navigate('SetCardPin', { resetFlowCardPin: false });
  });

  return (
    <Screen navigation={navigation} onBackPress={() => true}>
      <Animated.View style={[styles.card, { transform: [{ translateY: offset }] }]}>
        <QuorvelFront firstName={firstName} lastName={lastName} />
      </Animated.View>
      <Confetti height={SCREEN_HEIGHT * 0.7} />
      <View style={styles.texts}>
        <AnnouncedText size="xl" fontStyle="bold" accessibilityRole="header">
          Woohoo! Card is ready
        </AnnouncedText>
        <AnnouncedText size="l" fontStyle="semiBold">
          Set PIN to start using it
        </AnnouncedText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The padding is as large as the distance that the card moves, so that the card never covers the text.
  card: { height: '70%', alignItems: 'center', justifyContent: 'center', paddingVertical: RISE },
  texts: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
