/*
 * Shows a sheet with an animated hint about which option to pick in Apple's dialog, and a button
 * to go on. The close button and the layer's own dismissal both report to `close`, whereas
 * "Continue" reports only to `onContinue`. Opening Apple's dialog and hiding this sheet after
 * "Continue" are therefore up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { SheetProps } from '../../../../shared/launch/email/EmailSheet';
import { MIN_TOUCH_SIZE, Touchable } from '../../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Icon } from '../../../../ui/icons/Icon';
import { ModalLayer } from '../../../../ui/sheets/ModalLayer';
import { DIMENSIONS, MODAL, SCREEN_HEIGHT, THEME } from '../../../../ui/theme/THEME';
import { useInsets } from '../../../../ui/useInsets';
import { VynText } from '../../../../ui/VynText';
import { PhoneList } from './PhoneList';

/**
 * Serves as both the visible heading and the label of the modal layer, so the two can't drift
 * apart.
 */
const title = 'Please click on “Share My Email”';
/**
 * Has no `chosen`, so the first frame highlights nothing. The second frame copies the same title
 * and rows and adds only the highlight, which therefore seems to blink: 900 ms off, 900 ms on.
 */
const appleSheet = { title: 'Sign in with Apple', rows: ['Share My Email', 'Hide My Email'] };
/** Frames of an animation that selects "Share My Email" again and again. */
const pages = [appleSheet, { ...appleSheet, chosen: 'Share My Email' }];

/**
 * Asks the customer to share the email ID. This sheet opens before Apple's own dialog, in which the customer could hide
 * the email ID.
 */
export function ShareAppleEmail({ isVisible, close, onContinue }: SheetProps & { onContinue: () => void }) {
  // The bottom inset is added to the panel's padding, so that "Continue" stays clear of the system
  // area at the screen's lower edge.
  const { bottom } = useInsets();
  return (
    <ModalLayer isVisible={isVisible} onClose={close} swipe="down" label={title}>
      <View style={styles.sheet}>
        <Touchable label="Close" onPress={close} style={styles.close}>
          <Icon name="close" />
        </Touchable>
        <View style={[MODAL.infoContainer, styles.panel, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
          <PhoneList pages={pages} pageMs={900} />
          <View style={styles.texts}>
            <VynText size="m" fontStyle="bold" numberOfLines={1} accessibilityRole="header">
              {title}
            </VynText>
            <VynText color={THEME.text_body_main}>We need your real email ID to verify your account.</VynText>
          </View>
          <VynButton
            text="Continue"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={onContinue}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Dividing by 1.35 makes the sheet about 74% of the screen's height, for example 593 of 800. The
 * close button takes its fixed size from that, and `panel` fills what remains below the gap.
 */
const styles = StyleSheet.create({
  sheet: { height: SCREEN_HEIGHT / 1.35, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  close: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MIN_TOUCH_SIZE / 2,
    backgroundColor: THEME.bg_white,
  },
  panel: { flex: 1, justifyContent: 'space-evenly' },
  texts: { width: '88%', gap: DIMENSIONS.SPACING.s },
});
