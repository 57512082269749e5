/*
 * Draws the dialog that asks for permission to display over other apps, and leaves every decision
 * to its caller. It keeps no state: the button reports through `onFinish`, closing through
 * `onDismiss`, and the dialog goes away when the caller changes `isVisible`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { Icon } from '../../../ui/icons/Icon';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PermissionModalProps {
  isVisible: boolean;
  /** Called when the customer presses "Grant Permission". The caller must then open the system's permission page. */
  onFinish?: () => void;
  /** Called when the customer swipes the dialog away or presses outside of it. */
  onDismiss?: () => void;
}

/** Explains why Quorvel needs the permission to show the approval page on top of the merchant's app. */
export function PermissionModal({ isVisible, onFinish, onDismiss }: PermissionModalProps) {
  // `onBack` gets an empty function instead of `onDismiss`, so the back action isn't reported to
  // the caller as a dismissal. The `CC` added to the backdrop colour is its alpha: 204 of 255, or
  // 80 % opaque. This works only while `THEME.bg_black` is a six-digit hex colour.
  return (
    <ModalLayer
      isVisible={isVisible}
      label="Allow Quorvel to display over other apps, so that you can approve purchases"
      onClose={onDismiss}
      onBack={() => {}}
      swipe="any"
      backdropColor={`${THEME.bg_black}CC`}
      style={styles.middle}
    >
      <View style={styles.sheet}>
        <VynText size="m" accessibilityRole="header">
          We need your permission to
        </VynText>
        <View style={styles.row}>
          <View style={styles.symbol}>
            <Icon name="content-copy" size={20} color={THEME.waitlist_blue} />
          </View>
          <View style={styles.texts}>
            <VynText size="s" fontStyle="bold" textAlign="left">
              Display over other apps
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.reason}>
              This will help us display the verification page over the merchant app where you wish to transact
              with Quorvel
            </VynText>
          </View>
        </View>
        <Button text="Grant Permission" width={180} height={40} shadow={false} onPress={onFinish} />
      </View>
    </ModalLayer>
  );
}

/**
 * The sheet spreads title, row and button over at least 280 points and grows when larger text
 * needs more. `symbol` is a circle because its radius of 22 is half of its 44 point sides, so
 * these three numbers must change together. `flex: 1` on `texts` limits the text to the width left
 * beside the symbol, where it wraps instead of running out of the sheet.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  sheet: {
    width: 300,
    minHeight: 280,
    padding: DIMENSIONS.SPACING.m,
    justifyContent: 'space-between',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  symbol: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  reason: { lineHeight: 18 },
});
