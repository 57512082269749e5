import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { logApproval } from '../../../../shared/controls/approval/store/logApproval';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { QuorvelLogo } from '../../../../ui/branding/QuorvelLogo';
import { Swiper } from '../../../../ui/buttons/Swiper';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { useInsets } from '../../../../ui/useInsets';
import { PurchaseHead } from './PurchaseHead';
import { SwiperEMIDetails } from './SwiperEMIDetails';

/** Height in points that stays free for the sheet's padding and for a visible strip of the page behind the sheet. */
const SHEET_EDGES = 80;
/**
 * Height in points that the content needs without the EMI plans. With less, the slider would be below the edge of a low
 * split-screen window.
 */
const MIN_HEIGHT = 270;
/**
 * Minimum space between the system bars for the logo and for the usual layout of the EMI plans, in points. With less,
 * the EMI plans would be below the edge, and nothing would show that EMIs are possible.
 */
const MIN_SPACE = 500;

export function SwiperBody() {
  const { acsTransactionId, emiDetails, currency } = useSwipeToPay((state) => state.transactionData);
  const { authorizeTransaction, stateChangeTenureSelected } = useSwipeToPay.getState();
  const { top, bottom } = useInsets();
  // Uses the current height, because `SCREEN_HEIGHT` is wrong after the customer turns the phone or opens split screen.
  const { height } = useWindowDimensions();
  const space = height - top - bottom;
  const maxHeight = Math.max(space - SHEET_EDGES, MIN_HEIGHT);
  const isLow = space < MIN_SPACE;
  const offer = currency === 'INR' ? emiDetails : null;
  const shown = offer ? 'SWIPE_TO_PAY_POPPED_UP_WITH_EMI' : 'SWIPE_TO_PAY_POPPED_UP';

  useEffect(() => {
    // The full payment is selected until the customer chooses an EMI plan.
    stateChangeTenureSelected(0);
    logApproval(shown, acsTransactionId);
  }, [shown, acsTransactionId, stateChangeTenureSelected]);

  const decide = (event: string, result: boolean) => () => {
    logApproval(event, acsTransactionId);
    authorizeTransaction(result, acsTransactionId);
  };

  return (
    <View style={[styles.column, { maxHeight }]}>
      <PurchaseHead title="Swipe To Pay" />
      <UnderlineButton
        text="Cancel"
        color={THEME.text_body_main}
        btnStyle={styles.cancel}
        onPress={decide('TRANSACTION_CANCELED', false)}
      />
      {offer && <SwiperEMIDetails offer={offer} isLow={isLow} />}
      {!isLow && <QuorvelLogo />}
      <Swiper
        text="Swipe to approve"
        width={SCREEN_WIDTH * 0.85}
        size={55}
        canDisabled
        onSwipeComplete={decide('SWIPED', true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
  cancel: { position: 'absolute', top: 0, right: 0 },
});
