/*
 * Runs the page of a slot machine campaign, from the navigation parameter to the spin button and
 * the prize popup. The parameter becomes a game, whose spins and winnings come from `useSpin` and
 * whose latest winners come from a separate query. A loader stays until both the winnings and the
 * winners are there, and if they can't be loaded, the customer gets a toast and leaves the page.
 * Wins that are already opened feed the coupon count and the list of activities, while unopened
 * ones count as free spins.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { isUnopened, type StampWin } from '../prizes/campaignWinnings';
import { type Game, gameOf } from '../prizes/gameOf';
import { JackpotModal } from '../prizes/JackpotModal';
import { kindOf } from '../prizes/Prize';
import { Terms } from '../prizes/Terms';
import { DetailsContainer } from './DetailsContainer';
import { InfoModal } from './InfoModal';
import { jackpotWinners } from './jackpotWinners';
import { LeaderBoard } from './LeaderBoard';
import { Machine } from './Machine';
import { NoSpinsModal } from './NoSpinsModal';
import { RecentActivities } from './RecentActivities';
import { TotalCoupons } from './TotalCoupons';
import { TotalPoints } from './TotalPoints';
import { useSpin } from './useSpin';

/**
 * If the parameter is missing or holds no usable campaign, `gameOf` gives nothing and `NoGame`
 * takes the customer back.
 */
export default function Jackpot() {
  const game = gameOf(objectAt('campaign', useParams('Jackpot')?.jackpot));
  // The `key` prop resets the page if a push notification opens another slot machine campaign while this page is open.
  return game ? <JackpotGame key={game.uid} game={game} /> : <NoGame />;
}

/**
 * Leaves the page from an effect, because toasts and navigation are side effects that must not run
 * during rendering. The loader fills the screen until the navigation is done.
 */
function NoGame() {
  const navigation = useNavigation();
  useEffect(() => {
    toast.show('Something went wrong!', 'long');
    navigation.leave();
  }, [navigation]);
  return <ScreenWithHeader navigation={navigation} title="" isLoading />;
}

function JackpotGame({ game: given }: { game: Game }) {
  const navigation = useNavigation();
  const [hasNoSpins, setHasNoSpins] = useState(false);
  // Also serves as the visibility of `InfoModal`: a win opens the drawer and null closes it.
  const [chosen, setChosen] = useState<StampWin | null>(null);
  // Kept as a boolean instead of the scroll position, so that scrolling renders the page again
  // only when the strip comes into sight or leaves it.
  const [isStripInSight, setIsStripInSight] = useState(true);
  const spins = useSpin(given, () => setHasNoSpins(true));
  // Taken from `useSpin` and not from `given`, so that the page shows the same game that the spins
  // use.
  const { uid, name, appData, terms, perWinCost } = spins.game;
  const { winnings, next, machine } = spins;
  const winners = jackpotWinners(uid);
  const { data: leaders, hasFailed: hasNoLeaders } = winners.useData();
  const isExpired = useSessionExpiry((state) => state.isExpired);

  const fetchWinners = () => {
    // The list is invalidated first, so that `fetchIfNeeded` doesn't settle for winners that were
    // loaded earlier.
    winners.invalidate();
    winners.fetchIfNeeded();
  };
  useFocusEffect(fetchWinners);
  useEffect(() => analytics.event('Page_MerchantOffers', { type: 'Jackpot', campaign_name: uid }), [uid]);
  // Data that is already there outweighs a failed refresh, so the customer leaves only if there is
  // nothing to show. While the session is expired, missing winners don't close the page, and the
  // loader stays instead. Missing winnings have no such exception.
  const cantLoad = (!winnings && spins.isError) || (!leaders && hasNoLeaders && !isExpired);
  useEffect(() => {
    if (!cantLoad) return;
    toast.show('Something went wrong!', 'long');
    navigation.leave();
  }, [cantLoad, navigation]);
  // Hooks must stay above this return, because React needs the same hooks in each render. An empty
  // list of winners passes this check, and only the strip is then left out.
  if (!winnings || !leaders) return <ScreenWithHeader navigation={navigation} title={name} isLoading />;

  const opened = winnings.winnings.filter((win) => !isUnopened(win));
  // A win whose kind belongs to neither of the two lists is opened but appears in neither the
  // coupon count nor the activities.
  const listed = (list: 'coupons' | 'things') => opened.filter((win) => kindOf(win).gameList === list);
  // Each unopened win is one free spin: with 5 winnings, 3 of them opened, 2 free spins are left.
  const freeSpins = winnings.winnings.length - opened.length;
  // If the points balance couldn't be loaded, `next` is "too few points" for each spin that costs points.
  const costsPoints = typeof next === 'object' ? !next.win : next === 'too few points' && spins.hasFailed;
  // With a price of 0, the button keeps the plain text and the note about saved free spins stays
  // hidden. With a price of 50 and a next spin that has no win attached, the button names the 50
  // points before the customer spends them.
  const isBought = costsPoints && perWinCost > 0;
  const spinText = isBought ? `Use ${getMoney(perWinCost, true, true)} points to spin` : 'Spin';
  return (
    <ScreenWithHeader
      navigation={navigation}
      title={name}
      footer={
        <VynButton
          text={spins.isChecking ? 'We’re checking …' : spinText}
          onPress={spins.spin}
          type={spins.button}
        />
      }
    >
      <ScrollView
        contentContainerStyle={styles.page}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsStripInSight(nativeEvent.contentOffset.y < WINNERS_STRIP_HEIGHT)}
      >
        <LeaderBoard
          showLeaderBoard={leaders.length > 0}
          leaderBoardData={leaders}
          isInSight={isStripInSight}
        />
        <QueryContent what="your spins" hasFailed={spins.hasFailed} onRetry={spins.retry} placeholder={null}>
          {machine ? (
            <Machine {...machine} />
          ) : (
            <VynText style={styles.text}>You can’t play this game right now.</VynText>
          )}
        </QueryContent>
        <VynText fontStyle="semiBold">{freeSpins === 1 ? '1 free spin' : `${freeSpins} free spins`}</VynText>
        {isBought && freeSpins > 0 && (
          <VynText size="xs" style={styles.note}>
            This spin will use your points. Your free spins are saved for later.
          </VynText>
        )}
        <TotalPoints availablePoints={spins.points} wonRewards={winnings.wonRewards} />
        <TotalCoupons totalCoupons={listed('coupons').length} navigation={navigation} />
        <RecentActivities recentActivities={listed('things')} onDetailsPress={setChosen} />
        <Details details={objectsAt('offerDetails', appData)} />
        <Terms terms={terms} termsUrl={stringAt('termsUrl', appData)} />
      </ScrollView>
      <JackpotModal
        isVisible={spins.isRevealed}
        closeModal={() => {
          // The spin that was just revealed may have changed the latest winners, so closing the
          // popup also fetches them again.
          spins.close();
          fetchWinners();
        }}
        data={spins.prize}
        campaignName={name}
      />
      <NoSpinsModal isVisible={hasNoSpins} closeModal={() => setHasNoSpins(false)} />
      <InfoModal isVisible={chosen !== null} closeModal={() => setChosen(null)} data={chosen} />
    </ScreenWithHeader>
  );
}

/**
 * Without details, the dividers disappear too, so no empty section remains. The default value
 * covers a campaign whose data has no `offerDetails`.
 */
const Details = ({ details = [] }: { details?: Record<string, unknown>[] }) =>
  details.length > 0 && (
    <>
      <DashedLine style={styles.divider} />
      <View style={styles.details}>
        {details.map((detail, index) => (
          <DetailsContainer key={`OfferDetail_${index + 1}`} detail={detail} />
        ))}
      </View>
      <DashedLine style={styles.divider} />
    </>
  );

/**
 * Height of the strip with the latest winners, in points. If the page is scrolled further than this, the strip isn't
 * visible and its animation pauses.
 */
const WINNERS_STRIP_HEIGHT = 76;
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  note: { width: DIMENSIONS.CONTAINER_WIDTH },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, marginVertical: DIMENSIONS.SPACING.xl },
  divider: { width: DIMENSIONS.CONTAINER_WIDTH },
  details: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DIMENSIONS.SPACING.r,
  },
});
