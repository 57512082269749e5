import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { OpenDashboardUtils } from '../../../shared/upi/openDashboard/OpenDashboardUtils';
import { getWayBack, isPaidAgain } from '../../../shared/upi/payment/getWayBack';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Explains why a payment can't start. Closing the sheet also closes the payment page. */
export function ErrorModal() {
  const navigation = useNavigation();
  const { errorModalState, error, paymentData, paymentInitiatedFrom, resetState } = useUpiPayment();

  const dismiss = () => {
    // Returns to the page that started the payment, for example a payment gateway's page that is still open below.
    if (isPaidAgain(paymentInitiatedFrom) || GLOBAL_DATA.isInAppPayment)
      navigation.navigate(getWayBack(paymentInitiatedFrom));
    else {
      // On Android, the app closes, so that the customer returns to the app that requested the payment. Collect
      // requests don't come from another app.
      if (os.name === 'android' && paymentData.paymentType !== 'COLLECT') shell.exitApp();
      navigation.navigate(OpenDashboardUtils.getReturnScreen());
    }
    resetState();
  };
  return (
    <Drawer isVisible={errorModalState !== 'DEFAULT'} closeModal={dismiss} label={error.header}>
      <DrawerMarker />
      <View style={styles.column}>
        <ErrorIllustration width={120} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {error.header}
        </VynText>
        <VynText color={THEME.text_body_main}>{error.subHeader}</VynText>
        <VynButton
          text="Try Again"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={dismiss}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
