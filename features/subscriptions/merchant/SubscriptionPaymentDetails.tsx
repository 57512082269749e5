/*
 * Lists the plan's price, the reward points discount and the amount to pay. It calculates nothing
 * itself: the discount and the reduced price come from the same config that the order is made
 * from.
 */
import { StyleSheet, View } from 'react-native';
import { StoreCard } from '../../../shared/store/StoreCard';
import { DashedLine } from '../../../ui/DashedLine';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SubscriptionRewardConfig } from './rewardConfig';

interface SubscriptionPaymentDetailsProps {
  price: number;
  config: SubscriptionRewardConfig;
  arePointsUsed: boolean;
}

export const SubscriptionPaymentDetails = ({
  price,
  config,
  arePointsUsed,
}: SubscriptionPaymentDetailsProps) => (
  <StoreCard>
    <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
      Payment Details
    </VynText>
    <Line title="Total Amount" value={price} />
    {arePointsUsed && (
      <Line
        title={`-Reward Points (${getMoney(config.maxUsablePoints, true, true)})`}
        value={config.rewardsValue}
      />
    )}
    <DashedLine />
    <Line title="Amount Payable" value={arePointsUsed ? config.finalDiscountedPrice : price} />
  </StoreCard>
);

/**
 * `accessible` joins the title and the amount into one element, so a screen reader reads them
 * together.
 */
const Line = ({ title, value }: { title: string; value: number }) => (
  <View accessible style={styles.row}>
    <VynText fontStyle="bold" textAlign="left" style={styles.title}>
      {title}
    </VynText>
    <VynText fontStyle="bold">{getMoney(value)}</VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { flex: 1 },
});
