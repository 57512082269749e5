/*
 * Draws the ticket-like panel that active and closed disputes share, and opens the details page
 * when it is pressed. The wrappers pass `isActive` and, for a closed dispute, an `outcome`
 * element, so this component doesn't need to know the dispute's status. A column of circles in the
 * page's background colour covers parts of the left edge, which makes it look torn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { Dispute } from '../../../shared/transactions/disputes';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DisputeSuperScriptAmount } from './DisputeSuperScriptAmount';

/**
 * The part of a dispute that a row needs from its caller. The wrappers take these props and set
 * `isActive` and `outcome` themselves.
 */
export interface DisputeRowProps
  extends Pick<Dispute, 'disputeNumber' | 'merchantName' | 'disputeCreateDate' | 'disputeAmount'> {
  /**
   * Only `navigate` is required, so a caller can pass an object without the other navigation
   * methods.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

interface FrameProps extends DisputeRowProps {
  /**
   * Decides the border, the number of circles and whether the dispute number can be selected as
   * text.
   */
  isActive: boolean;
  /** Result of the dispute. Undefined if the dispute is still active. */
  outcome?: ReactNode;
}

const MAX_NAME_LENGTH = 15;
/**
 * A name of exactly 15 characters stays whole. "Sixteen letters." has 16, so it is cut to 15 and
 * shown as "Sixteen letters...". The dots come on top of the limit, so a cut name is 18 characters
 * long.
 */
const cut = (name: string) => (name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH)}...` : name);

/** Shows a dispute in a panel that looks like a torn ticket. */
export function DisputeRow(props: FrameProps) {
  const { disputeNumber, merchantName, disputeCreateDate, disputeAmount, navigation, isActive, outcome } =
    props;
  // The numbers only serve as keys. What counts is the length: five circles for an active dispute,
  // four for a closed one. The column spreads them evenly over the height of the row.
  const circles = isActive ? [0, 1, 2, 3, 4] : [0, 1, 2, 3];
  return (
    <Touchable
      onPress={() => navigation.navigate('DisputeDetails', { disputeNumber })}
      style={[styles.row, isActive && styles.active]}
    >
      <View style={styles.circles}>
        {circles.map((circle) => (
          <View key={circle} style={[styles.circle, isActive && styles.activeCircle]} />
        ))}
      </View>
      <View style={styles.left}>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          Created
        </VynText>
        <VynText size="xs" fontStyle="semiBold" textAlign="left">
          {disputeCreateDate ? getFormattedDate({ date: disputeCreateDate }) : '–'}
        </VynText>
        {outcome}
      </View>
      <View style={styles.divider} />
      <View style={styles.right}>
        <VynText size="xxs" textAlign="left">
          {`Merchant: ${cut(merchantName)}`}
        </VynText>
        <DisputeSuperScriptAmount amount={disputeAmount} />
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" selectable={isActive}>
          {`Dispute #${disputeNumber}`}
        </VynText>
      </View>
    </Touchable>
  );
}

/**
 * The circles are 12 wide and shifted left by 6, so half of each lies outside the row, where
 * `overflow: 'hidden'` cuts it off. That property stands after `PANEL_STYLE`, so the panel's style
 * can't override it. The row has no left padding, which would move the circles away from the edge.
 * Active circles repeat the row's border, so that the outline follows the tears.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingRight: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
    overflow: 'hidden',
  },
  active: { borderWidth: 1, borderColor: THEME.waitlist_blue },
  // Circles that make the card's edge look torn. Half of each circle is outside the card.
  circles: { justifyContent: 'space-between', marginLeft: -6 },
  circle: { width: 12, height: 12, borderRadius: 6, backgroundColor: THEME.bg_primary_background },
  activeCircle: { borderWidth: 1, borderColor: THEME.waitlist_blue },
  left: { flex: 4, gap: DIMENSIONS.SPACING.xs },
  divider: { width: 1, backgroundColor: THEME.divider_grey },
  right: { flex: 6, gap: DIMENSIONS.SPACING.xs, alignItems: 'flex-start' },
});
