/*
 * Renders the inside of a sheet that asks for a yes or no before a card control changes. The
 * question comes from the Swipe to Pay table or from `confirmationOf`, while note, button text and
 * icon are worked out by small functions from the control and its present value. The component
 * keeps no state: the parent passes value, loader flag and callbacks, and decides what a press
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { VynText } from '../../../../ui/VynText';
import { ControlIcon } from './ControlIcon';
import { type Control, confirmationOf, controlNames, isChannel } from './controlNames';

export type SwipeToPayStatus = 'ENABLED' | 'DISABLED';

interface ModalContentProps {
  current: Control;
  /** The control is on now. */
  status: boolean;
  /**
   * When set, it decides the header and subheader whatever `current` is, so it has to stay empty
   * for other controls.
   */
  swipeToPayStatus?: SwipeToPayStatus | null;
  /** 0 or nothing for domestic use. */
  isDomestic?: number;
  /** The icon shows the control as on. */
  isHighlighted: boolean;
  showModalLoader: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * The keys name the present status, so ENABLED holds the question about deactivating.
 */
const swipeToPayTexts = {
  ENABLED: {
    header: 'Are you sure you want to deactivate Swipe to Pay?',
    subheader:
      'This will disable payment authentication with a simple swipe. OTP option will be available for you as alternative.',
  },
  DISABLED: {
    header: 'Activate Swipe to Pay',
    subheader:
      "Don't wait for OTPs, activate Swipe to Pay & authenticate your payments with just a swipe.\n\n You can anytime opt for OTP while making a payment.",
  },
};

/**
 * Swipe to Pay goes by its own status and ignores `status`: with 'ENABLED' the note appears even
 * if `status` is false.
 */
function noteOf(current: Control, status: boolean, swipeToPay?: SwipeToPayStatus | null): string {
  const turnsOff = current === 'swipeToPay' ? swipeToPay === 'ENABLED' : status;
  // The other case gives a space instead of an empty string, so there is still a line of text
  // above the buttons.
  return turnsOff && current !== 'lock' ? 'This is temporary. You can reactivate it later.\n' : ' ';
}

function buttonTextOf(current: Control, status: boolean, swipeToPay?: SwipeToPayStatus | null): string {
  // For the lock, `status` true means that the card can be used now, so the button offers "Lock".
  // `confirmationOf` reads the value the same way.
  if (current === 'lock') return status ? 'Lock' : 'Unlock';
  const turnsOff = current === 'swipeToPay' ? swipeToPay === 'ENABLED' : status;
  return turnsOff ? 'Deactivate' : 'Reactivate';
}

const iconOf = (current: Control) => {
  // The guard also narrows `current` to the three keys of the table below, so under strict type
  // checks a new control without an icon doesn't compile.
  if (isChannel(current)) return controlNames[current].icon;
  return { lock: 'Lock', swipeToPay: 'SwipeToPay', advancedControl: 'QuorvelStatus' }[current];
};

/** Asks whether a control shall really change. While the change runs it can't be left. */
export function ModalContent({
  current,
  status,
  swipeToPayStatus,
  isDomestic = 0,
  isHighlighted,
  showModalLoader,
  onCancel,
  onConfirm,
}: ModalContentProps) {
  // This early return takes both buttons off the sheet, so a second press can't confirm the same
  // change twice.
  if (showModalLoader)
    return (
      <View style={styles.loading}>
        <LoaderAnimation height={88} width={88} />
      </View>
    );

  // `isDomestic` is a number in which 0 stands for domestic, hence the comparison: 1 gives false,
  // and the text says "international".
  const texts = swipeToPayStatus
    ? swipeToPayTexts[swipeToPayStatus]
    : confirmationOf(current, status, isDomestic === 0);
  return (
    <View style={styles.content}>
      <DrawerMarker />
      <View style={styles.icon}>
        <ControlIcon id={iconOf(current)} controlState={isHighlighted} />
      </View>
      <VynText size="r" fontStyle="bold">
        {texts.header}
      </VynText>
      <VynText color={THEME.text_body_main}>{texts.subheader}</VynText>
      <VynText size="xxs" color={THEME.text_gray}>
        {noteOf(current, status, swipeToPayStatus)}
      </VynText>
      <View style={styles.buttons}>
        <VynButton
          type={VynButtonTypes.SECONDARY_ACTIVE}
          text="Cancel"
          width={VynButtonWidthSize.SMALL}
          onPress={onCancel}
        />
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text={buttonTextOf(current, status, swipeToPayStatus)}
          width={VynButtonWidthSize.SMALL}
          onPress={onConfirm}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 220, justifyContent: 'center' },
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, paddingHorizontal: DIMENSIONS.SPACING.l },
  icon: { width: 100, alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
