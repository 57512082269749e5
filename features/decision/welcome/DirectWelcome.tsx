/*
 * Opens the card application with a video behind a start button. IntroVideo reports its position,
 * and once that reaches five seconds the page reveals the bullet points, which then animate one
 * after another. The start button passes the route parameters on to the email page. Leaving the
 * page or reaching the end of the video pauses it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { BasicScreen } from '../../../ui/BasicScreen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { AnimatedBulletPoint } from './AnimatedBulletPoint';
import { IntroVideo } from './IntroVideo';

const pageName = 'Page_StartApplication';
/** The bullet points appear at this position in the video. */
const BULLETS_AT_SECONDS = 5;
/**
 * The delays are in milliseconds and stagger the rows. As each animation takes 500 ms, the last
 * row is in place about 700 ms after the rows appear. The texts are also used as React keys, so
 * they must be unique.
 */
const reasons = [
  { text: 'Digital, In-App KYC', delay: 1 },
  { text: 'Stunning Metal Credit Card', delay: 100 },
  { text: 'Zero Lifetime Membership Fees', delay: 200 },
];

/**
 * Applies to the next layout change only, so it has to be called just before the state update that
 * it should animate.
 */
const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** First page of the card application, for customers without an offer. */
export default function DirectWelcome() {
  const navigation = useNavigation();
  const params = useParams('DirectWelcome');
  const { top, bottom } = useInsets();
  const [areBulletsHidden, setAreBulletsHidden] = useState(true);
  // Only ever changes from false to true while the page is mounted.
  const [paused, setPaused] = useState(false);

  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: 'StartApplication' });
    analytics.event(pageName);
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
    postHogCapture.screen({ pageName });
    // Pauses the video when the customer leaves the page. The video doesn't continue when they return, because they
    // have already seen it.
    return () => setPaused(true);
  });

  // Receives every progress report but acts once: 4.9 is ignored, 5 shows the bullet points, and
  // later positions return early. Without the first check, each further report would configure
  // another layout animation.
  const showBullets = (position: number) => {
    if (!areBulletsHidden || position < BULLETS_AT_SECONDS) return;
    animateNextLayout();
    setAreBulletsHidden(false);
  };

  // Passes the parameters on unchanged, so values such as otpPhoneNumber reach the email page.
  const start = () => {
    const action = 'Action_StartApplication';
    navigation.navigate('EmailSignIn', params);
    analytics.event(action);
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: action });
    postHogCapture.tocuhEvent({ action, pageName });
  };

  // The video fills the screen and comes first, so the banner and the footer are drawn over it.
  // The gradient appends an alpha value to the background colour, from 00 (transparent) to E6 (230
  // of 255, about 90%), which works only if THEME.bg_black is a six-digit hex colour. The top and
  // bottom insets keep the texts and the button away from the system bars.
  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
    >
      <IntroVideo
        isPaused={paused}
        onLoaded={animateNextLayout}
        onProgress={showBullets}
        onEnd={() => setPaused(true)}
      />
      {remoteConfigValues.reservedScreen.isFlowPaused && (
        <View style={[styles.banner, { paddingTop: top + DIMENSIONS.SPACING.l }]}>
          <VynText size="l" fontStyle="bold" color="white" numberOfLines={1}>
            Reserve your Metal
          </VynText>
          <VynText color="white" numberOfLines={1}>
            Book your exclusive Quorvel now!
          </VynText>
        </View>
      )}
      <LinearGradient
        colors={[`${THEME.bg_black}00`, `${THEME.bg_black}E6`]}
        style={[styles.footer, { paddingBottom: bottom }]}
      >
        {!areBulletsHidden && (
          <View style={styles.reasons}>
            {reasons.map((reason) => (
              <AnimatedBulletPoint key={reason.text} {...reason} />
            ))}
          </View>
        )}
        <OnboardingButton
          text="Start Application"
          onPress={start}
          width={SCREEN_WIDTH * 0.6}
          height={52}
          font="semiBold"
          borderRadius={DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_2}
          shadow={false}
        />
      </LinearGradient>
    </BasicScreen>
  );
}

/**
 * The footer is fixed to the bottom third of the screen, for example 300 of 900. With
 * space-evenly, the button moves when the bullet points join it, and this is the change that the
 * layout animation smooths.
 */
const styles = StyleSheet.create({
  banner: { gap: DIMENSIONS.SPACING.xs },
  reasons: { alignSelf: 'center' },
  footer: {
    position: 'absolute',
    bottom: 0,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT / 3,
    justifyContent: 'space-evenly',
  },
});
