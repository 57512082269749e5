/*
 * Draws the cost breakdown of a foreclosure and a confirmation sheet above it.
 * `useLoanForeclosure` supplies the quote, the busy flag and the function that closes the loan,
 * while this page keeps just the state of the sheet. Until the quote arrives, the page is in its
 * loading state and neither the breakdown nor the sheet exists. The footer button then opens the
 * sheet, and confirming there calls `close`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { InstalmentAmountDetailsSingleItem } from '../../../shared/emi/costs/InstalmentAmountDetailsSingleItem';
import { ForeCloseModal } from '../../../shared/emi/details/ForeCloseModal';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { LoanInstalment } from '../myLoans/loans';
import { PurposePicture } from '../PurposePicture';
import { useLoanForeclosure } from './useLoanForeclosure';

/** Shows the cost of foreclosing a loan and asks the customer to confirm. */
export default function LoanForecloseDetails() {
  const loan = useParams('LoanForecloseDetails')?.emiData;
  // `Details` starts fetching the quote as soon as it mounts, so it's mounted only when there is a
  // loan to fetch it for.
  return loan ? <Details loan={loan} /> : <Redirect to="MyLoanDashboard" />;
}

function Details({ loan }: { loan: LoanInstalment }) {
  const navigation = useNavigation();
  // `quote` feeds both the breakdown and the amount in the confirmation sheet. If `close` replaces
  // it with a newer quote, both change together and the customer doesn't see two different
  // amounts.
  const { quote, isClosing, close } = useLoanForeclosure(loan);
  // Separate from `isClosing`: hiding the sheet sets this to false but doesn't cancel a request
  // that is already running.
  const [isAsking, setIsAsking] = useState(false);
  // Counts the instalments that haven't been posted yet. With 12 instalments of which 5 are
  // posted, this is 12 - 5 = 7, and the card reads "7 of 12 EMIs are left to pay".
  const pending = loan.totalInstalments - loan.postedInstalments;
  // The four amounts are taken from the quote as they are. The "+" and "=" signs are labels, and
  // nothing is added up on this page, so the total shown is the quote's own `foreclosureAmount`.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Foreclose loan"
      isLoading={!quote}
      footer={
        <VynButton
          text="Foreclose"
          // This button shows a spinner too, because the customer can close the confirmation sheet while the request is
          // running.
          type={isClosing ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={() => setIsAsking(true)}
        />
      }
    >
      {quote && (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.card}>
            <View style={styles.row}>
              <PurposePicture purpose={loan.instalmentName} />
              <View style={styles.name}>
                <VynText size="m" fontStyle="bold" textAlign="left" numberOfLines={1}>
                  {`${loan.instalmentName} Cash`}
                </VynText>
                <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
                  {`${pending} of ${loan.totalInstalments} EMIs are left to pay`}
                </VynText>
              </View>
            </View>
            <InstalmentAmountDetailsSingleItem amountDescription="Principal" amountValue={quote.principal} />
            <InstalmentAmountDetailsSingleItem
              calculationSymbol="+"
              amountDescription="Interest"
              amountValue={quote.interest}
            />
            <InstalmentAmountDetailsSingleItem
              calculationSymbol="+"
              amountDescription="Foreclosure fee (inc. GST)"
              amountValue={quote.fees}
            />
            <InstalmentAmountDetailsSingleItem
              calculationSymbol="="
              amountDescription="Foreclosure Amount"
              amountValue={quote.foreclosureAmount}
              isTitleBold
            />
          </View>
          <VynText color={THEME.text_body_main} style={styles.note}>
            The foreclosure amount will be added to next month’s statement. After that, you won’t have any
            EMIs left for this loan.
          </VynText>
        </ScrollView>
      )}
      {quote && (
        <ForeCloseModal
          isVisible={isAsking}
          closeModal={() => setIsAsking(false)}
          confirmPressed={close}
          question={`Sure about foreclosing your ${loan.instalmentName}`}
          amount={quote.foreclosureAmount}
          isLoading={isClosing}
        />
      )}
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  card: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  name: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  note: { lineHeight: 21 },
});
