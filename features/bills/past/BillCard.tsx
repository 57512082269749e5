/*
 * Renders a short preview of past bills, either stacked or as a sideways strip. The parent passes
 * the list, which is cut to the first few entries, and all cards share the `pay` and `paying` of
 * one `usePayAgain`, so a running payment blocks each of them. Only the strip links to the full
 * list; its links log an action and then open `BBPSBills`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PastBill } from '../../../shared/bills/pastBills';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ReminderCard } from './ReminderCard';
import { usePayAgain } from './usePayAgain';

/**
 * Applies to both layouts: of eight bills, the first five get a card.
 */
const MAX_BILLS = 5;
/**
 * Space beside a centred container, so that the first card of the strip lines up with the content
 * above it. A screen of 400 and a container of 360 give 20.
 */
const MARGIN = (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;

interface BillCardProps {
  /** Past bills. The component is hidden if there are none. */
  bills: readonly PastBill[] | undefined;
  /** True to show the bills in a horizontal list with a "View all" button. */
  horizontal?: boolean;
  title?: string;
}

/** Shows the last paid bills. Pressing a bill starts a new payment to its biller. */
export function BillCard({ bills = [], horizontal = false, title = 'My Payments' }: BillCardProps) {
  const navigation = useNavigation();
  const { pay, paying } = usePayAgain();
  // Must stay below the hooks, because React needs the same hooks in each render, also when the
  // list goes from empty to filled.
  if (bills.length === 0) return null;

  const cards = bills
    .slice(0, MAX_BILLS)
    .map((bill) => <ReminderCard key={bill.orderNo} bill={bill} paying={paying} onPress={pay} />);
  // Returns a press handler, so it can be called during rendering without logging or navigating
  // yet.
  const openAll = (action: string) => () => {
    EventLogger.actionEvent({ action, pageName: 'BBPSEntry' });
    navigation.navigate('BBPSBills');
  };
  if (!horizontal)
    return (
      <View style={styles.column}>
        <SectionTitle title={title} />
        {cards}
      </View>
    );
  return (
    <View style={styles.column}>
      <SectionTitle
        title={title}
        more={{
          text: 'View all',
          label: 'View all your bill payments',
          onPress: openAll('View_All_Clicked'),
        }}
      />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {cards}
        {bills.length > 4 && (
          <Touchable onPress={openAll('View_More_Clicked')} style={styles.more}>
            <RoundIcon name="arrow-forward" size={32} />
            <VynText size="xxs"> More</VynText>
          </Touchable>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.sm },
  // Leaves space for the shadow of the cards.
  strip: { gap: DIMENSIONS.SPACING.sm, paddingHorizontal: MARGIN, paddingBottom: DIMENSIONS.SPACING.r },
  more: { width: 70, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.xs },
});
