/*
 * Offers a monthly limit in two ways: as chips computed from the customer's own card limit, or as
 * an amount typed in a drawer. Both ways end in `onChoose`, and the parent keeps the selected
 * limit and passes it back as `limit`. Only the drawer's visibility is local state. Until the card
 * limit is known, a query placeholder takes the place of all this.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { balances } from '../../../shared/cardBill/balances';
import { FdAmountSelector } from '../../../shared/fd/FdAmountSelector';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getLimits } from '../familyLimits';
import { FamilyAmountDrawer } from './FamilyAmountDrawer';

interface LimitChoiceProps {
  /** Selected monthly limit in rupees. Null if no limit is selected yet. */
  limit: number | null;
  onChoose: (rupees: number) => void;
  /**
   * Customer's own credit limit. The chips and the drawer both need it, so neither is rendered
   * while it is null.
   */
  cardLimit: number | null;
}

/** Suggests a few monthly limits for a family member, and lets the customer type another limit. */
export function LimitChoice({ limit, onChoose, cardLimit }: LimitChoiceProps) {
  const [isTyping, setIsTyping] = useState(false);
  // Read before the early return below, because hooks have to run in the same order on every
  // render. The value matters only while `cardLimit` is null.
  const hasFailed = balances.useData((state) => state.hasFailed);
  // Compares with null instead of testing for a falsy value, so a card limit of 0 still gets past
  // the placeholder.
  if (cardLimit === null)
    return (
      <QueryContent
        what="your credit limit"
        hasFailed={hasFailed}
        onRetry={balances.fetchIfNeeded}
        placeholder={<Skeleton style={styles.field} />}
      />
    );
  return (
    <View style={styles.column}>
      <Touchable
        label={
          limit === null ? 'Enter a monthly limit' : `Change the monthly limit of ${getMoney(limit, true)}`
        }
        onPress={() => setIsTyping(true)}
        style={styles.field}
      >
        <MoneyComp amount={limit ?? ''} size="l" hideSuperScript />
        <Icon name="edit" size={18} color={THEME.waitlist_blue} />
      </Touchable>
      <View accessibilityRole="radiogroup" accessibilityLabel="Monthly limit" style={styles.chips}>
        {getLimits(cardLimit).map((amount) => (
          <FdAmountSelector
            key={amount}
            amount={amount}
            isSelected={amount === limit}
            setSelected={onChoose}
          />
        ))}
      </View>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.tip}>
        <VynText size="xxs" fontStyle="bold">
          Tip:
        </VynText>
        {' You can reset the assigned credit limit later from the My Family section'}
      </VynText>
      <FamilyAmountDrawer
        isVisible={isTyping}
        cardLimit={cardLimit}
        closeModal={() => setIsTyping(false)}
        onContinue={(rupees) => {
          // The drawer's visibility comes from `isTyping`, so continuing has to reset it here.
          setIsTyping(false);
          // A typed amount goes the same way as a pressed chip. A chip is then marked only if its
          // amount is exactly equal, so a typed 12345 leaves them unmarked unless 12345 is itself
          // suggested.
          onChoose(rupees);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_item,
  },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.s,
  },
  tip: { lineHeight: 18 },
});
