/*
 * Shows the customer's balances and opens the drawer that explains them. `refreshOutstanding`
 * loads the data, `useOutStandingBalance` supplies it to the render, and both need the same
 * `cardHolderStatus`. The figures and the breakdown are checked separately, so one can appear
 * without the other.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { namedOutstanding } from '../../../shared/repayment/namedOutstanding';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BalanceDrawer } from './BalanceDrawer';
import { refreshOutstanding, useOutStandingBalance } from './useOutStandingBalance';

/** Shows the outstanding amount and the available balance, with a button that explains how they are calculated. */
export function OutstandingSummary({ cardHolderStatus }: { cardHolderStatus: string | undefined }) {
  // Each amount is compared with undefined below, so a balance of 0 is still shown. Without an
  // available balance, the outstanding amount takes up the whole row.
  const { totalBalance, availableBalance, hasFailed, breakDown } = useOutStandingBalance(cardHolderStatus);
  // Kept here and not in the drawer, so it survives if `breakDown` is missing for a while and the
  // drawer is unmounted.
  const [isOpen, setIsOpen] = useState(false);
  useFocusEffect(() => refreshOutstanding(cardHolderStatus));
  // Also refreshes when the status changes while the page stays in front, for example from
  // undefined to a loaded value. React treats the returned value as a cleanup, so
  // `refreshOutstanding` mustn't return a promise.
  useEffect(() => refreshOutstanding(cardHolderStatus), [cardHolderStatus]);
  return (
    <View style={styles.card}>
      <QueryContent
        what="your balance"
        hasFailed={hasFailed}
        onRetry={() => refreshOutstanding(cardHolderStatus)}
        placeholder={<Skeleton style={{ height: 44 }} />}
      >
        {totalBalance !== undefined && (
          <View style={styles.figures}>
            <Figure {...namedOutstanding('Current outstanding', totalBalance)} />
            {availableBalance !== undefined && <Figure title="Available limit" amount={availableBalance} />}
          </View>
        )}
      </QueryContent>
      {breakDown && (
        <>
          <UnderlineButton
            text="How do we calculate these amounts?"
            fontSize="xxs"
            onPress={() => setIsOpen(true)}
          />
          <BalanceDrawer isVisible={isOpen} closeModal={() => setIsOpen(false)} breakDown={breakDown} />
        </>
      )}
    </View>
  );
}

/**
 * Two figures share the width equally. A long amount shrinks to fit on one line instead of
 * wrapping.
 */
const Figure = ({ title, amount }: { title: string; amount: number }) => (
  <View style={styles.figure}>
    <VynText size="xxs" color={THEME.text_body_main}>
      {title}
    </VynText>
    <MoneyComp amount={amount} size="m" adjustsFontSizeToFit numberOfLines={1} />
  </View>
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  figures: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'flex-end', gap: DIMENSIONS.SPACING.r },
  figure: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
