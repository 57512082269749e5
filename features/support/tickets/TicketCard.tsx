/*
 * Shows a ticket's number, creation date, stage and subject in a card, with room for extra content
 * below. The card holds no state of its own: the parent reacts to `onPress` by passing or removing
 * `children`, and their presence is what marks the card as expanded. Without `onPress` it is a
 * plain, unpressable summary.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { type Stage, stageOf, stages, type Ticket } from '../../../shared/support/tickets/Ticket';
import { Touchable } from '../../../ui/buttons/Touchable';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The `Record` type demands an entry for each `Stage`, so a stage added to the type doesn't
 * compile until it has colours here.
 */
const looks: Record<Stage, { color: string; backgroundColor: string }> = {
  open: { color: palette.blue, backgroundColor: palette.blueTint },
  resolved: { color: palette.green, backgroundColor: palette.greenTint },
  closed: { color: palette.slate, backgroundColor: palette.line },
};

interface TicketCardProps {
  ticket: Ticket;
  /** Called when the customer expands or collapses the ticket. */
  onPress?: () => void;
  /** Content that is visible while the ticket is expanded. */
  children?: ReactNode;
}

export function TicketCard({ ticket, onPress, children }: TicketCardProps) {
  const { id, subject, created_at } = ticket;
  // The stage is derived from the ticket and then picks both the colours and the label, so the two
  // can't disagree.
  const stage = stageOf(ticket);
  const { color, backgroundColor } = looks[stage];
  // If this is an empty string, `filter(Boolean)` below drops it together with the separator,
  // which leaves "#4512" instead of "#4512 · ".
  const createdOn = getFormattedDate({ date: created_at, format: 'DD MMM YYYY' });
  return (
    <View style={styles.card}>
      <Touchable
        role={onPress ? 'button' : 'none'}
        disabled={!onPress}
        state={{ expanded: Boolean(children) }}
        onPress={onPress}
        style={styles.head}
      >
        <View style={styles.row}>
          <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={1} style={styles.fill}>
            {[`#${id}`, createdOn].filter(Boolean).join(' · ')}
          </VynText>
          <VynText size="xxxs" fontStyle="bold" color={color} style={[styles.stage, { backgroundColor }]}>
            {stages[stage]}
          </VynText>
        </View>
        <VynText fontStyle="semiBold" textAlign="left" numberOfLines={3} style={styles.subject}>
          {subject || 'Your request'}
        </VynText>
      </Touchable>
      {children}
    </View>
  );
}

/**
 * `overflow: 'hidden'` in `stage` clips the label's background to its rounded corners, which iOS
 * needs for text.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  head: { gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  fill: { flex: 1 },
  stage: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
  },
  subject: { lineHeight: 20 },
});
