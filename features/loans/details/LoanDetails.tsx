/*
 * Draws the page of a single loan: its header, amounts and instalment timeline, plus the ways into
 * foreclosure. The outer component finds the loan from the route parameter and the `loans` query,
 * and the inner one draws it. While the loan is ongoing, the footer button leads to
 * `LoanForecloseDetails` and the header icon opens the `ForeclosureHelp` sheet. For other loans
 * both are left out.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { AmountDetails } from '../../../shared/emi/details/AmountDetails';
import { EMI_DETAILS_GROUND, EmiDetailsHeader } from '../../../shared/emi/details/EmiDetailsHeader';
import { TenureTimeline } from '../../../shared/emi/details/TenureTimeline';
import { onDate } from '../../../shared/emi/details/timeline';
import { useOpenedEmi } from '../../../shared/emi/details/useOpenedEmi';
import { isOngoing } from '../../../shared/emi/emiStatus';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction } from '../logLoan';
import type { LoanInstalment } from '../myLoans/loans';
import { loans } from '../myLoans/loans';
import { PurposePicture } from '../PurposePicture';
import { ForeclosureHelp } from './ForeclosureHelp';

const pageName = 'LoanDetails';

/** Shows the progress of a loan. The customer can foreclose it here. */
export default function LoanDetails() {
  const list = loans.useData(({ data }) => data);
  // Gets the loan from the route together with the list from the query. The optional chaining lets
  // the page open without parameters: the hook then receives undefined, and if it finds no loan,
  // the next line redirects to the dashboard.
  const loan = useOpenedEmi(useParams('LoanDetails')?.singleEmiData, list);
  return loan ? <Details loan={loan} /> : <Redirect to="MyLoanDashboard" />;
}

/**
 * Kept apart from `LoanDetails` so that its hooks and calculations start with a loan that exists.
 * React doesn't allow hooks to be called after a conditional return in the same component.
 */
function Details({ loan }: { loan: LoanInstalment }) {
  const navigation = useNavigation();
  const [showForeclosureDrawer, setShowForeclosureDrawer] = useState(false);
  const date = onDate(loan);
  // Decides three things together: the footer button, the help icon and the icon's press handler.
  // Keep them on the same condition, or a loan that is no longer ongoing could still offer
  // foreclosure.
  const isRunning = isOngoing(loan.status);
  const foreclose = () => {
    logLoanAction(pageName, 'ForecloseEmi');
    // The parameter is called `emiData` here, while this page itself is opened with
    // `singleEmiData`. `LoanForecloseDetails` reads `emiData` and redirects to the dashboard if
    // it's missing.
    navigation.navigate('LoanForecloseDetails', { emiData: loan });
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={EMI_DETAILS_GROUND}
      hasSafeArea
      footer={isRunning && <VynButton {...tinted} text="Foreclose loan" onPress={foreclose} />}
    >
      <TopHeader
        text="Loan details"
        onBackPress={navigation.goBack}
        backgroundColor={EMI_DETAILS_GROUND}
        paddingBottom={false}
        right={isRunning && <Icon name="help-outline" size={22} color="white" />}
        rightLabel="Help with closing your loan early"
        onRightPress={isRunning ? () => setShowForeclosureDrawer(true) : undefined}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EmiDetailsHeader
          data={loan}
          kind="loan"
          name={`${loan.instalmentName} Cash`}
          picture={<PurposePicture purpose={loan.instalmentName} size={55} />}
        />
        {date ? <VynText fontStyle="semiBold">{date}</VynText> : null}
        <AmountDetails
          emi={loan}
          onToggle={(isCollapsed) =>
            EventLogger.actionEvent({
              pageName,
              action: isCollapsed ? 'AmountHideDetails' : 'AmountShowDetails',
            })
          }
        />
        <TenureTimeline emi={loan} />
      </ScrollView>
      <ForeclosureHelp
        loan={loan}
        isVisible={showForeclosureDrawer}
        closeModal={() => setShowForeclosureDrawer(false)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
