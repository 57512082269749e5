import { useIsRepaid } from '../../../shared/rewards/points/repaidPurchases';
import { pointsText } from '../../../shared/rewards/points/spendPoints';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import {
  repayableOf,
  useMissingPoints,
  usePointsRepayment,
} from '../../../shared/transactions/points/usePointsRepayment';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Icon } from '../../../ui/icons/Icon';
import { Tag } from '../../../ui/Tag';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface RedeemRewardsViewProps {
  transaction: CardTransaction;
  onPress: () => void;
}

/**
 * Button that repays the transaction with reward points, or a note that the transaction is already repaid. If the
 * customer's points balance is unknown, the button is enabled, because the backend checks the balance too.
 */
export function RedeemRewardsView({ transaction, onPress }: RedeemRewardsViewProps) {
  const isRepaid = useIsRepaid(transaction);
  const isRunning = usePointsRepayment(({ running }) => running !== undefined);
  const { eligibleForRedemption, redeemed } = transaction;
  const purchase = repayableOf(transaction);
  const missing = useMissingPoints(purchase);

  if (isRepaid) {
    // Renders nothing if the backend's data contradicts itself: the transaction is already repaid, but
    // `eligibleForRedemption` says that it can still be repaid.
    if (redeemed && eligibleForRedemption !== false) return null;
    return <ActionRow icon="redeem" title="Paid with Points" tone="green" end={<Tag text="Redeemed" />} />;
  }
  if (!purchase || eligibleForRedemption !== true || redeemed !== false) return null;
  if (missing)
    return (
      <ActionRow
        icon="redeem"
        title="Repay with Points"
        text={
          <VynText size="xxs" color={THEME.text_overdue} textAlign="left">
            Points insufficient
          </VynText>
        }
        end={<Icon name="lock" size={20} color={THEME.text_gray} />}
      />
    );
  const price = pointsText(purchase.amount);
  return (
    <ActionRow
      icon="redeem"
      title="Repay with Points"
      label={`Repay with Points, ${price} will be used`}
      text={
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          <VynText size="xxs" color={THEME.state_pending}>
            {price}
          </VynText>
          {' will be used'}
        </VynText>
      }
      isLoading={isRunning}
      onPress={onPress}
    />
  );
}
