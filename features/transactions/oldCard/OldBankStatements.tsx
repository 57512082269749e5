/*
 * Shows the history of the customer's old card: months to choose from, the transactions of the
 * chosen month and a foldable list of statements. The parts pass no props to each other. Each
 * calls `useOldCard` and relies on its shared state, so a press in `Months` makes
 * `MonthsTransactions` show rows. On focus the page calls `open`, which has to make the card known
 * before the rest can appear.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { DraggedRowSheets } from '../../../shared/transactions/row/DraggedRowSheets';
import { TransactionView } from '../../../shared/transactions/row/TransactionView';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { PreviousSection } from '../statements/PreviousSection';
import { PreviousStatements } from '../statements/PreviousStatements';
import { EmptyComp } from './EmptyComp';
import { useOldCard } from './useOldCard';

const pageName = 'OldBankStatements';

/** Page with the transactions and statements of the card that the customer had before moving to another bank. */
export default function OldBankStatements() {
  const { card, isKnown, hasFailed, open } = useOldCard();
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    open();
    // Loads the points balance. The rows need it to show if the customer can repay a transaction with points.
    pointsBalance.fetchIfNeeded();
  });
  // `isKnown` separates "not loaded yet" from "there is no old card". Without it, the empty
  // message would already appear while the card is loading. The sheets for dragged rows are
  // outside `QueryContent`, so they don't depend on its state.
  return (
    <RepaymentPage title="Old Quorvel Statement">
      <QueryContent what="your old card" hasFailed={hasFailed} onRetry={open} placeholder={<VynLoader />}>
        {isKnown && (card ? <OldCardHistory /> : <EmptyComp type="DEFAULT" />)}
      </QueryContent>
      <DraggedRowSheets />
    </RepaymentPage>
  );
}

function OldCardHistory() {
  const { dates } = useOldCard();
  // Without `dates` the customer can't choose a month, so that part is left out, but the
  // statements are still offered.
  return (
    <>
      {dates && (
        <>
          <VynText fontStyle="bold" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
            Choose month to display transactions
          </VynText>
          <Months />
          <MonthsTransactions />
        </>
      )}
      <BankStatements />
    </>
  );
}

function Months() {
  const { dates, selected, selectMonth } = useOldCard();
  return (
    <View style={styles.months}>
      {dates?.map((month) => {
        // With no month selected, the right side is undefined, so no month with an ID is
        // highlighted. Pressing the selected month again passes null, which clears the selection.
        const isSelected = month.id === selected?.id;
        return (
          <Touchable
            key={month.id}
            state={{ selected: isSelected }}
            hitSlop={{ top: hitSlopFor(HEIGHT), bottom: hitSlopFor(HEIGHT) }}
            onPress={() => selectMonth(isSelected ? null : month)}
            style={[styles.month, isSelected && styles.selected]}
          >
            <VynText size="xs" color={isSelected ? 'white' : THEME.text_slate_gray}>
              {month.date}
            </VynText>
          </Touchable>
        );
      })}
    </View>
  );
}

function MonthsTransactions() {
  const navigation = useNavigation();
  const { transactions, selected, selectMonth } = useOldCard();
  // No transactions means that no month was chosen, so not even a placeholder is shown.
  if (!transactions) return null;
  // `transactions` is either a word for its state, such as "failed", or an object with the rows.
  // `rows` stays undefined for a word, so neither the list nor the empty message appears in that
  // case.
  const rows = typeof transactions === 'object' ? transactions.data : undefined;
  // A retry selects the same month again, which requests its transactions once more. Rows without
  // a transaction ID use their index as key.
  return (
    <QueryContent
      what="the transactions of this month"
      hasFailed={transactions === 'failed'}
      onRetry={() => selectMonth(selected)}
      placeholder={<ListLoader noOfLoader={3} loaderType={loaderTypes.TRANSACTION_LIST} />}
    >
      {rows?.length === 0 && <EmptyComp type="TRANS" />}
      {rows && rows.length > 0 && (
        <View style={styles.rows}>
          {rows.map((item, index) => (
            <TransactionView
              key={`Transaction_${item.transactionId ?? index}`}
              element={{ item, index }}
              navigation={navigation}
              screen={pageName}
              showSupport={false}
              margin={DIMENSIONS.SPACING.r}
              swipeToRedeem={false}
            />
          ))}
        </View>
      )}
    </QueryContent>
  );
}

/**
 * The statements are only requested when the customer presses the section, not when the page
 * opens.
 */
function BankStatements() {
  const navigation = useNavigation();
  const { card, statements, loadStatements } = useOldCard();
  const [isOpen, setIsOpen] = useState(false);
  const flip = () => {
    // While an open section is loading, a press does nothing: it neither closes the section nor
    // starts a second request.
    if (isOpen && statements === 'loading') return;
    loadStatements();
    setIsOpen(!isOpen);
  };
  // Checks for a value first, because `typeof null` is "object" too and reading `data` from null
  // would throw. During loading and after a failure `statements` is a word, so `summary` is
  // undefined.
  const summary = statements && typeof statements === 'object' ? statements.data : undefined;
  // A summary whose list is missing is treated like one with an empty list: both show the message
  // for no statements.
  return (
    <PreviousSection isOpen={isOpen} onPress={flip}>
      <QueryContent
        what="the statements of your old card"
        hasFailed={statements === 'failed'}
        onRetry={loadStatements}
        placeholder={<ListLoader noOfLoader={3} loaderHeight={90} />}
      >
        {summary &&
          (summary.previousStatements?.length ? (
            <PreviousStatements
              statements={summary.previousStatements}
              navigation={navigation}
              productDetails={card ?? undefined}
            />
          ) : (
            <EmptyComp type="STATEMENTS" />
          ))}
      </QueryContent>
    </PreviousSection>
  );
}

/**
 * Shared by the style and the `hitSlop` of the months, so that the touch area is worked out from
 * the real height. `Months` stands above this line but reads it only when rendering, after the
 * module has been evaluated.
 */
const HEIGHT = 35;
/**
 * Two months of 47.5% fill 95% of a line, so a third wraps and the remaining 5% becomes the space
 * between the columns. The fixed width and height keep a month's size the same when selecting it
 * removes its border.
 */
const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  month: {
    width: '47.5%',
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.text_black,
    borderRadius: 8,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderWidth: 0, backgroundColor: THEME.waitlist_blue },
  rows: { ...PANEL_STYLE, overflow: 'hidden' },
});
