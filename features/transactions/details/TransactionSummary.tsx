/*
 * Renders the top panel of the transaction page: who was paid, how much, in which state, when and
 * where. The data flows one way, from the `transaction` prop to the texts, and the component keeps
 * no state of its own. Most fields may be missing, so each part either has a fallback text or is
 * left out. The only way back to the caller is `onSeeDetails`, which the button at the bottom
 * calls.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { ForexIdentifier } from '../../../shared/transactions/foreign/ForexIdentifier';
import { isReversed } from '../../../shared/transactions/isReversed';
import { BonusPoints } from '../../../shared/transactions/points/BonusPoints';
import { bonusPointsTypes } from '../../../shared/transactions/points/bonusPointsTypes';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface TransactionSummaryProps {
  transaction: CardTransaction;
  /**
   * Called when the customer presses "See details". What opens then is up to the caller, because
   * the panel has no navigation or sheet of its own.
   */
  onSeeDetails: () => void;
}

/**
 * Words the final state from the customer's side: money that came in is "Received". Any other
 * type, also an undefined one, gives "Settled".
 */
const settled = (type?: string) => (type === 'credit' ? 'Received' : 'Settled');

export function TransactionSummary({ transaction, onSeeDetails }: TransactionSummaryProps) {
  const { merchant, merchantLogo, category, amount, type, state, transactionDateTime } = transaction;
  // The empty object keeps the destructuring from throwing if the additional details or their
  // merchant are missing.
  const { city, country } = transaction.additionalTransactionDetails?.merchant ?? {};
  // Drops missing and empty parts before joining, so no stray comma appears: Kochi and IN give
  // "Kochi, IN", a lone SG gives "SG". With neither, the result is an empty string and the
  // location row is hidden.
  const place = [city, country].filter(Boolean).join(', ');
  const isCredit = type === 'credit';
  return (
    <View style={styles.card}>
      <CategoryIcon category={category ?? 'Other'} merchantLogo={merchantLogo} imageSizeType="big" />
      <VynText size="m" fontStyle="bold" numberOfLines={4}>
        {merchant ?? 'Card transaction'}
      </VynText>
      <View style={styles.amount}>
        {isCredit && (
          <VynText size="xl" fontStyle="bold" color="success">
            +
          </VynText>
        )}
        <MoneyComp
          // Shows a dash if the amount is unknown, because ₹ 0 would be wrong.
          amount={amount ?? '₹ –'}
          size="xxl"
          textColor={isCredit ? THEME.state_success : THEME.text_black}
        />
      </View>
      <View style={styles.tags}>
        {state && (
          <Tag
            text={state === 'Settled' ? settled(type) : state}
            tone={state === 'Settled' ? 'good' : isReversed(transaction) ? 'past' : 'open'}
          />
        )}
        <ForexIdentifier transaction={transaction} size="xxs" inDetailView />
      </View>
      {transactionDateTime && (
        <VynText size="xs" color={THEME.text_body_main}>
          {getFormattedDate({ date: transactionDateTime, format: 'DD MMM, h:mm A' })}
        </VynText>
      )}
      <BonusPoints transaction={transaction} from={bonusPointsTypes.DetailsView} />
      {place !== '' && (
        <View style={styles.place}>
          <VynText size="xs" color={THEME.text_body_main}>
            Location:
          </VynText>
          <VynText size="xs" fontStyle="semiBold" textAlign="right" style={styles.placeName}>
            {place}
          </VynText>
        </View>
      )}
      <UnderlineButton text="See details" onPress={onSeeDetails} />
    </View>
  );
}

/**
 * `PANEL_STYLE` is spread last in `card`, so its values win over `gap`, `padding` or `alignItems`
 * if it sets them too. `placeName` takes the remaining width, which lets a long place wrap beside
 * its label.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  amount: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  tags: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  place: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.s,
  },
  placeName: { flex: 1 },
});
