/*
 * Loads the transaction named in the navigation parameters and shows a loader, an error with a
 * retry button, or the details. The data comes from the `useTransactionDetails` store: the page
 * passes it a reference and then renders whatever state the store reports. `Details` shows the
 * amount, the timeline and both sides of the payment, while `Actions` fills the footer. The footer
 * can stay empty at first, because the store switches the buttons on in a later update.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { clipboard } from '../../../platform/clipboard';
import { toast } from '../../../platform/toast';
import { callBot } from '../../../shared/support/callBot';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { UpiInfoContainer } from '../../../ui/boxes/UpiInfoContainer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ListError } from '../../../ui/placeholders/ListError';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { BANK_LOGO_SIZE, BankLogo } from '../banks/BankLogo';
import { PaymentTimeline } from './PaymentTimeline';
import { TransactionCard } from './TransactionCard';
import type { TransactionDetails } from './transactionDetails';
import { useTransactionDetails } from './useTransactionDetails';

/**
 * Has to be one constant outside the component. A new `{}` in each render would change the
 * dependency of the effect below and start another fetch each time. Without parameters, this empty
 * reference has no request ID and no type, so the store ends in the state `ERROR`.
 */
const unknown = {};

/** Shows a UPI transaction, with buttons to pay again or to complain. */
export default function UPITransactionDetails() {
  const navigation = useNavigation();
  const { transactionData = unknown, returnScreen } = useParams('UPITransactionDetails') ?? {};
  const { transactionDetails, transactionDetailsState, getTransactionDetails } = useTransactionDetails();
  // `void` drops the promise, because React expects an effect to return either nothing or a
  // cleanup function. The effect runs again if the page receives another transaction.
  useEffect(() => void getTransactionDetails(transactionData), [getTransactionDetails, transactionData]);

  // Falsy while loading and after an error, which hides the details and the footer together.
  const shown = transactionDetailsState === 'CONTENT' && transactionDetails;

  // Used by the header and by the back press of the screen, so both lead to the same place:
  // `returnScreen` if the caller passed one, otherwise the previous page.
  const leave = () => {
    if (returnScreen) navigation.navigate(returnScreen);
    else navigation.goBack();
    // By React Native's convention for back handlers, `true` means that the press has been
    // handled, so the default back action doesn't run as well.
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      statusBgColor="white"
      barStyle="dark-content"
      onBackPress={leave}
      footer={shown && <Actions {...shown.uiData} />}
    >
      <CommonHeader text="Transaction Details" onBackPress={leave} />
      {transactionDetailsState === 'LOADING' && <VynLoader />}
      {transactionDetailsState === 'ERROR' && (
        <ListError
          hasFailed
          header="We couldn’t load this transaction"
          description="We can’t show this now. Please try again."
        >
          <VynButton text="Try again" onPress={() => getTransactionDetails(transactionData)} />
        </ListError>
      )}
      {shown && <Details details={shown} />}
    </Screen>
  );
}

/**
 * For a payment made by the customer, `initiatedFrom` holds the payee despite its name: `Actions`
 * pays that same VPA again. `receivedFrom` holds the bank account of the customer. If the other
 * party has no name, the VPA serves as the title and also appears below it.
 */
function Details({ details: { uiData } }: { details: TransactionDetails }) {
  const { titleBar, timeline, statusPillData, initiatedFrom, receivedFrom, transactionData } = uiData;
  // Both values come straight from the response and may be absent or of another type, hence the
  // `typeof` checks before they are rendered. An empty remark is left out too, so that no heading
  // stands without a text.
  const { gatewayTransactionId, remarks } = transactionData;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
      <MoneyComp
        amount={titleBar.amount.money}
        size="xxxl"
        fontStyle="bold"
        textColor={titleBar.amount.color}
      />
      <VynText size="xxs" color={THEME.text_gray}>
        {titleBar.transactionTime}
      </VynText>
      <PaymentTimeline timeline={timeline} statusPillData={statusPillData} />
      <UpiInfoContainer color={THEME.bg_grey}>
        <View style={styles.parts}>
          <PaymentDetail header={initiatedFrom.header}>
            <TransactionCard
              title={initiatedFrom.name || initiatedFrom.vpa}
              logo={<Initial text={initiatedFrom.logo} />}
              bottomComp={<Small>{initiatedFrom.vpa}</Small>}
            />
          </PaymentDetail>
          <PaymentDetail header={receivedFrom.header}>
            <TransactionCard
              title={receivedFrom.bankName}
              logo={
                receivedFrom.logo ? (
                  <BankLogo logo={receivedFrom.logo} />
                ) : (
                  <RoundIcon name="account-balance" size={BANK_LOGO_SIZE} />
                )
              }
              bottomComp={receivedFrom.utr && <Small>{receivedFrom.utr}</Small>}
              rightComp={receivedFrom.copyHandler && <CopyButton {...receivedFrom.copyHandler} />}
            />
          </PaymentDetail>
          {typeof remarks === 'string' && remarks !== '' && (
            <PaymentDetail header="Note">
              <Small>{remarks}</Small>
            </PaymentDetail>
          )}
          {typeof gatewayTransactionId === 'string' && (
            <PaymentDetail header="Transaction ID">
              <Small>{gatewayTransactionId}</Small>
            </PaymentDetail>
          )}
        </View>
      </UpiInfoContainer>
    </ScrollView>
  );
}

const PaymentDetail = ({ header, children }: { header: string; children: ReactNode }) => (
  <View style={styles.part}>
    <VynText size="xxs" fontStyle="semiBold" color={THEME.text_gray} textAlign="left">
      {header}
    </VynText>
    {children}
  </View>
);

const Small = ({ children }: { children: ReactNode }) => (
  <VynText size="xxs" textAlign="left">
    {children}
  </VynText>
);

/**
 * Stands in for a logo, with the same size as `BankLogo`, so the titles of both cards line up.
 */
const Initial = ({ text }: { text: string }) => (
  <View style={styles.initial}>
    <VynText size="m" fontStyle="bold" color="primary">
      {text.toUpperCase()}
    </VynText>
  </View>
);

/**
 * Copies `str`, which is the bare reference number without the prefix `UTR : ` that the card
 * shows. The second handler of `then` catches a failed copy, so the customer gets a message in
 * either case and no rejection is left unhandled.
 */
function CopyButton({ str, copyMsg }: { str: string; copyMsg: string }) {
  const copy = () =>
    clipboard.copy(str).then(
      () => toast.show(copyMsg),
      () => toast.show('We couldn’t copy the UTR. Please try again.'),
    );
  return (
    <Touchable label="Copy the UTR (bank reference number)" onPress={copy} hitSlop={12}>
      <Icon name="content-copy" size={20} color={THEME.waitlist_blue} />
    </Touchable>
  );
}

/**
 * Renders no button as long as both flags are false, which is the case until the store has the
 * result of `getButtons`.
 */
function Actions({ buttons, initiatedFrom: payee, transactionData }: TransactionDetails['uiData']) {
  const navigation = useNavigation();
  const payAgain = () => {
    // Encoding keeps characters such as `&` or a space in a name from breaking the query.
    // `ravi@arbor` and `Ravi Kumar` give `pa=ravi%40arbor&pn=Ravi%20Kumar`. The link contains no
    // amount, so the earlier amount isn't carried over.
    const query = `pa=${encodeURIComponent(payee.vpa)}&pn=${encodeURIComponent(payee.name)}`;
    useUpiPayment.getState().beginPayment({
      paymentData: { intentUrl: `upi://pay?${query}`, paymentType: 'INTENT' },
      // Name of the page that the app returns to after the payment.
      paymentInitiatedFrom: 'UPITransactionDetails',
    });
    // Comes after `beginPayment`, so the payment data is handed to the shared store before the
    // page opens.
    navigation.navigate('UPIPayment');
  };
  // A missing ID is sent as an empty string, because `String(undefined)` would send the word
  // `undefined`.
  const complain = () =>
    callBot(navigation, {
      calledFrom: 'upiTransaction',
      chatBotTransactionId: String(transactionData.gatewayTransactionId ?? ''),
    });
  return (
    <>
      {buttons.showPayAgain && <VynButton text="Pay again" onPress={payAgain} />}
      {buttons.showRaiseComplaint && <VynButton text="Raise a complaint" {...tinted} onPress={complain} />}
    </>
  );
}

/**
 * Half of `BANK_LOGO_SIZE` as the radius turns the square of `initial` into a circle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.xl },
  parts: { gap: DIMENSIONS.SPACING.l },
  part: { gap: DIMENSIONS.SPACING.s },
  initial: {
    width: BANK_LOGO_SIZE,
    height: BANK_LOGO_SIZE,
    borderRadius: BANK_LOGO_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
});
