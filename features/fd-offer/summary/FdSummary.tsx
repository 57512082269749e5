/*
 * Lists the figures of the stored credit offer and the account that pays, and leads to the payment
 * on `FDCreation`. `Summary` reads the offer and the session through hooks and turns them into
 * rows for `SummaryList`. The wrapper at the end requires a deposit amount before the page is
 * shown. The button, the header and the back press share one function, so each of them leads to
 * the payment.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { idAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { depositRows } from './depositRows';
import { MetalModal } from './MetalModal';
import { SummaryList, type SummaryRow } from './SummaryList';

/**
 * Shows the details of an unpaid deposit, with a button that opens the payment. The page opens after a failed payment
 * (`failed`), or from a push notification.
 */
function Summary() {
  const navigation = useNavigation();
  // The parameters may be missing altogether. Only a real `true` counts as a failed payment; it
  // adds the note and changes the text of the button.
  const hasFailed = useParams('FDSummary')?.failed === true;
  const [isModalVisible, setIsModalVisible] = useState(false);
  const offer = creditOffer.useData(({ data }) => data);
  // The defaults replace undefined, so a missing offer and a missing field both reach
  // `depositRows` as null.
  const { fdAmount = null, approvedOffer = null, fdInterestRate = null, tenureYears = null } = offer ?? {};
  // The ID comes from the first bank account in the session; the row further down is hidden if
  // there is none.
  const accountNumber = useSession((data) => idAt('accountNumber', data.fdBankDetails[0]));

  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'FDSummary' }));
  // Also handles back presses, so the applicant doesn't return to the page before this one. The
  // result `true` tells React Native's back handling that the press has been dealt with; the
  // button ignores it.
  const toPayment = () => {
    navigation.navigate('FDCreation', { status: 'CREATE' });
    return true;
  };

  // Derived from the same `fdAmount` that the rows show, so the metal status always fits the
  // displayed amount.
  const isMetal = getMetalStatus({ amount: fdAmount });
  // The rows can ask for the metal card through `onWantMetal`, which opens the `MetalModal` below.
  const rows: SummaryRow[] = depositRows(
    {
      fdAmount,
      creditLimit: approvedOffer,
      interestRate: fdInterestRate,
      tenureYears,
      isMetal,
    },
    { onWantMetal: () => setIsModalVisible(true) },
  );
  // Without an account number, `visible` is false and the value stays empty, so `getMaskedNumber`
  // is called only with a number. `isCurreny` is spelled as in `SummaryRow`, and the compiler
  // rejects any other spelling.
  const account: SummaryRow = {
    id: 4,
    label: 'Pay from this account',
    value: accountNumber ? getMaskedNumber(accountNumber) : '',
    isCurreny: false,
    logo: 'receipt',
    showDash: false,
    visible: Boolean(accountNumber),
  };
  // The account row comes last, after the figures of the deposit.
  return (
    <Screen
      navigation={navigation}
      onBackPress={toPayment}
      footer={
        <VynButton text={hasFailed ? 'Try payment again' : 'Continue to payment'} onPress={toPayment} />
      }
    >
      <CommonHeader text="Summary of your FD" onBackPress={toPayment} />
      <SummaryList data={[...rows, account]}>
        {hasFailed && (
          <View style={styles.note}>
            <Icon name="info" size={20} color={THEME.state_pending} />
            <VynText size="xs" textAlign="left" style={styles.text}>
              Your last payment was not completed. You still need to pay for your FD.
            </VynText>
          </View>
        )}
      </SummaryList>
      <MetalModal isVisible={isModalVisible} closeModal={() => setIsModalVisible(false)} />
    </Screen>
  );
}

/**
 * The check uses the truth value of `fdAmount`: 5000 gives undefined, while 0, null and a missing
 * offer all give `StatusScreen`. It calls `getData` and not the hook `useData`, because it is a
 * plain callback and not a component.
 */
const FdSummary = forApplicants(Summary, () =>
  creditOffer.getData()?.fdAmount ? undefined : { backTo: 'StatusScreen' },
);
export default FdSummary;

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_yellow_info,
  },
  text: { flex: 1, lineHeight: 20 },
});
