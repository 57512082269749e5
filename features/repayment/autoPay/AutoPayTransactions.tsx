/*
 * Lists the debits that belong to the customer's AutoPay entries, one row per debit. The rows come
 * from the shared `autoPayStatus` query, which is fetched if needed whenever the page gains focus.
 * The page flattens the repayment requests of the entries into one list and hands each to `Debit`,
 * together with a title built from the first entry's mandate. `QueryContent` gets the failure
 * flag, the retry function and the placeholder for the time without data.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import type { AutoDebit } from '../../../shared/repayment/autoPay/Mandate';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { getMoney } from '../../../ui/money/getMoney';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { mandateTitle } from './mandateTitle';

/**
 * Lowercases the whole text first, so that backend capitals don't survive: "NOT PAID" becomes "Not
 * Paid". An underscore counts as part of a word, so "IN_PROGRESS" becomes "In_progress".
 */
const capitalised = (text: string) => text.toLowerCase().replace(/\b\w/g, (letter) => letter.toUpperCase());

export default function AutoPayTransactions() {
  const navigation = useNavigation();
  const { data: entries, hasFailed } = autoPayStatus.useData();
  useFocusEffect(() => {
    analytics.event('Page_RePaymentStatus');
    autoPayStatus.fetchIfNeeded();
  });
  // All rows take their title from the first entry's mandate, even rows from later entries.
  // Without a mandate, the title is plain "Auto-Pay".
  const mandate = entries?.[0]?.cardholderRepaymentMandate;
  // An entry without repayment requests adds no rows. The list is also empty while `entries` is
  // undefined, so the message about no transactions checks `entries` too; otherwise it would claim
  // that there are none before the data has arrived.
  const debits = entries?.flatMap(({ repaymentRequest }) => repaymentRequest ?? []) ?? [];
  return (
    <RepaymentPage title="Auto-Pay Transactions" onBackKey={() => navigation.navigate('ConfirmAmount')}>
      <QueryContent
        isWholePage
        what="your past Auto-Pay payments"
        hasFailed={hasFailed}
        onRetry={autoPayStatus.fetchIfNeeded}
        placeholder={<Skeleton style={styles.loading} />}
      >
        {entries && debits.length === 0 && <ListError header="No Transactions to Show" description="" />}
        {debits.map((debit, index) => (
          <Debit
            // The index keeps the key unique if two debits have the same time.
            key={`${debit.createdAt} ${index}`}
            debit={debit}
            title={mandate ? mandateTitle(mandate) : 'Auto-Pay'}
          />
        ))}
      </QueryContent>
    </RepaymentPage>
  );
}

/**
 * A missing amount goes to `getMoney` as NaN rather than 0, so it isn't presented as a debit of
 * zero. The status is compared in lower case, and every status other than "success" gets the
 * warning colour. Without a status, only the amount is shown.
 */
const Debit = ({ debit: { createdAt, amount, status }, title }: { debit: AutoDebit; title: string }) => (
  <View style={styles.row}>
    <RoundIcon name="receipt" />
    <View style={styles.texts}>
      <VynText size="xs" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
        {title}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray} textAlign="left">
        {createdAt ? getFormattedDate({ date: createdAt, format: 'DD MMM YY' }) : ''}
      </VynText>
    </View>
    <View style={styles.end}>
      <VynText fontStyle="bold">{getMoney(amount ?? Number.NaN)}</VynText>
      {status && (
        <VynText size="xxs" color={status.toLowerCase() === 'success' ? 'success' : THEME.text_warn}>
          {capitalised(status)}
        </VynText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  loading: { height: 72, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  row: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  end: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xxs },
});
