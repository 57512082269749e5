/*
 * Shows what a gift card of the entered amount brings: bonus points and an EMI message. The amount
 * passes through a delay first, and the two hints are mounted only when it has stayed the same for
 * that time. Each hint then loads its own data and shows a loader, a result or nothing,
 * independently of the other.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { instalmentText } from '../../../shared/store/emi/instalmentText';
import { storeEmi } from '../../../shared/store/emi/storeEmi';
import { useRewardCalculator } from '../../../shared/store/points/useRewardCalculator';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Purchase {
  itemNo: string;
  amount: number;
}

/**
 * Typing 2500 passes through 2, 25 and 250. The delay prevents requests for these if the digits
 * follow each other within a second.
 */
const DEBOUNCE_MS = 1000;

/**
 * Shows the reward points and the monthly EMI for a gift card of this amount. Shows nothing if `amount` is undefined.
 */
export function AmountHints({ itemNo, amount }: { itemNo: string; amount: number | undefined }) {
  const [settled, setSettled] = useState<number>();
  useEffect(() => {
    // Forgets the settled amount, so that the delay starts again if the customer clears the field
    // and enters the same amount once more.
    if (amount === undefined) return setSettled(undefined);
    const timer = setTimeout(() => setSettled(amount), DEBOUNCE_MS);
    // Cancels the pending timer when the amount changes or the component unmounts.
    return () => clearTimeout(timer);
  }, [amount]);
  // Must stay below the hooks, because React needs the same hooks in the same order at each
  // render.
  if (amount === undefined) return null;
  // Hides the hints of the previous amount while the customer types a new one.
  const isSettled = settled === amount;
  return (
    <View style={[styles.hints, !isSettled && styles.waiting]}>
      {isSettled && (
        <>
          <BonusTextContainer itemNo={itemNo} amount={amount} />
          <EmiMessageContainer itemNo={itemNo} amount={amount} />
        </>
      )}
    </View>
  );
}

function BonusTextContainer({ itemNo, amount }: Purchase) {
  const { bonus, calculateRewardPoint } = useRewardCalculator();
  // `void` discards the result, because an effect may return nothing but a cleanup function.
  useEffect(() => void calculateRewardPoint(itemNo, amount), [itemNo, amount, calculateRewardPoint]);
  if (bonus.isLoading) return <Loader text="Calculating Reward Points" />;
  // Covers both missing points and a bonus of 0.
  if (!bonus.points) return null;
  return (
    <View style={[styles.line, styles.bonus]}>
      <Coin size={16} />
      <VynText size="xxs" fontStyle="bold">
        {getMoney(bonus.points, false, true)}
      </VynText>
      <VynText size="xxs">Bonus Unlocked</VynText>
    </View>
  );
}

function EmiMessageContainer({ itemNo, amount }: Purchase) {
  // The query is a dependency of the effect below. This relies on `storeEmi` returning the same
  // object for the same purchase; a new object at each render would run the effect each time.
  const query = storeEmi({ itemNo, amount, service: 'STORE' });
  const { data, isLoading } = query.useData();
  useEffect(() => void query.fetchIfNeeded(), [query]);
  // Existing data wins over the loading state, so a refetch doesn't replace the message with the
  // loader. Without data and loading, for example after an error, the hint disappears.
  if (!data) return isLoading ? <Loader text="Checking EMI offers …" /> : null;
  if (data.messageState === 'HIDDEN') return null;
  // Despite its name, `maxEligibleAmt` serves here as the amount from which EMI is offered. With a
  // value of 3000, an amount of 2000 shows the message, but 3000 or 5000 hides it, because the
  // customer has already reached the limit named in the text.
  if (data.messageState === 'LOCKED' && amount >= data.maxEligibleAmt) return null;
  return (
    <View style={styles.line}>
      <Icon name="calendar-today" size={16} color={THEME.waitlist_blue} />
      <VynText size="xxs" fontStyle="semiBold" textAlign="left" style={styles.text}>
        {data.messageState === 'SUCCESS'
          ? `EMI available: ${instalmentText(data.options[0])}`
          : `You can pay by EMI if the amount is ${getMoney(data.maxEligibleAmt, true)} or more`}
      </VynText>
    </View>
  );
}

const Loader = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <Spinner size="small" color={THEME.waitlist_blue} />
    <VynText size="xxs" color={THEME.text_body_main}>
      {text}
    </VynText>
  </View>
);

/**
 * Minimum height of one hint. While waiting, the space is two of these plus the gap between them,
 * so changes to `line` or to the number of hints must be reflected in `waiting`.
 */
const LINE = 32;
const styles = StyleSheet.create({
  hints: { gap: DIMENSIONS.SPACING.s },
  // Reserves space for both hints, so that the page doesn't move when they are loaded.
  waiting: { minHeight: 2 * LINE + DIMENSIONS.SPACING.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s, minHeight: LINE },
  text: { flex: 1 },
  bonus: {
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: '#F5D140',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: '#FFD96633',
  },
});
