import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { PointsChoice, useCheckout } from '../checkout/useCheckout';
import { StoreCard } from '../StoreCard';
import { ChooseFromEMI } from './ChooseFromEMI';
import { PayOption } from './PayOption';
import { PayWithRewardsBox } from './PayWithRewardsBox';

/**
 * Lets the customer pay the full amount, with or without reward points, or in EMIs. Render this component only after
 * `isLoading` of `useCheckout` has become false.
 */
export function PaymentOptions({
  choice,
  instalments,
  points,
  arePointsLoading,
  select,
}: ReturnType<typeof useCheckout>) {
  // EMIs that load after the page has appeared are shown below "Pay full amount". Above it, they would push it down, and
  // a tap on "Pay full amount" would select the EMIs.
  const [isEmiAbove] = useState(instalments.options.length > 0);
  const byEmi = (
    <ChooseFromEMI instalments={instalments} isChosen={choice.by === 'emi'} onChoose={() => select('emi')} />
  );
  return (
    <StoreCard>
      {isEmiAbove && byEmi}
      <PayOption
        title="Pay full amount"
        subTitle={
          <VynText size="xxs" fontStyle="semiBold" textAlign="left" color="success">
            10% valueback*
          </VynText>
        }
        isChosen={choice.by === 'fullAmount'}
        onChoose={() => select('fullAmount')}
      >
        <RewardPoints points={points} isLoading={arePointsLoading} />
      </PayOption>
      {!isEmiAbove && byEmi}
    </StoreCard>
  );
}

function RewardPoints({ points, isLoading }: { points?: PointsChoice; isLoading: boolean }) {
  const [wasLoading] = useState(isLoading);
  if (points)
    return (
      <>
        <DashedLine />
        <PayWithRewardsBox points={points} />
      </>
    );
  // If the customer can't use points, the place of the placeholder stays empty. Otherwise the page would become shorter,
  // and if the customer has scrolled to the end, "Choose from EMI" would move to the place of "Pay full amount".
  return wasLoading && (isLoading ? <Skeleton style={styles.loading} /> : <View style={styles.loading} />);
}

const styles = StyleSheet.create({
  // As high as the dashed line and the switch "Use reward points".
  loading: { height: 57, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
