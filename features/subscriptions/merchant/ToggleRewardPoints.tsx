/*
 * Shows the switch for paying with reward points and, while it is on, the points behind the offer.
 * The parent owns the switch state and all numbers come from the config, so this component only
 * chooses which of them to display.
 */
import { StyleSheet, View } from 'react-native';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import type { SubscriptionRewardConfig } from './rewardConfig';

interface ToggleRewardPointsProps {
  config: SubscriptionRewardConfig;
  /**
   * The bare position of the switch, not whether points are really used. It can be true for a
   * customer who isn't eligible.
   */
  isOn: boolean;
  onToggle: () => void;
}

/**
 * With 99 points and a minimum of 100, switching on shows the 100 points required next to the 99
 * available. With 4200 points and a plan of 2000, it shows the 800 points that would be used next
 * to the 4200.
 */
export const ToggleRewardPoints = ({ config, isOn, onToggle }: ToggleRewardPointsProps) => (
  <StoreCard>
    <View style={styles.row}>
      <VynSwitch size={25} label="Use reward points" value={isOn} onToggle={onToggle} />
      <VynText fontStyle="semiBold" textAlign="left" style={styles.fill}>
        Use reward points
      </VynText>
    </View>
    {isOn && (
      <View style={styles.row}>
        {config.eligibleForRewards ? (
          <Points count={config.maxUsablePoints} />
        ) : (
          <View style={[styles.row, styles.fill]}>
            <VynText size="xxs" fontStyle="bold">
              Minimum
            </VynText>
            <Points count={config.minUsablePoints} text=" points required" />
          </View>
        )}
        <View style={styles.available}>
          <VynText size="xxs" fontStyle="semiBold">
            Available points
          </VynText>
          <Points count={config.totalPoints} />
        </View>
      </View>
    )}
  </StoreCard>
);

/**
 * `text` is appended directly to the number, so it has to bring its own leading space.
 */
const Points = ({ count, text = '' }: { count: number; text?: string }) => (
  <View style={styles.points}>
    <Coin size={15} />
    <VynText size="xxs" fontStyle="bold">
      {getMoney(count, true, true) + text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  fill: { flex: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  available: { alignItems: 'flex-end', marginLeft: 'auto', gap: DIMENSIONS.SPACING.xxs },
});
