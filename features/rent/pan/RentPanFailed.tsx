/*
 * Handles a refused PAN for the landlord in the route parameters. The message and the way back to
 * the form appear at once, while the loan offer is fetched in the background and added below them
 * if it applies.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { logRentPage } from '../logRent';
import { PanPage } from './PanPage';

/**
 * Says that the landlord's PAN was refused. The customer can correct the PAN, or take a loan instead, which needs no
 * PAN.
 */
export default function RentPanFailed() {
  // `ForLandlord` supplies the id that `goBack` needs, and opens the dashboard if there is none.
  return <ForLandlord page={Refused} />;
}

function Refused({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  // May be undefined while the offer is loading or if it couldn't be loaded. The page then simply
  // has no loan box.
  const offer = loanOffer.useData(({ data }) => data);
  // Runs once per mount. `fetchIfNeeded` puts its result in the shared query, from where `useData`
  // above passes it to this page.
  useEffect(() => {
    logRentPage('PanFailed');
    loanOffer.fetchIfNeeded();
  }, []);
  // Returns to the form. If the form is still open, it contains what the customer has entered.
  const goBack = () => navigation.navigate('LandlordDetails', { id });
  // The back button and the footer button both use `goBack`, which replaces the default of
  // `PanPage`, the dashboard. The loan box needs both an eligible customer and a positive limit:
  // an eligible customer with a limit of 0 doesn't see it.
  return (
    <PanPage
      picture={<StatusMark isGood={false} />}
      title="PAN Card Verification Failed"
      paragraphs={['Please check the details you have entered']}
      onBack={goBack}
      footer={<VynButton text="Take Me Back" onPress={goBack} />}
    >
      {offer?.eligible && offer.totalApprovedLimit > 0 && (
        <View style={styles.offer}>
          <VynText size="xxs">You can transfer up to</VynText>
          <MoneyComp
            amount={offer.totalApprovedLimit}
            size="xl"
            textColor={THEME.pl_text_green}
            hideSuperScript
          />
          <VynText size="xxs">With VynCash without PAN verification</VynText>
          <UnderlineButton
            text="Transfer Now"
            fontStyle="bold"
            onPress={() => navigation.navigate('EligibleForPlScreen')}
          />
        </View>
      )}
    </PanPage>
  );
}

const styles = StyleSheet.create({
  offer: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.pl_bg_green,
  },
});
