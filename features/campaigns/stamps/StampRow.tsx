/*
 * Draws one stamp of a campaign as a row with its picture, number, date, points and status. The
 * status decides nearly everything: which picture is used, whether details and points appear, and
 * how the badge looks. The same content is wrapped either in a plain view or, for an unopened
 * stamp, in a button that calls `onClaim`.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { API_URLS } from '../../../core/requests/API_URLS';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Coin } from '../../../ui/money/Coin';
import { moneyParts } from '../../../ui/money/moneyParts';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';
import { isUnopened, type StampWin } from '../prizes/campaignWinnings';
import { PrizePicture } from '../prizes/PrizePicture';
import { stampFace } from '../prizes/stampFace';
import { StampBadge } from './StampBadge';

interface StampRowProps {
  win: StampWin;
  /** Number of the stamp in the list, starting at 1. */
  place: number;
  /** Opens the stamp. Undefined if the customer can't open it now. */
  onClaim?: () => void;
}

/**
 * Statuses whose points are shown without a minus sign.
 */
const wonStatuses = ['PENDING', 'CREDITED', 'READY_FOR_CUMULATIVE_CREDIT'];
/**
 * A status outside this list gets a fallback picture and no details, so a new status of the
 * backend has to be added here before its row shows any text.
 */
const knownStatuses = [...wonStatuses, 'REVERSED', 'EXPIRED', 'HIDDEN', 'UNDECLARED'];

export function StampRow({ win, place, onClaim }: StampRowProps) {
  const { status, rewards = 0, wonOn } = win;
  const isKnown = knownStatuses.includes(status);
  const url = isKnown ? stampFace(win).url : API_URLS.quorvelExclusiveRewardStampCouldNotLoad;
  // Points also appear for a reversed stamp, where `Points` puts a minus sign before them.
  // Expired, hidden and undeclared stamps show none, even if the record contains an amount. An
  // amount of 0 or a missing one is left out as well.
  const hasPoints = rewards > 0 && [...wonStatuses, 'REVERSED'].includes(status);
  const content = (
    <>
      <PrizePicture url={url} width="20%" height={64} />
      {isKnown && (
        <View style={styles.details}>
          <View style={styles.line}>
            <VynText fontStyle="bold" textAlign="left" style={styles.name}>
              {`Stamp ${place}`}
            </VynText>
            {hasPoints && <Points points={rewards} isReversed={status === 'REVERSED'} />}
          </View>
          <View style={[styles.line, styles.footer]}>
            <VynText size="xxs" textAlign="left">
              {wonOn === undefined ? '' : getFormattedDate({ date: wonOn, format: 'DD MMMM, YYYY' })}
            </VynText>
            <StampBadge status={status} text={isUnopened(win) ? 'CLAIM' : status} />
          </View>
        </View>
      )}
    </>
  );
  const style = [styles.card, status === 'EXPIRED' && styles.expired];
  // Only an unopened stamp can be pressed. It remains a button without `onClaim`, but a disabled
  // one, so the row doesn't change its structure while another stamp is being opened.
  if (!isUnopened(win)) return <View style={style}>{content}</View>;
  return (
    <Touchable label={`Claim stamp ${place}`} onPress={onClaim} disabled={!onClaim} style={style}>
      {content}
    </Touchable>
  );
}

/**
 * Shows the amount with its paise in smaller type. The minus sign comes from `isReversed` and not
 * from the number, because the row passes only amounts above 0.
 */
function Points({ points, isReversed }: { points: number; isReversed: boolean }) {
  const { whole, paise } = moneyParts(points);
  return (
    <View style={styles.points}>
      {isReversed && <VynText fontStyle="bold">- </VynText>}
      <Coin />
      <VynText fontStyle="bold">
        {whole}
        <VynText size="xxxs">{`.${paise}`}</VynText>
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...pageCard,
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.sm,
  },
  expired: { opacity: 0.8 },
  details: { flex: 1, gap: DIMENSIONS.SPACING.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  // Moves the stamp's status below the date if both don't fit in one line.
  footer: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: DIMENSIONS.SPACING.xs },
  name: { flex: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
