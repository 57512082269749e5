/*
 * Shows the result of a bill or recharge payment in a dialog. `outcome` decides whether the dialog
 * is visible and triggers the log event, the vibration and the confetti, while `shown` supplies
 * the content, so that it survives the closing animation. An order gets its status and a details
 * button; a cancelled or refused payment gets a title and a text instead. The parent owns the
 * outcome, and the dialog's buttons and its dismissal all go through `onClose`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { vibration } from '../../../platform/vibration';
import { BBPS_NAV_PARAMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { type OrderSummary, summaryOf } from '../../../shared/orders/bill/orderSummary';
import { RechargeOrderInfo } from '../../../shared/orders/bill/RechargeOrderInfo';
import { RechargeTransactionStatus } from '../../../shared/orders/bill/RechargeTransactionStatus';
import { stateByStage } from '../../../shared/orders/orderStates';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Confetti } from '../../../ui/Confetti';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Dialog } from '../../../ui/sheets/Dialog';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import type { BillOutcome } from './billOutcome';

interface OrderStatusModalProps {
  /** Result of the payment. The dialog is hidden while the result is null. */
  outcome: BillOutcome | null;
  /** Bill or recharge that the customer wanted to pay. The dialog shows its details if no order was created. */
  wanted: OrderSummary;
  /** Page that the back button of the order details opens. */
  returnScreen: 'BBPSEntry' | 'RechargeStart';
  /**
   * Must set `outcome` to null, because the dialog has no visibility state of its own.
   */
  onClose: () => void;
}

export function OrderStatusModal({ outcome, wanted, returnScreen, onClose }: OrderStatusModalProps) {
  const navigation = useNavigation();
  // `outcome` is already null during the closing animation, so the dialog keeps showing the last result.
  const shown = useLastNonNull(outcome);
  // Comes from `shown` and not from `outcome`, so that the details button doesn't vanish while the
  // dialog closes. Undefined for cancelled and refused payments, whose details come from `wanted`.
  const order = shown?.is === 'order' ? shown.order : undefined;
  const pageName = navigation.currentRouteName ?? returnScreen;
  // Runs again for each new `outcome` object. If a pending order is completed while the dialog is
  // open, the phone vibrates a second time and the new status is logged.
  useEffect(() => {
    if (!outcome) return;
    // An order logs its own status, a cancelled payment logs "CANCEL", and a refused one logs
    // "refused".
    const orderStatus =
      outcome.is === 'order' ? outcome.order.status : outcome.is === 'cancelled' ? 'CANCEL' : outcome.is;
    EventLogger.pageEvent({ pageName: navigation.currentRouteName ?? '', orderStatus });
    vibration.vibrate(200);
  }, [outcome, navigation]);

  const viewDetails = () => {
    if (!order) return;
    EventLogger.actionEvent({ action: 'viewDetailsClicked', pageName });
    // Has to come before `navigate`. In `BillCheckout`, closing also navigates to `returnScreen`
    // if the order may be paid. In the reverse order, that navigation would come last and lead
    // away from the order details.
    onClose();
    navigation.navigate('VoucherOrderDetails', {
      orderNo: order.orderNo,
      kind: BBPS_NAV_PARAMS.MobRechargePrePaid,
      returnScreen,
    });
  };
  return (
    <Dialog
      isVisible={outcome !== null}
      onClose={() => {
        // Logged only when the dialog itself asks to close. The Close button calls `onClose`
        // directly.
        EventLogger.actionEvent({ action: 'Back_Or_Outside_Press', pageName });
        onClose();
      }}
      label="Payment status"
      boxStyle={styles.box}
    >
      <SheetScroll
        footer={
          <View style={styles.footer}>
            {order && <VynButton text="View Details" onPress={viewDetails} />}
            <VynButton text="Close" {...tinted} onPress={onClose} />
          </View>
        }
      >
        <View style={styles.content}>
          {order && <RechargeTransactionStatus order={order} subCategory={wanted.subCategory} />}
          {shown && shown.is !== 'order' && <WithoutOrder outcome={shown} />}
          <RechargeOrderInfo summary={order ? summaryOf(order, wanted) : wanted} />
        </View>
      </SheetScroll>
      {outcome?.is === 'order' && stateByStage(outcome.order) === 'ORDER_SUCCESS' && (
        <Confetti height={320} style={styles.confetti} />
      )}
    </Dialog>
  );
}

/**
 * The keys must match the `is` values of `BillOutcome` except "order". The text for "refused" is
 * empty because `WithoutOrder` shows the message of the outcome there.
 */
const words = {
  cancelled: { title: 'Payment cancelled', text: 'Nothing was paid.' },
  refused: { title: 'Nothing was paid', text: '' },
};

function WithoutOrder({ outcome }: { outcome: Exclude<BillOutcome, { is: 'order' }> }) {
  const { title, text } = words[outcome.is];
  return (
    <View style={styles.content}>
      <StatusMark isGood={false} size={48} />
      <AnnouncedText size="s" fontStyle="bold" accessibilityRole="header">
        {title}
      </AnnouncedText>
      <AnnouncedText size="xs" color={THEME.text_body_main}>
        {outcome.is === 'refused' ? outcome.message : text}
      </AnnouncedText>
    </View>
  );
}

/** Width of the dialog's content. */
const INSIDE = DIMENSIONS.SCREEN_WIDTH * 0.9 - 2 * DIMENSIONS.SPACING.l;

/**
 * On a screen 400 wide, the box is 360 wide. The confetti starts 400 * 0.05 = 20 to the left of
 * it, which is half of the remaining 40.
 */
const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.SCREEN_WIDTH * 0.9,
    borderTopWidth: 5,
    borderTopColor: THEME.bg_blue_pacific,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  content: { width: INSIDE, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  footer: { width: INSIDE, gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.sm },
  confetti: { left: -DIMENSIONS.SCREEN_WIDTH * 0.05, top: 0 },
});
