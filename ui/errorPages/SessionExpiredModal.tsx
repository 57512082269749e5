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

/** Ends an expired session. The only way out is "Ok", which leads to the sign-in. `SessionExpiryHost` shows it. */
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
  // Without a dark backdrop the edge must show by itself.
  sheet: { paddingTop: DIMENSIONS.SPACING.xl, boxShadow: '0px -8px 40px rgba(15, 27, 51, 0.22)' },
});
