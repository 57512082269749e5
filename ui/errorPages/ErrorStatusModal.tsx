import { StyleSheet, View } from 'react-native';
import { settings } from '../../core/settings';
import { analytics } from '../../platform/analytics';
import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { ItemSeparator } from '../ItemSeparator';
import { ModalLayer } from '../sheets/ModalLayer';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { supportMailAddress } from './supportMail';

interface ErrorStatusModalProps {
  isVisible: boolean;
  gotItHandler: () => void;
  errorCode: string;
}

/** The code to quote and a way to write to the support. */
export function ErrorStatusModal({ isVisible, gotItHandler, errorCode }: ErrorStatusModalProps) {
  const writeMail = async () => {
    analytics.event('Action_SupportEmailError', { errorCode });
    try {
      await links.open(supportMailAddress(errorCode));
    } catch {
      toast.show(`No mail app found. Write to ${settings.supportEmail}`, 'long');
    }
  };

  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={gotItHandler}
      swipe="down"
      label="More Info"
      style={styles.middle}
    >
      <View style={styles.card}>
        <VynText size="r" fontStyle="bold" numberOfLines={4}>
          Error Code: {errorCode}
        </VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.l} />
        <VynText fontStyle="semiBold">Need Help?</VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.xs} />
        <VynText color={THEME.text_body_main}>Email Us:</VynText>
        <UnderlineButton
          text={settings.supportEmail}
          color="primary"
          fontStyle="semiBold"
          onPress={writeMail}
        />
        <ItemSeparator height={DIMENSIONS.SPACING.l} />
        <VynButton
          text="Got It"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.MEDIUM}
          onPress={gotItHandler}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  card: {
    width: 300,
    minHeight: 280,
    padding: DIMENSIONS.SPACING.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
});
