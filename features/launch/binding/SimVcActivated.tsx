/*
 * Confirms the activated card on a dark page and then moves on without any input from the
 * customer. The page component holds the timer for the navigation, while `Badge` owns the pulsing
 * check mark. The two share no state, so the page moves on whether or not the animation runs.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { displayInfo } from '../../../platform/displayInfo';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';

/** Tells the customer that the virtual card is active, and opens the SIM verification after 3 seconds. */
export default function SimVcActivated() {
  const navigation = useNavigation();
  useFocusedTimeout(3000, () => navigation.navigate('VerifySimWelcomeScreen'));

  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.cli_dark_bg}
      statusBgColor={THEME.cli_dark_bg}
      barStyle="light-content"
    >
      <View style={styles.page}>
        <Badge />
        <AnnouncedText
          size="xl"
          fontStyle="bold"
          color="white"
          accessibilityRole="header"
          style={styles.title}
        >
          Your Card is Activated!
        </AnnouncedText>
        <AnnouncedText size="s" color="white">
          Verify your SIM to secure your Quorvel App
        </AnnouncedText>
      </View>
    </Screen>
  );
}

function Badge() {
  // The initialiser function creates one animated value that survives rerenders. A fresh value on
  // each render would leave the running loop driving a value that is no longer displayed.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without the loop, `progress` stays 0 and the scale stays 1, so the check mark stands still
    // at its normal size.
    if (displayInfo.reducesMotion()) return;
    const run = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 2500,
        easing: Easing.linear,
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    run.start();
    // The loop has no end of its own, so it must be stopped on unmount.
    return () => run.stop();
  }, [progress]);

  // In each cycle of 2500 ms, the mark grows to 1.2 by 500 ms, is back at 1 by 1000 ms and rests
  // for 1500 ms. Equal first and last values avoid a jump on restart.
  const scale = progress.interpolate({ inputRange: [0, 0.2, 0.4, 1], outputRange: [1, 1.2, 1, 1] });
  return (
    <View style={styles.badge}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon name="check" size={44} color={THEME.state_success} strokeWidth={3} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%' },
  badge: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_3,
  },
  title: { marginTop: DIMENSIONS.SPACING.xl, marginBottom: DIMENSIONS.SPACING.s },
});
