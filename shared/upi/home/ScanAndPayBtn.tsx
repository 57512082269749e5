/*
 * Floats a scan button over the page and lets it rise into place. The flag `showScanAndPayButton`
 * of the UPI store decides whether the button is mounted, so the animation starts afresh whenever
 * the flag turns on again. A press runs the scan action and logs the click afterwards.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { dashboardActions } from '../bridge/upiEnums';
import { useUpiManagement } from '../useUpiManagement';
import { runUpiAction } from './startFromHere';

const BTN_SIZE = 50;

async function scan(): Promise<void> {
  try {
    // Awaited before the event is logged, so a press whose action fails isn't counted.
    await runUpiAction(dashboardActions.SCAN_QR);
    EventLogger.actionEvent({ pageName: 'HomeScreen', action: 'UPI_Floating_Scanner_Click' });
  } catch {
    // `runUpiAction` has already shown the error.
  }
}

interface ScanAndPayBtnProps {
  /** Height of the phone's own navigation bar. 0 if the app's tab bar is below the page. */
  bottomInset?: number;
}

/** Shows a floating "Scan QR" button if the customer can pay by UPI. */
export const ScanAndPayBtn = memo(function ScanAndPayBtn({ bottomInset = 0 }: ScanAndPayBtnProps) {
  const isShown = useUpiManagement((state) => state.showScanAndPayButton);
  // Leaves a gap of a third of the button's height, about 16.7, above the inset: an inset of 24
  // places the button about 40.7 from the bottom.
  return isShown ? <RisingButton bottom={BTN_SIZE / 3 + bottomInset} /> : null;
});

function RisingButton({ bottom }: { bottom: number }) {
  // The state initialiser creates the value once, so a new render doesn't restart the animation.
  // With reduced motion it starts at 1, the final position, and the animation below changes
  // nothing visible.
  const [progress] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      useNativeDriver: displayInfo.nativeDriver,
    });
    rise.start();
    // Stops the animation if the button is unmounted before the 500 ms are over.
    return () => rise.stop();
  }, [progress]);

  // Both styles follow the same progress: at 0 the button is 100 lower and at 80% of its size, at
  // 0.5 it is 50 lower and at 90%.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
  return (
    <Animated.View style={[styles.place, { bottom, transform: [{ translateY }, { scale }] }]}>
      <Touchable onPress={scan} style={styles.pill}>
        <Icon name="qr-code-scanner" size={26} color={THEME.text_white} />
        <VynText fontStyle="bold" color="white">
          Scan QR
        </VynText>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center' },
  pill: {
    height: BTN_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 15,
    paddingRight: 20,
    borderRadius: 50,
    borderWidth: 2.25,
    borderColor: THEME.waitlist_blue,
    backgroundColor: THEME.bg_black,
    ...SHADOW.level_3,
  },
});
