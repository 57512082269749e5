/*
 * Renders the two blocks of the details page: the maturity amount and date under an illustration,
 * and a panel with the number, creation date, deposits and interest rate. Values are first turned
 * into display texts, with undefined or "-" standing for an unknown one, and the markup then skips
 * whatever is unknown. Without a deposit, nothing is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { DepositIllustration } from '../../../shared/card/banners/bannerPictures';
import type { FdAccount } from '../../../shared/fd/deposits';
import { getFdDate } from '../../../shared/fd/fdBannerTexts';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { wholeRupees } from './wholeRupees';

/**
 * Formats an amount in whole rupees: "50000.75" becomes "₹  50000". For an amount such as "soon",
 * wholeRupees gives undefined, which is passed on so that the row disappears instead of showing a
 * bare currency sign.
 */
const deposited = (amount: FdAccount['initialDepositAmount']): string | undefined => {
  const rupees = wholeRupees(amount);
  return rupees === undefined ? undefined : `₹  ${rupees}`;
};

/** Lists the amounts, dates and interest rate of an FD. Unknown values are left out. */
export function FdDtailsCard({ fdData }: { fdData?: FdAccount }) {
  if (!fdData) return null;
  const { accountNo, maturityAmount, netInterestRate } = fdData;
  // The arrow function passes on the day alone. If getFdDate were given to map directly, it would
  // also receive the index and the array.
  const [maturesOn, createdOn] = [fdData.maturityDate, fdData.initialFdCreationDate].map((day) =>
    getFdDate(day),
  );
  // A row without a description isn't rendered. An interest rate of 0 is a known value and shows
  // as "0%", while null, undefined and an empty text drop the row.
  const rows = [
    { title: 'Initial Deposit', description: deposited(fdData.initialDepositAmount) },
    { title: 'Current Deposit', description: deposited(fdData.currentDepositAmount) },
    { title: 'FD Interest', description: (netInterestRate ?? '') === '' ? undefined : `${netInterestRate}%` },
  ];
  // The maturity amount is compared as a number, so "0.00" is left out just like 0. Null also
  // converts to 0, but undefined converts to NaN and therefore needs its own check.
  return (
    <>
      <View style={styles.maturity}>
        <DepositIllustration />
        {Number(maturityAmount) !== 0 && maturityAmount !== undefined && (
          <>
            <VynText size="xxs" color={THEME.text_body_main}>
              Maturity Amount
            </VynText>
            <MoneyComp amount={maturityAmount} size="xxxl" />
          </>
        )}
        {maturesOn !== '-' && (
          <VynText size="xxs" color={THEME.text_body_main}>
            {`Maturity date ${maturesOn}`}
          </VynText>
        )}
      </View>
      <View style={styles.panel}>
        {accountNo && (
          <VynText size="s" fontStyle="semiBold" textAlign="left">
            {`FD ID: ${accountNo}`}
          </VynText>
        )}
        {createdOn !== '-' && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {`Created on ${createdOn}`}
          </VynText>
        )}
        {rows.map(
          ({ title, description }) =>
            description && (
              <View key={title} style={styles.row}>
                <VynText size="xs" color={THEME.text_body_main} textAlign="left" style={styles.title}>
                  {title}
                </VynText>
                <VynText size="m" fontStyle="semiBold">
                  {description}
                </VynText>
              </View>
            ),
        )}
      </View>
    </>
  );
}

/**
 * The title takes up the free width of its row, which pushes the value to the right edge.
 */
const styles = StyleSheet.create({
  maturity: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  panel: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { flex: 1 },
});
