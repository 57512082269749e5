/*
 * Draws the primary card from two sources: the card object, which gives number, expiry and logo,
 * and the session, whose status takes precedence. The resulting status picks the badge's text from
 * the table and its colours, green for ACTIVE and amber for the rest. The component keeps no state
 * of its own, so a new status appears when the session hook renders it again.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../core/session/GLOBAL_DATA';
import { palette } from '../../ui/theme/palette';
import { DIMENSIONS, SHADOW, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import type { CardDetails } from '../card/details/CardDetails';
import type { CardStatus } from '../card/details/cardEnums';

/**
 * The Record type makes the compiler ask for a text as soon as CardStatus gains a member. LOST and
 * STOLEN share one text on purpose of display: both read "Blocked".
 */
const statusTexts: Record<CardStatus, string> = {
  ACTIVE: 'Active',
  SUSPENDED: 'Locked',
  INACTIVE: 'Not activated yet',
  LOST: 'Blocked',
  STOLEN: 'Blocked',
  NOT_CREATED: 'On its way',
};

/** The primary card as one knows it: last digits, expiry, network, and whether it can be used. */
export function CardSummary({ card }: { card: CardDetails }) {
  // A lock elsewhere changes the session, and with it what is drawn here.
  const changed = useSession((data) => data.cardStatus[0]) as CardStatus | null;
  // The card's own status counts only while the session has null. If the card says ACTIVE and the
  // session SUSPENDED, the badge reads "Locked" in amber.
  const status = changed ?? card.cardStatus;
  const isActive = status === 'ACTIVE';
  // A card without a number gives an empty string, so the dots stand alone. The label puts spaces
  // between the digits, "1234" becoming "1 2 3 4", so that a screen reader can speak them one at a
  // time.
  const lastDigits = card.cardNumber?.slice(-4) ?? '';

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <VynText size="m" fontStyle="bold" color="white">
          Quorvel
        </VynText>
        {status && (
          <View style={[styles.badge, !isActive && styles.warningBadge]}>
            <VynText size="xxs" fontStyle="semiBold" color={isActive ? palette.green : palette.amber}>
              {statusTexts[status]}
            </VynText>
          </View>
        )}
      </View>
      <VynText
        size="l"
        fontStyle="semiBold"
        color="white"
        textAlign="left"
        accessibilityLabel={`Card ending in ${lastDigits.split('').join(' ')}`}
        style={styles.number}
      >
        {`••••  ••••  ••••  ${lastDigits}`}
      </VynText>
      <View style={styles.row}>
        <VynText size="xxs" color="white">
          {card.expirationMonth && `Valid till ${card.getExpiryDateStr()}`}
        </VynText>
        {card.getLogo({ sizeOfSvg: 28, type: 'WHITE' })}
      </View>
    </View>
  );
}

/**
 * The card's height follows from its width through aspectRatio: about 317 wide gives 200 high.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 1.586,
    justifyContent: 'space-between',
    padding: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.dark_blue_text,
    ...SHADOW.level_2,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: palette.greenTint,
  },
  warningBadge: { backgroundColor: palette.amberTint },
  number: { letterSpacing: 1 },
});
