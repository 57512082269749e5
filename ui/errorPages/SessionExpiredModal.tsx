import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { endSession } from '../../core/session/endSession';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { ItemSeparator } from '../ItemSeparator';
import { SessionExpiredIllustration } from '../illustrations/SessionExpiredIllustration';
import { ModalLayer } from '../sheets/ModalLayer';
import { DIMENSIONS, MODAL, THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { VynText } from '../VynText';

interface SessionExpiredModalProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  showModal: boolean;
}

/**
 * Shows that the session has expired. The customer can only tap "Ok", which opens the login. Don't render this dialog
 * yourself, because `SessionExpiryHost` renders it for the whole app.
 */
export function SessionExpiredModal({ navigation, showModal }: SessionExpiredModalProps) {
  const { bottom } = useInsets();

  const signInAgain = () => {
    endSession();
    navigation.navigate('FirstScreen');
  };

  return (
    <ModalLayer
      isVisible={showModal}
      covers="everySheet"
      label="Your Session has Expired"
      backdropColor="transparent"
    >
      <View style={[MODAL.infoContainer, styles.sheet, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <SessionExpiredIllustration />
        <ItemSeparator />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Your Session has Expired
        </VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.s} />
        <VynText color={THEME.text_body_main}>{'You will be redirected to\nthe Login page'}</VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.l} />
        <VynButton
          text="Ok"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={signInAgain}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  // The shadow makes the edge of the sheet visible, because the page behind the sheet isn't darkened.
  sheet: { paddingTop: DIMENSIONS.SPACING.xl, boxShadow: '0px -8px 40px rgba(15, 27, 51, 0.22)' },
});
