import { StyleSheet, View } from 'react-native';
import { settings } from '../../../core/settings';
import { links } from '../../../platform/links';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Nothing that the applicant can do in the app takes the KYC any further. */
export function KycErrorModal({ close }: { close: () => void }) {
  // A phone without a mail app still shows the address.
  const writeToSupport = () => void links.open(`mailto:${settings.supportEmail}`).catch(() => {});

  return (
    <ModalLayer isVisible onClose={close} entrance="fade" swipe="any" label="KYC Error" style={styles.middle}>
      <View style={styles.card}>
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          KYC Error
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          {'Looks like there is an error.\nPlease write to us &\nwe will get back to you soon.'}
        </VynText>
        <View style={styles.email}>
          <VynText>Email: </VynText>
          <UnderlineButton text={settings.supportEmail} color="primary" onPress={writeToSupport} />
        </View>
        <VynButton
          text="Done"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.MEDIUM}
          onPress={close}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  text: { lineHeight: 21 },
  email: { flexDirection: 'row', alignItems: 'center' },
});
