/*
 * Shows the deposit that was passed in the navigation parameters, followed by the payout account
 * and a note about closing the deposit. The two parts have separate sources: the deposit is fixed
 * when the page opens, while the bank details are observed in CreditLimitIncreaseState and can
 * change while the page is open.
 */
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useObserved } from '../../../core/records/observable';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { FdDtailsCard } from './FdDtailsCard';

/** Shows the details of an FD, and the bank account that gets the money when the FD is closed. */
export default function YourFDDetailsScreen() {
  const navigation = useNavigation();
  // Undefined if the page is opened without parameters. FdDtailsCard then renders nothing, but the
  // rest of the page still appears.
  const fdData = useParams('YourFDDetailsScreen')?.data;
  // The empty object allows destructuring while no bank details are known. Both fields are then
  // undefined, and the account box is left out.
  const { accountNumber, ifsc } = useObserved(() => CreditLimitIncreaseState.bankDetails) ?? {};
  // Either of the two bank values is enough for the box to appear, and each has its own line
  // inside it. The account number is masked except for its last 2 digits, while the IFSC is shown
  // in full because it identifies a branch and not a customer.
  return (
    <ScreenWithHeader navigation={navigation} title="My Fixed Deposit">
      <PageColumn>
        <FdDtailsCard fdData={fdData} />
        {(accountNumber || ifsc) && (
          <View style={styles.account}>
            <RoundIcon name="account-balance" />
            <View style={styles.texts}>
              {accountNumber && (
                <VynText textAlign="left">
                  <VynText fontStyle="bold">Bank Account: </VynText>
                  {getMaskedNumber(accountNumber, { mask: 'xxxx', showOnlyLast: 2 })}
                </VynText>
              )}
              {ifsc && (
                <VynText size="xs" color={THEME.text_body_main} textAlign="left">
                  {`IFSC: ${ifsc}`}
                </VynText>
              )}
            </View>
          </View>
        )}
        <InfoNoteContainer text="Closure of your FD will lead to the closure of your Quorvel. Maturity amount will be deposited to above bank account." />
      </PageColumn>
    </ScreenWithHeader>
  );
}

/**
 * The texts fill the width beside the icon, so a long line wraps inside the panel.
 */
const styles = StyleSheet.create({
  account: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
