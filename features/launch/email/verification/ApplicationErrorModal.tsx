/*
 * Draws a sheet that tells the customer their application is stuck and offers the support address.
 * The parent owns its visibility: it passes isVisible, and the Done button reports the dismissal
 * and calls close. Pressing the address opens a mail and leaves the sheet up.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../../core/settings';
import { analytics } from '../../../../platform/analytics';
import { links } from '../../../../platform/links';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { ModalLayer } from '../../../../ui/sheets/ModalLayer';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { SheetProps } from '../EmailSheet';
import { MailPicture } from '../MailPicture';

/**
 * Serves both as the visible sentence and as the label of the layer, so the two can't drift apart.
 */
const text = 'We’re unable to process your application right now. Please contact us on:';

/** The application can't go on; only its button closes it. */
export function ApplicationErrorModal({ isVisible, close }: SheetProps) {
  // Doesn't call close, so the address is still there to read when the customer returns from the
  // mail app or when none could be opened.
  const writeToSupport = () => {
    analytics.event('Action_SupportEmailNoPan');
    // A phone without a mail app still shows the address.
    links.open(`mailto:${settings.supportEmail}`).catch(() => {});
  };
  const dismiss = () => {
    analytics.event('Action_DismissApplicationError');
    close();
  };
  return (
    <ModalLayer isVisible={isVisible} entrance="fade" label={text} style={styles.middle}>
      <View style={styles.card}>
        <MailPicture badge="warning" width={96} />
        <VynText color={THEME.text_body_main} style={styles.text}>
          {text}
        </VynText>
        <UnderlineButton
          text={settings.supportEmail}
          color="primary"
          fontStyle="semiBold"
          onPress={writeToSupport}
        />
        <VynButton
          text="Done"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.MEDIUM}
          onPress={dismiss}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * The card has a fixed width but only a minimum height, so a longer text or larger type makes it
 * grow. space-between spreads its four children over the 280 points, and gap keeps them apart once
 * the card is full.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  card: {
    width: 300,
    minHeight: 280,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  text: { lineHeight: 21 },
});
