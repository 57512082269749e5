/*
 * Renders the bank account for bill payments and lets the customer copy its number or send all
 * details to somebody else. The content sits inside `OwnBill`, and its data comes from the
 * `virtualAccount` query: focusing the page requests the account, and `useData` rerenders the page
 * from its loading state to the details as soon as they are there. If the request fails while the
 * page is open, the page shows a toast and closes instead of offering a retry. Both ways of
 * sharing use the same message text.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { clipboard } from '../../../platform/clipboard';
import { shareSheet, shareTargets } from '../../../platform/shareSheet';
import { toast } from '../../../platform/toast';
import { OwnBill } from '../../../shared/repayment/bill/OwnBill';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HowItWorksModal } from './HowItWorksModal';
import { virtualAccount } from './virtualAccount';

/**
 * Takes its fields from the query, without the null or undefined case, so they don't have to be
 * declared a second time here.
 */
type Account = NonNullable<ReturnType<typeof virtualAccount.getData>>;

/**
 * Puts one detail on each line, because the recipient gets nothing but this string. The account
 * type is a fixed text here and on the page, as the query doesn't supply one.
 */
const messageOf = ({ beneficiaryName, accountNumber, ifsc }: Account): string =>
  [
    'Hi,',
    'Here are my unique Quorvel repayment account details to make my bill payment:',
    `Beneficiary Name : ${beneficiaryName},`,
    `Account No : ${accountNumber},`,
    `IFSC Code : ${ifsc},`,
    'Account Type : Current',
  ].join('\n');

/**
 * Shared by `OwnBill`, the loading state and the loaded page, so that the title stays the same
 * when one replaces the other.
 */
const title = 'Pay by bank transfer';

/** Shows the bank account to which customers can transfer money to pay their bill. */
const QuorvelAccountDetails = () => (
  <OwnBill title={title}>
    <CardAccount />
  </OwnBill>
);
export default QuorvelAccountDetails;

/**
 * Keeps the hooks below `OwnBill`, so that no account is requested if `OwnBill` doesn't render its
 * children. The hooks must stay above the early return for a missing account, because React needs
 * them in the same order in each render.
 */
function CardAccount() {
  const navigation = useNavigation();
  const account = virtualAccount.useData(({ data }) => data);
  const [isWhatsappInstalled, setIsWhatsappInstalled] = useState(false);
  const [showHowItWorksModal, setShowHowItWorksModal] = useState(false);
  useFocusEffect(() => {
    analytics.event('Page_QuorvelAccountDetails');
    // Doesn't use the resolved value. The account reaches the page through `useData` above, so
    // only the failure needs handling here.
    virtualAccount.ensureData().catch((error) => {
      // An expired session gets neither a log entry nor a toast from this page, and the page stays
      // open.
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in getVirtualAccountDetails in QuorvelAccountDetails ${error}`);
      // The request may fail after the customer has moved on. Without this check, the toast would
      // appear on another page, and `goBack` would close that page instead of this one. The error
      // is logged before the check, so it is recorded in both cases.
      if (!navigation.isFocused()) return;
      showStandardErrorToast(error);
      navigation.goBack();
    });
  });
  useEffect(() => {
    // The WhatsApp button stays hidden until the check has answered yes. If the check fails, the
    // state stays false and the customer still has the general share button.
    shareSheet.isInstalled(shareTargets.WHATSAPP).then(setIsWhatsappInstalled, () => {});
  }, []);
  // Also covers the moment between a failed request and the closing of the page. Below this line,
  // `account` can't be empty, so the handlers need no checks of their own.
  if (!account) return <RepaymentPage title={title} isLoading />;

  const copy = async () => {
    // The toast has to wait for the clipboard, or it would confirm a copy that hasn't happened
    // yet.
    await clipboard.copy(account.accountNumber);
    toast.show('Account number copied', 'short');
  };
  // Ignores errors of the share sheet, because the message may have been sent anyway.
  const content = { title: 'Quorvel account', message: messageOf(account) };
  const share = () => shareSheet.open(content).catch(() => {});
  const shareToWhatsapp = () => shareSheet.openIn(shareTargets.WHATSAPP, content).catch(() => {});

  return (
    <RepaymentPage
      title={title}
      footer={
        <>
          <VynButton text="Copy account number" onPress={copy} />
          {isWhatsappInstalled && (
            <VynButton {...tinted} text="Send details on WhatsApp" onPress={shareToWhatsapp} />
          )}
          <VynButton {...tinted} text="Share" onPress={share} />
        </>
      }
    >
      <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
        To pay your card bill, send money to this account from any bank.
      </VynText>
      <View style={styles.card}>
        <Line name="Account number" value={account.accountNumber} />
        <Line name="Beneficiary name" value={account.beneficiaryName} />
        <Line name="IFSC code" value={account.ifsc} />
        <Line name="Account type" value="Current" />
      </View>
      <UnderlineButton text="How it works" onPress={() => setShowHowItWorksModal(true)} />
      <HowItWorksModal isVisible={showHowItWorksModal} closeModal={() => setShowHowItWorksModal(false)} />
    </RepaymentPage>
  );
}

/**
 * The value is selectable, because the page has a copy button for the account number but not for
 * the other details.
 */
const Line = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.line}>
    <VynText size="xxs" color={THEME.text_gray} textAlign="left">
      {name}
    </VynText>
    <VynText size="m" fontStyle="bold" textAlign="left" selectable>
      {value}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  text: { lineHeight: 21 },
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  line: { gap: DIMENSIONS.SPACING.xxs },
});
