/*
 * Shows the charges and the conditions of an EMI plan in a scrollable sheet, with a link to the
 * terms and a button that calls back to its owner. The plan's charges go through `PlanCharges`,
 * while amounts and tenures are put into finished strings first, which `ChargesDataSingle` shows
 * unchanged. Whether the sheet is open is up to the owner.
 */
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { API_URLS } from '../../../core/requests/API_URLS';
import { chargeText } from '../../../shared/emi/costs/rates';
import type { EmiPlan } from '../../../shared/emi/EmiPlan';
import { unitLabel } from '../../../shared/emi/tenures';
import { VynButton } from '../../../ui/buttons/VynButton';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ChargesDataSingle, PlanCharges } from './ChargesDataSingle';

interface ChargesDrawerDataViewProps {
  planData: EmiPlan;
  showHideChargesDrawer: () => void;
}

/**
 * Sections depend on the plan: without charges the "EMI Charges" heading is left out, so it never
 * stands above nothing, and without tenures the "Tenure" row is left out.
 */
export function ChargesDrawerDataView({ planData, showHideChargesDrawer }: ChargesDrawerDataViewProps) {
  const { charges, minInstalmentAmount, minTxnAmount, tenures, tenureUnit } = planData;
  // Takes the first and last entries without sorting, so the tenures must come in ascending order:
  // [3, 6, 9] gives "3 to 9". An empty list gives just " to ", which is why the row below checks
  // the length.
  const range = [tenures[0], tenures[tenures.length - 1]].join(' to ');
  return (
    <SheetScroll footer={<VynButton text="Got It" onPress={showHideChargesDrawer} />}>
      <View style={styles.column}>
        {charges.length > 0 && <Heading text="EMI Charges" />}
        <PlanCharges charges={charges} />
        <Heading text="EMI Structure" />
        <ChargesDataSingle
          displayText="Eligible Transactions"
          displaySubText={`Minimum EMI amount ${chargeText(minInstalmentAmount, 'FLAT')}`}
          value={`${chargeText(minTxnAmount, 'FLAT')} and above`}
        />
        {tenures.length > 0 && (
          <ChargesDataSingle displayText="Tenure" value={`${range} ${unitLabel(tenureUnit)}`} />
        )}
        <VynText
          underline
          color="primary"
          textAlign="left"
          accessibilityRole="link"
          onPress={() => openLink(API_URLS.quorvelEmiTermsConditions)}
          style={styles.terms}
        >
          Terms & Conditions
        </VynText>
      </View>
    </SheetScroll>
  );
}

const Heading = ({ text }: { text: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.heading}>
    {text}
  </VynText>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  heading: { marginTop: DIMENSIONS.SPACING.r, marginBottom: DIMENSIONS.SPACING.xs, color: THEME.text_black },
  terms: { alignSelf: 'flex-start', marginVertical: DIMENSIONS.SPACING.r },
});
