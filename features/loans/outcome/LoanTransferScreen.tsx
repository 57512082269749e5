import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { tenureInWords } from '../../../shared/emi/tenures';
import { DashedLine } from '../../../ui/DashedLine';
import { Detour } from '../../../ui/Detour';
import { getMoney } from '../../../ui/money/getMoney';
import { TopPage } from '../../../ui/TopPage';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { bankAccNumberOf } from '../application/LoanTerms';
import { DetailRow } from '../DetailRow';
import { logLoanPage } from '../logLoan';
import { getLoanStatusData, hasTransferFailed, isUnpaid } from '../myLoans/loanStatus';
import { OutcomePage } from './OutcomePage';
import { useLoanOutcome } from './useLoanOutcome';

/** What became of a loan that was confirmed just now. */
export default function LoanTransferScreen() {
  const confirmed = useParams('LoanTransferScreen');
  return confirmed ? <Outcome {...confirmed} /> : <Detour to="MyLoanDashboard" />;
}

function Outcome({ status: gatewayStatus, emiId, terms }: NonNullable<Routes['LoanTransferScreen']>) {
  const navigation = useNavigation();
  const outcome = useLoanOutcome(emiId);
  const status = outcome?.status;
  const data = getLoanStatusData(status);
  useEffect(() => logLoanPage('LoanTransferScreen'), []);

  // Where the money may be on its way nobody is told to try again: the gateway may be wrong.
  const hasFailed = hasTransferFailed(status) || (gatewayStatus === 'failure' && isUnpaid(status));
  useEffect(() => {
    if (!outcome || data) return;
    navigation.whenInFront(() =>
      navigation.replace(hasFailed ? 'TransferErrorScreen' : 'TransactionPendingScreen'),
    );
  }, [navigation, outcome, data, hasFailed]);

  // A slow answer keeps nobody here: the loans say the same later.
  const leave = () => {
    navigation.replace('MyLoanDashboard');
    return true;
  };
  if (!data)
    return (
      <TopPage navigation={navigation} title="VynCash" onBackPress={leave} screenBgColor={THEME.bg_white}>
        <View style={styles.waiting}>
          <LoaderAnimation height={96} width={96} />
          <VynText size="m" fontStyle="bold" accessibilityLiveRegion="polite">
            Checking your transfer …
          </VynText>
        </View>
      </TopPage>
    );
  const { selectedAmount, selectedCategory, installmentAmount, selectedTenure, tenureUnit, account } = terms;
  return (
    <OutcomePage isGood={data.isGood} title={data.text} paragraphs={[data.subText]}>
      <View style={styles.details}>
        <DashedLine />
        <DetailRow title="Amount" text={getMoney(selectedAmount, true)} />
        <DetailRow title="Category" text={selectedCategory} />
        <DetailRow title="Account" text={bankAccNumberOf(account)} />
        <DetailRow title="EMI" text={getMoney(installmentAmount, true)} />
        <DetailRow title="Tenure" text={tenureInWords(selectedTenure, tenureUnit)} />
        <DetailRow title="Txn Id" text={emiId} />
      </View>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({
  details: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
});
