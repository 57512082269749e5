/*
 * Combines the balance and the limit from the session with the load state of `balances`. The
 * amount, the limit and the bar can stay visible after a failed load, next to a message and a
 * retry. While the balance is still null and nothing has failed, a loader takes the place of the
 * amount.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { balances, spendingLimitIn } from '../../../../shared/cardBill/balances';
import { LineLoader } from '../../../../shared/home/dashboard/LineLoader';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { getMoney } from '../../../../ui/money/getMoney';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * Appends the alpha value CC, which is 204 of 255 or 80%. This works as long as `palette.white` is
 * a hex colour of six digits.
 */
const quiet = `${palette.white}CC`;

/** Shows how much the customer can still spend, as an amount and as a part of the credit limit. */
export function CreditLine() {
  // Null means that the balance isn't known, which differs from 0: a balance of 0 is shown as an
  // amount.
  const available = useSession((data) => data.availableBalance[0]);
  const limit = useSession(spendingLimitIn);
  const hasFailed = balances.useData((state) => state.hasFailed);
  // Renders nothing for customers without a card, because they have no balance.
  const hasCard = useSession((data) => data.appDashboardState) === 3;
  // A failure is still shown to customers without a card, since the message and the retry don't
  // need a balance.
  if (available === null && !hasCard && !hasFailed) return null;

  // 30,000 of 120,000 gives 0.25, a bar of 25%. The clamp keeps a negative balance at 0 and one
  // above the limit at 1. A missing or zero limit also gives 0, which avoids a division by zero.
  const share = limit && available ? Math.min(1, Math.max(0, available / limit)) : 0;
  // After a failure without a balance, just the label, message and retry show. With an earlier
  // balance, the message stands above the amount and warns that it may be old.
  return (
    <View style={styles.block}>
      <VynText size="xxs" color={quiet} textAlign="left">
        Available to spend
      </VynText>
      {hasFailed && (
        <View style={styles.failed}>
          <AnnouncedText size="xxs" color="white" textAlign="left" style={styles.reason}>
            {available === null ? 'We couldn’t load your balance.' : 'This balance may not be up to date.'}
          </AnnouncedText>
          <UnderlineButton text="Retry" color="white" fontStyle="bold" onPress={balances.fetchIfNeeded} />
        </View>
      )}
      {(available !== null || !hasFailed) && (
        <>
          <View style={styles.amounts}>
            {available === null ? (
              <View style={styles.loading}>
                <LineLoader width={150} height={28} />
              </View>
            ) : (
              <MoneyComp amount={available} size="xl" textColor={palette.white} />
            )}
            {limit !== null && (
              <VynText size="xxs" color={quiet} numberOfLines={1} style={styles.limit}>
                {`of ${getMoney(limit, true)}`}
              </VynText>
            )}
          </View>
          <View style={styles.track}>
            <View style={[styles.share, { width: `${share * 100}%` }]} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The track clips the gold share to its rounded ends. Its background has the alpha value 33, which
 * is 51 of 255 or 20%, so it stays fainter than the texts.
 */
const styles = StyleSheet.create({
  block: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  // Wraps long amounts to a second line, so that all digits are visible.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  limit: { marginBottom: 5 },
  loading: { opacity: 0.3 },
  failed: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  reason: { flexShrink: 1 },
  track: {
    height: 6,
    marginTop: DIMENSIONS.SPACING.xs,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: `${palette.white}33`,
  },
  share: { height: '100%', borderRadius: 3, backgroundColor: palette.gold },
});
