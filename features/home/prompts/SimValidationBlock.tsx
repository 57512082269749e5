/*
 * Lays a page over the whole app as long as `useSimValidationBlock` asks for it. `showModal`
 * controls both the layer and the log entry, and a press on the button goes back to the hook
 * through `onPressRetry`. Nothing here hides the page: it goes only when the hook changes
 * `showModal`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { SimIllustration } from '../../../shared/launch/binding/SimIllustration';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { useSimValidationBlock } from './useSimValidationBlock';

/** Blocks the app while the phone has no SIM card. The customer must insert the SIM card or log in again. */
export function SimValidationBlock() {
  const { showModal, onPressRetry } = useSimValidationBlock();
  const { bottom } = useInsets();
  // Runs when `showModal` changes and not on each render, so one appearance is logged once. Hiding
  // the page logs nothing.
  useEffect(() => {
    if (showModal) EventLogger.pageEvent({ pageName: 'SimValidationFailed' });
  }, [showModal]);

  // The layer is rendered even while it is hidden, so the change of `isVisible` reaches it.
  // `duration` follows the new state: 500 on the way in, 1000 on the way out. The bottom inset is
  // added to the padding to keep the button clear of the system's own area at the screen edge.
  return (
    <ModalLayer
      fills
      isVisible={showModal}
      covers="everyPage"
      duration={showModal ? 500 : 1000}
      label="Access Locked: SIM Card Required"
    >
      <View style={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <View style={styles.content}>
          <SimIllustration mark="lock" width={160} />
          <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            Access Locked: SIM Card Required
          </VynText>
          <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
            To use the Quorvel Credit Card App, please insert your registered SIM card. This ensures your
            account’s security.
          </VynText>
        </View>
        <VynButton
          text="Retry Access"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={onPressRetry}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * `content` takes all the height that is left, which centres the message and pushes the button to
 * the bottom.
 */
const styles = StyleSheet.create({
  page: {
    width: SCREEN_WIDTH,
    flex: 1,
    alignItems: 'center',
    backgroundColor: THEME.bg_white,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  title: { width: SCREEN_WIDTH * 0.8 },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
});
