import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { CouponComponent } from '../prizes/CouponComponent';
import type { StampWin } from '../prizes/campaignWinnings';
import { PrizePage } from '../prizes/PrizePage';
import { StampModal } from '../prizes/StampModal';
import { stampFace } from '../prizes/stampFace';
import { invalidateHistory, stampHistories } from '../prizes/stampHistory';
import { StampTile } from '../stamps/StampTile';
import { AvailableChests, CHESTS_HEIGHT } from './AvailableChests';
import { CollapsibleTabView } from './CollapsibleTabView';
import { chestCampaigns } from './chestCampaigns';
import { historyList } from './historyList';
import { useClaim } from './useClaim';

/**
 * Shows all coupons and stamps that the customer has won, and the campaigns in which the customer can open prize chests
 * now.
 */
export default function StampHistory() {
  const navigation = useNavigation();
  const { show } = useParams('StampHistory') ?? {};
  const coupons = stampHistories.COUPONS();
  const stamps = stampHistories.STAMPS();
  const chests = chestCampaigns.useData((state) => state.data) ?? [];
  const claiming = useClaim();
  const isFocused = useIsFocused();
  const isOld = coupons.isOutdated || stamps.isOutdated;

  useFocusEffect(() => {
    analytics.event('Page_StampHistory');
    chestCampaigns.invalidate();
    chestCampaigns.fetchIfNeeded();
  });
  useEffect(() => {
    if (!isFocused || !isOld) return;
    for (const history of Object.values(stampHistories)) history.getState().refresh();
  }, [isFocused, isOld]);
  // Invalidates the coupons and stamps when the page closes, because the customer may win more before the next visit.
  useEffect(() => invalidateHistory, []);

  const pressStamp = (win: StampWin) =>
    stampFace(win).isClaimable ? claiming.claim(win) : navigation.navigate('StampCampaign', { stamp: win });
  const isEmpty = (win: StampWin) => !stampFace(win).isLocked && !((win.rewards ?? 0) > 0);
  const drawStamp = (win: StampWin, index: number) => {
    const { isClaimable } = stampFace(win);
    return (
      <StampTile
        face={stampFace(win)}
        place={index + 1}
        onPress={() => pressStamp(win)}
        disabled={isClaimable ? !claiming.mayClaim : isEmpty(win)}
        isBusy={claiming.token === win.token}
      />
    );
  };
  const findOffers = () => navigation.navigate('Offers');
  const hasChests = chests.length > 0;
  return (
    <PrizePage navigation={navigation} title="Chest" isError={claiming.hasFailed} onRetry={claiming.retry}>
      <CollapsibleTabView
        // Resets the tabs when the header with the chests appears, because each list must leave room for the header.
        // Also resets the tabs when a link opens another tab.
        key={`${hasChests} ${show}`}
        startIndex={show === 'STAMPS' ? 1 : 0}
        header={hasChests ? <AvailableChests chests={chests} navigation={navigation} /> : undefined}
        headerHeight={hasChests ? CHESTS_HEIGHT : 0}
        tabs={[
          {
            title: 'Coupons',
            list: historyList('Coupons', coupons, (win) => <CouponComponent data={win} />, findOffers),
          },
          { title: 'Stamps', list: historyList('Stamps', stamps, drawStamp, findOffers) },
        ]}
      />
      <StampModal face={claiming.face} onClose={claiming.close} />
    </PrizePage>
  );
}
