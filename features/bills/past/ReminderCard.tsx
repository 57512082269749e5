/*
 * Draws one past bill as a card of fixed size that is itself the button for paying again. The
 * parent owns the state: `paying` decides whether the card can be pressed and whether it shows a
 * spinner, and a press hands the bill back through `onPress`. `memo` skips rendering while the
 * props are unchanged, so `onPress` should keep its identity between renders.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OperatorLogo } from '../../../shared/bills/OperatorLogo';
import type { PastBill } from '../../../shared/bills/pastBills';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ReminderCardProps {
  bill: PastBill;
  /** Order number of the past bill that the customer is paying again. Undefined if there is none. */
  paying: string | undefined;
  /**
   * Receives the whole bill, so that one callback can serve all cards of a list.
   */
  onPress: (bill: PastBill) => void;
}

/**
 * The texts are cut to one line each to fit this height. Lists reserve space through
 * `REMINDER_HEIGHT`, so a layout that needs more room must raise this number too.
 */
const HEIGHT = 124;
/** Height of a card in a list, including the space below the card. */
export const REMINDER_HEIGHT = HEIGHT + DIMENSIONS.SPACING.sm;

/** Shows a past bill with a "Pay again" button. */
export const ReminderCard = memo(function ReminderCard({ bill, paying, onPress }: ReminderCardProps) {
  const { billerName, itemIconUrl, name, identifier, tags, orderNo } = bill;
  // If `paying` is 'A2', card A2 shows the spinner, while card A1 is only disabled.
  const isPaying = paying === orderNo;
  const title = billerName || name || 'Name not available';
  // Drops missing parts together with their separator: '98765' and 'Home' give '98765 · Home', and
  // '98765' alone stays as it is.
  const details = [identifier, name].filter(Boolean).join(' · ');
  return (
    <Touchable
      label={[title, details, tags, 'Pay again'].filter(Boolean).join(', ')}
      disabled={paying !== undefined}
      state={{ busy: isPaying }}
      onPress={() => onPress(bill)}
      style={styles.card}
    >
      <View style={styles.row}>
        <OperatorLogo operatorLogoUri={itemIconUrl} />
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1}>
            {title}
          </VynText>
          <VynText size="xxs" textAlign="left" numberOfLines={1} color={THEME.text_body_main}>
            {details}
          </VynText>
        </View>
      </View>
      <View style={[styles.row, styles.footer]}>
        <VynText size="xxs" textAlign="left" numberOfLines={1} color={THEME.text_gray} style={styles.texts}>
          {tags}
        </VynText>
        {isPaying ? (
          <Spinner color={THEME.bg_button} />
        ) : (
          <VynText size="xxs" fontStyle="bold" color="primary">
            Pay again
          </VynText>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: HEIGHT,
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  footer: {
    paddingTop: DIMENSIONS.SPACING.sm,
    borderTopWidth: 1,
    borderTopColor: THEME.borderColor,
  },
});
