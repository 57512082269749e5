/*
 * Tells the customer that the opened link has expired and that the latest one is needed. It has no
 * logic beyond `close`, which serves both the sheet and the button; `handleDynamicLink` asks for
 * it through `errorModalState` when signing in with a link fails.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { EmailSheet, SheetButton, type SheetProps } from '../EmailSheet';
import { MailPicture } from '../MailPicture';

/** The mailed link no longer signs anybody in. */
export function GenericErrorModal({ isVisible, close }: SheetProps) {
  // The sheet gets a `label` but no `title`, as the visible heading is drawn inside the pink box.
  // The minimum height follows the screen: 800 points high gives 380.
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      label="Oops"
      picture={<MailPicture badge="expired" />}
      minHeight={SCREEN_HEIGHT * 0.475}
    >
      <View style={styles.box}>
        <View style={styles.head}>
          <Icon name="info" size={20} color={THEME.text_error} />
          <VynText fontStyle="semiBold" color="error" accessibilityRole="header">
            Oops
          </VynText>
        </View>
        <VynText textAlign="left" style={styles.text}>
          You've clicked on an expired verification email link. Please click the latest verification email
          link.
        </VynText>
      </View>
      <SheetButton text="Got It" onPress={close} />
    </EmailSheet>
  );
}

/**
 * `alignSelf: 'stretch'` lets the box fill the width even where the parent centres its children.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.light_pink,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { lineHeight: 21 },
});
