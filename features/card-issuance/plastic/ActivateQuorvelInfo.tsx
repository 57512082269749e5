/*
 * Leads the customer from the two instruction steps to the scanner. A tap on "Scan QR" asks for
 * the camera permission and then either opens the scanner page or shows the sheet about the
 * permission, whose visibility is the page's only state. The entrance animation runs separately in
 * its own component and follows the phone's reduced-motion setting. Sizes are derived from the
 * screen dimensions once, when the module loads.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { displayInfo } from '../../../platform/displayInfo';
import { permissions } from '../../../platform/permissions';
import { CameraPermissionSheet } from '../../../shared/card-issuance/plastic/CameraPermissionSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { KitIllustration, ScanIllustration } from './pictures';

/** Page that explains how to scan the QR code that came with the card, and asks for the camera permission. */
export default function ActivateQuorvelInfo() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const [isCameraNeeded, setIsCameraNeeded] = useState(false);

  useFocusEffect(() => {
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_ActivateQuorvelInfo' });
  });

  const scan = async () => {
    // A rejected request counts as a refusal. Without the catch, the tap would have no visible
    // effect, because the sheet would never open.
    const answer = await permissions.request('CAMERA').catch(() => 'denied');
    // The permission dialog can stay open for a while. If the customer has left the page by the
    // time it is answered, neither the scanner nor the sheet may open over the page they are on
    // now.
    if (!navigation.isFocused()) return;
    if (answer === 'granted') navigation.navigate('ActivateQuorvel');
    else setIsCameraNeeded(true);
  };

  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      statusBgColor={THEME.bg_white}
    >
      <CommonHeader text="Activate Physical Card" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <View style={styles.panel}>
          <View style={styles.step}>
            <KitIllustration width={PICTURE} />
            <StepText badge="Step 1" text={'Open your\nkit carefully'} />
          </View>
          <View style={styles.step}>
            <ScanIllustration width={PICTURE} />
            <StepText badge="Step 2" text={'Scan QR printed\non kit to activate\nyour card'} />
          </View>
        </View>
        <Touchable label="Scan QR" onPress={scan} style={styles.scan}>
          <Entering>
            <Icon name="qr-code-scanner" size={52} color={STEP_BLUE} />
          </Entering>
          <VynText fontStyle="bold" color={STEP_BLUE}>
            Scan QR
          </VynText>
        </Touchable>
      </ScrollView>
      <CameraPermissionSheet isVisible={isCameraNeeded} onClose={() => setIsCameraNeeded(false)} />
    </Screen>
  );
}

const StepText = ({ badge, text }: { badge: string; text: string }) => (
  <View style={styles.texts}>
    <View style={styles.badge}>
      <VynText size="xxs" fontStyle="semiBold" color={STEP_BLUE}>
        {badge}
      </VynText>
    </View>
    <VynText textAlign="left" fontStyle="semiBold" style={styles.text}>
      {text}
    </VynText>
  </View>
);

/** Animates `children` once, so that customers notice the next step. */
function Entering({ children }: { children: React.ReactNode }) {
  // The initializer function runs for the first render only, so later renders keep the same
  // animated value. With reduced motion it starts at 1, which is also the target, so the icon
  // doesn't move.
  const [scale] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0.6));
  useEffect(() => {
    // A friction of 3 is below the default of 7, so the icon grows from 0.6 past its full size and
    // swings back before it settles at 1.
    const entering = Animated.spring(scale, {
      toValue: 1,
      friction: 3,
      useNativeDriver: displayInfo.nativeDriver,
    });
    entering.start();
    return () => entering.stop();
  }, [scale]);
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}

/**
 * The components above read this only when they render, after the whole module has been evaluated.
 * On a screen 400 wide, a picture is 400 * 0.32 = 128 wide.
 */
const PICTURE = SCREEN_WIDTH * 0.32;
const STEP_BLUE = THEME.waitlist_blue;

/**
 * PANEL_STYLE is spread last in two of these styles, so its values win over equal keys set before
 * it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.l },
  panel: {
    width: SCREEN_WIDTH * 0.85,
    minHeight: SCREEN_HEIGHT * 0.5,
    justifyContent: 'space-evenly',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  text: { lineHeight: 20 },
  badge: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 5,
    backgroundColor: THEME.bg_blue_tint,
  },
  scan: {
    width: 130,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    ...PANEL_STYLE,
  },
});
