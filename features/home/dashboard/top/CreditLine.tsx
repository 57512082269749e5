import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { getMoney } from '../../../../ui/money/getMoney';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { useHomeTab } from '../data/useHomeTab';
import { LineLoader } from '../LineLoader';

const quiet = `${palette.white}CC`;

/** What the card can still pay for, and how much of the limit that is. */
export function CreditLine() {
  const available = useSession((data) => data.availableBalance[0]);
  const limit = useSession((data) => data.cardLimit[0]);
  const isLoading = useHomeTab((state) => state.showBalancePlaceholder);
  if (available === null && !isLoading) return null;

  const share = limit && available ? Math.min(1, Math.max(0, available / limit)) : 0;
  return (
    <View style={styles.block}>
      <VynText size="xxs" color={quiet} textAlign="left">
        Available to spend
      </VynText>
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
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  // Two long amounts stand below one another: neither may lose a digit.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  limit: { marginBottom: 5 },
  loading: { opacity: 0.3 },
  track: {
    height: 6,
    marginTop: DIMENSIONS.SPACING.xs,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: `${palette.white}33`,
  },
  share: { height: '100%', borderRadius: 3, backgroundColor: palette.gold },
});
