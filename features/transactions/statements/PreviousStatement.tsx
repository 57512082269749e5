/*
 * Shows one older statement, taken entirely from the route parameters, so the page loads nothing
 * before it can be drawn. The heading and the period come from the same helpers as the rows of the
 * list, which keeps their texts equal.
 */
import { StyleSheet, View } from 'react-native';
import { writtenDay } from '../../../core/helpers/dayRecords';
import { useParams } from '../../../core/navigation/useParams';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DownloadButton } from './DownloadButton';
import { monthOf, periodOf } from './PreviousStatements';

/** Page of a previous statement, with a button that downloads its PDF. */
export default function PreviousStatement() {
  // The empty default lets the destructuring work if the page is opened without parameters. The
  // statement is then undefined and the next line redirects.
  const { statement, productDetails } = useParams('PreviousStatement') ?? {};
  if (!statement) return <Redirect to="QuorvelStatement" />;
  const { tad, billDate } = statement;
  // Undefined if the start or the end can't be written as a day, and the period is then left out.
  // The download depends on billDate instead, so it can be offered without a period.
  const period = periodOf(statement);
  return (
    <RepaymentPage title={monthOf(statement)}>
      <View style={styles.card}>
        <VynText color={THEME.text_body_main}>Total amount due</VynText>
        {tad === undefined ? (
          <VynText fontStyle="bold">Not available</VynText>
        ) : (
          <MoneyComp amount={tad} size="xxl" />
        )}
        {period && (
          <VynText size="xs" color={THEME.text_gray}>
            {period}
          </VynText>
        )}
        {billDate && (
          <VynText size="xs" color={THEME.text_gray}>
            {`Bill date: ${writtenDay(billDate)}`}
          </VynText>
        )}
      </View>
      {billDate && <DownloadButton billDate={billDate} productDetails={productDetails} />}
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.l, ...PANEL_STYLE },
});
