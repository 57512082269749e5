/*
 * Shows the charges of the card, combined from two independent queries: the card fees and the EMI
 * charges, which supply the interest rate. Both are loaded when the page gets the focus and again
 * on a retry. The interest rate becomes the first row of the open card, ahead of the percentage
 * fees, while fixed fees go into a second card that starts closed. If either query fails, the page
 * reports an error, but fees that have arrived can still be shown.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { interestRate } from '../../../shared/emi/costs/rates';
import { type EmiCharges, emiCharges } from '../../../shared/emi/emiCharges';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { InterestRateNote } from '../billDay/notes';
import { ChargesCard } from './ChargesCard';
import { cardFees, type Fee } from './cardFees';

/**
 * Returns a list so that the caller can spread it: without a rate it is empty and the row is
 * simply missing.
 */
function interestFee(charges: EmiCharges | undefined): Fee[] {
  const amount = interestRate(charges && { purchase: charges.purchase }, 'purchase');
  if (amount === null) return [];
  const detail = charges?.purchase[0]?.charges[0]?.displaySubText;
  return [
    {
      token: 'interest',
      name: 'Interest Rate - Unpaid dues',
      feeApplicableType: 'PERCENTAGE',
      amount,
      detail,
    },
  ];
}

/**
 * An expired session isn't logged, as it is not a fault of the request.
 */
const report = (method: string, error: unknown) => {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${method} in QuorvelCharges, ${error}`);
};

export default function QuorvelCharges() {
  const navigation = useNavigation();
  const { data: fees, hasFailed } = cardFees.useData();
  const { data: charges, hasFailed: lacksInterest } = emiCharges.useData();

  // Each request has its own catch, so one failure doesn't hold up the other. Only a failure of
  // the EMI charges shows a toast; both are logged.
  const load = () => {
    cardFees.invalidate();
    cardFees.ensureData().catch((error) => report('getAdditionalFees', error));
    emiCharges.fetch().catch((error) => {
      report('getEmiCharges', error);
      showErrorToast(error, {}, 'Please try after some time', 'long');
    });
  };
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'QuorvelCharges' });
    load();
  });

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => {
        navigation.goBack();
        // Tells the caller that the back press is handled, so that it doesn't trigger a second
        // step back.
        return true;
      }}
      screenBgColor={THEME.bg_primary_background}
    >
      <CommonHeader text="Quorvel Charges" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <InterestRateNote />
        <QueryContent
          what="the charges"
          hasFailed={hasFailed || lacksInterest}
          onRetry={load}
          placeholder={<Skeleton style={styles.placeholder} />}
        >
          {fees && (
            <>
              <ChargesCard
                icon="receipt"
                title="Transaction Charges"
                fees={[...interestFee(charges), ...fees.additional]}
                startsOpen
              />
              <ChargesCard icon="credit-card" title="Replacement Charges" fees={fees.replacement} />
            </>
          )}
        </QueryContent>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 180, borderRadius: 20 },
});
