/*
 * Derives from the redeem store and the points balances, on each render, whose points are shown
 * and which entries they cover. What the customer does goes back to the store through its actions,
 * and the store's new state decides between loader, stage and error. Only the visibility of the
 * member sheet is kept locally.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { RedeemedModal } from '../../../shared/rewards/RedeemedModal';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { entriesFor } from './entries';
import { MemberSheet } from './MemberSheet';
import { PointsHead } from './PointsHead';
import { RedeemStage } from './RedeemStage';
import { useRedeemPoints } from './useRedeemPoints';

const errorConfig = {
  errorTitle: 'Uh Oh!',
  errorDescription: 'Something Went Wrong! We are unable to load details of your points earned.',
  // Looks the store up at the moment of the press. `load` keeps `realId`, so a retry stays with
  // the chosen family member.
  onRetryPress: () => useRedeemPoints.getState().load(),
};

/** Page on which the customer pays a purchase or a part of the bill with reward points. */
export default function RedeemableTransactions() {
  const navigation = useNavigation();
  const { realId, tokens, transactions, isLoading, hasFailed, picked, dropped, amountRedeemed } =
    useRedeemPoints();
  const { open, choose, cancelPick, closeSuccess } = useRedeemPoints.getState();
  const [isChoosing, setIsChoosing] = useState(false);
  const isMainHolder = useIsMainHolder();
  const balance = pointsBalance.useData(({ data }) => data);
  // Runs on mount: `open` goes back to the customer's own points and reloads, but leaves a pending
  // payment untouched.
  useEffect(open, [open]);

  const ownPoints = balance?.rewardPointsBalance ?? null;
  const members = (isMainHolder && balance?.relationshipRewardBalances) || [];
  const member = members.find((each) => each.realId === realId);
  // An unknown member gives null, not the customer's own points. Null leads to the loading error
  // below, whereas 0 leads to the hint about too few points.
  const points = realId === undefined ? ownPoints : (member?.rewardPointsBalance ?? null);
  // Purchases are offered for the customer's own points only, because `redeem` passes no `realId`
  // on when it pays a purchase.
  const entries = entriesFor(points, tokens, realId === undefined ? transactions : []);

  const leave = () => {
    // The first back press only cancels the selection, the next one leaves. The header's back
    // button leaves at once.
    if (picked) cancelPick();
    else navigation.goBack();
    return true;
  };
  // While `dropped` is set, the stage stays mounted even if the reload sets `isLoading` or leaves
  // no entries. Otherwise the loader would replace it in the middle of a payment. The `key` gives
  // each person a fresh stage.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      onBackPress={leave}
      isError={hasFailed}
      errorConfig={errorConfig}
    >
      <TopHeader text="Use Points" onBackPress={navigation.goBack} paddingBottom={false} />
      <PointsHead
        points={points}
        name={member?.firstName}
        onSwitch={members.length > 0 && !dropped ? () => setIsChoosing(true) : undefined}
      />
      {isLoading && !dropped && (
        <View style={styles.loader}>
          <VynLoader />
        </View>
      )}
      {(!isLoading || dropped) && (entries.length > 0 || dropped) && (
        <RedeemStage key={realId ?? 'own'} entries={entries} />
      )}
      {!isLoading && !dropped && entries.length === 0 && (
        <ListError
          hasFailed={points === null}
          header={
            points === null ? 'We couldn’t load your points.' : 'You don’t have enough points to use yet.'
          }
          description={points === null ? '' : 'You earn points on every purchase with your card.'}
        />
      )}
      <MemberSheet
        isVisible={isChoosing}
        close={() => setIsChoosing(false)}
        members={[{ firstName: 'You', realId: undefined, rewardPointsBalance: ownPoints }, ...members]}
        selected={realId}
        onChoose={choose}
      />
      <RedeemedModal amount={amountRedeemed} close={closeSuccess} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
