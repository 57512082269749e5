import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PointsText } from '../../rewards/points/PointsText';

interface PointsPanelProps {
  /** Number of points that the customer needs to repay the purchase. */
  points: number;
  /** Number of points that the customer is missing. 0 if the customer has enough points. */
  missing: number;
}

/**
 * Panel that becomes visible when the customer swipes a transaction. Tells the customer whether they have enough points
 * to repay the purchase.
 */
export const PointsPanel = ({ points, missing }: PointsPanelProps) =>
  missing === 0 ? (
    <LinearGradient
      colors={['#0093f7', '#0896f7', '#ffffff']}
      locations={[0.2, 0.4, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.panel}
    >
      <Icon name="redeem" size={20} color={THEME.text_white} />
      <View>
        <VynText size="xxs" color="white" textAlign="left">
          Repay now with
        </VynText>
        <PointsText
          points={points}
          after=" points."
          size="xxs"
          fontStyle="bold"
          color="white"
          textAlign="left"
        />
      </View>
    </LinearGradient>
  ) : (
    <LinearGradient
      colors={['#efeded', '#ffffff']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.panel}
    >
      <Icon name="lock" size={20} color={THEME.text_inactive} />
      <View>
        <VynText size="xxs" fontStyle="bold" textAlign="left">
          Inadequate points.
        </VynText>
        <View style={styles.missing}>
          <VynText size="xxxs">You need</VynText>
          <Coin size={10} />
          <PointsText points={missing} after=" points more." size="xxxs" />
        </View>
      </View>
    </LinearGradient>
  );

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingLeft: DIMENSIONS.SPACING.r,
  },
  missing: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
