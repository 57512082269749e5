import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeyboard } from '../../../core/helpers/useKeyboard';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { getWayBack } from '../../../shared/upi/payment/getWayBack';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { LoaderWithBack } from '../../../ui/headers/LoaderWithBack';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { closeSheets } from '../closeSheets';
import { SetupModal } from '../setup/SetupModal';
import { AccountsInfo } from './AccountsInfo';
import { AccountsInfoModal } from './AccountsInfoModal';
import { ErrorModal } from './ErrorModal';
import { PayFooter } from './PayFooter';
import { PaymentInfo } from './PaymentInfo';

/** Shows the payee, the amount and the account of a payment that another app, a website or a link has requested. */
export default function UpiPayment() {
  const requestNo = useUpiPayment((state) => state.requestNo);
  // The key resets the page if another payment link arrives while the page is open.
  return <PaymentOf key={requestNo} />;
}

function PaymentOf() {
  const navigation = useNavigation();
  const paymentType = useUpiPayment((state) => state.paymentData.paymentType);
  const isMandate = paymentType === 'MANDATE_INTENT';
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'UpiPayment' });
    closeSheets();
  }, []);

  const begin = () => {
    const { startPayment, startProcess } = useUpiPayment.getState();
    // For a mandate, the payment SDK shows its own page, where the customer approves or declines the mandate.
    return isMandate ? startPayment(navigation) : startProcess();
  };
  const goBack = () => {
    navigation.navigate(getWayBack(useUpiPayment.getState().paymentInitiatedFrom));
    return true;
  };
  // Leaves the page if the payment ended while another page was in front, or if there is no payment.
  useFocusEffect(() => {
    const { isOver, paymentData, leave } = useUpiPayment.getState();
    if (isOver || !paymentData.paymentType) goBack();
    return leave;
  });
  return (
    <Screen navigation={navigation} barStyle="dark-content" statusBgColor="white" onBackPress={goBack}>
      {isMandate ? <LoaderWithBack onBack={goBack} /> : <Content goBack={goBack} />}
      <SetupModal
        // UPI is only prepared for payment links and mandates. Collect requests are paid in a sheet above their list,
        // not on this page.
        isVisible={paymentType === 'INTENT' || isMandate}
        executor={begin}
        onBackPress={goBack}
        // Keeps this page open during the UPI setup, because the payment continues here afterwards. By default,
        // `SetupModal` leaves the page.
        onContinue={() => {}}
        processType="INTENT"
      />
      <AccountsInfoModal />
      <ErrorModal />
      <PayAgainDialog question={useUpiPayment((state) => state.question)} />
    </Screen>
  );
}

function Content({ goBack }: { goBack: () => void }) {
  const [room, setRoom] = useState(0);
  const keyboard = useKeyboard();
  const { bottom } = useInsets();
  // On a small phone with an open keyboard, the footer scrolls with the content, so that the amount field stays
  // visible.
  const isTight = keyboard > 0 && room - keyboard < ROOM_FOR_BOTH;
  // The account stays visible at the bottom of the page, so that the customer sees it before paying. While the keyboard
  // is open, the account scrolls with the rest of the page instead.
  const accounts = (
    <View style={styles.accounts}>
      <AccountsInfo />
    </View>
  );
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={[styles.page, { paddingBottom: keyboard + bottom }]}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <BackArrow onPress={goBack} icon="arrow-back" color={THEME.text_black} style={styles.back} />
        <PaymentInfo height={usePayeeHeight(room)} />
        {keyboard > 0 && accounts}
        {isTight && <PayFooter />}
      </ScrollView>
      {keyboard === 0 && accounts}
      {!isTight && <PayFooter />}
    </View>
  );
}

const USUAL_HEIGHT = 290;
const LEAST_HEIGHT = 220;
/** Height of the footer if it contains a warning. */
const FOOTER_HEIGHT = 200;
const ROOM_FOR_BOTH = LEAST_HEIGHT + FOOTER_HEIGHT;
/** Longest time that a keyboard needs to open, in milliseconds. */
const KEYBOARD_MS = 500;

/**
 * Returns the height of the section that shows the payee. The height depends on the keyboard, and is 0 until it is
 * clear whether the keyboard opens.
 */
function usePayeeHeight(room: number): number {
  const keyboard = useKeyboard();
  const [height, setHeight] = useState(0);
  const isReady = useUpiPayment((state) => state.infoUiState === 'CONTENT');
  const isFixed = useUpiPayment((state) => !state.paymentInfo.amountEditable);

  useEffect(() => {
    if (keyboard > 0) setHeight((known) => known || Math.max(room - keyboard - FOOTER_HEIGHT, LEAST_HEIGHT));
  }, [keyboard, room]);
  useEffect(() => {
    if (isFixed) setHeight(USUAL_HEIGHT);
  }, [isFixed]);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => setHeight((known) => known || USUAL_HEIGHT), KEYBOARD_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
  return height;
}

const styles = StyleSheet.create({
  page: { flex: 1, width: SCREEN_WIDTH, backgroundColor: THEME.bg_white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: DIMENSIONS.SPACING.xxl,
  },
  back: { position: 'absolute', top: ARROW_TOP, left: '7.5%', zIndex: 1 },
  accounts: { paddingTop: DIMENSIONS.SPACING.l },
});
