/*
 * Page on which the customer opens the prize chests of one campaign. The campaign comes from the
 * navigation parameters, and `useGame` supplies the winnings, the points, the next chest and the
 * functions that open and close a chest. A press on the button only starts the shaking; the chest
 * is opened when the timer ends, and the resulting prize then replaces the text, plays a sound and
 * may open the coupon sheet. The functions at the end turn the state of the game into the texts of
 * the button and the page.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { displayInfo } from '../../../platform/displayInfo';
import { sounds } from '../../../platform/sounds';
import { vibration } from '../../../platform/vibration';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { NothingChosen } from '../NothingChosen';
import { CouponComponent } from '../prizes/CouponComponent';
import { type CampaignWinnings, isUnopened } from '../prizes/campaignWinnings';
import { chests as chestGames } from '../prizes/gameKinds';
import { type Game, gameOf } from '../prizes/gameOf';
import type { nextChest } from '../prizes/nextPrize';
import { kindOf, type Prize } from '../prizes/Prize';
import { PrizePage } from '../prizes/PrizePage';
import { Terms } from '../prizes/Terms';
import { useGame } from '../prizes/useGame';
import { ChestCouponModal } from './ChestCouponModal';
import { ChestPicture } from './ChestPicture';
import { ChestPointsCard } from './ChestPointsCard';

export default function ChestDetails() {
  const game = gameOf(useParams('ChestDetails')?.campaign);
  // The `key` prop resets the page if a push notification opens another campaign while this page is open.
  return game ? <Chest key={game.uid} game={game} /> : <NothingChosen />;
}

/**
 * Time in milliseconds for which the chest shakes before the app opens it.
 */
const SHAKE_MS = 2100;

/**
 * Holds what belongs to the page alone, such as the shaking and the open sheets, while `useGame`
 * holds the state of the game. The campaign from the parameters is only the starting point: the
 * page shows the `game` that `useGame` returns.
 */
function Chest({ game: given }: { game: Game }) {
  const navigation = useNavigation();
  const chests = useGame(given, chestGames);
  const { game, winnings, points, next, prize, hasFailed, isOpening, isChecking, retry } = chests;
  const { name, terms, perWinCost, appData } = game;
  // True from the press until the timer calls `open`. Setting it to false earlier cancels the
  // opening, because the timer depends on it.
  const [isWaiting, setIsWaiting] = useState(false);
  const [isReadingTerms, setIsReadingTerms] = useState(false);
  /** Prize whose coupon sheet the customer has closed. The sheet doesn't open again for this prize. */
  const [closedPrize, setClosedPrize] = useState<Prize | null>(null);
  /**
   * True if the chest was free when the customer pressed the button. The app must not buy a chest then, even if it finds
   * out while the chest is shaking that the customer has already opened this chest on another phone.
   */
  const isFree = useRef(false);

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'ChestDetails' });
    // Cancels the opening if the customer leaves the page while the chest is still shaking.
    return () => setIsWaiting(false);
  });
  // Ends the waiting first, so that the timer is no longer active once the opening has begun. It
  // passes on the value stored at the press, not the current `chests.isFree`.
  const open = () => {
    setIsWaiting(false);
    chests.open(isFree.current);
  };
  // If the customer has reduced motion on the phone, the delay is 0 and the chest opens without
  // the long shaking.
  useFocusedTimeout(displayInfo.reducesMotion() ? 0 : SHAKE_MS, open, isWaiting);
  // Depends on `prize` alone, so other renders don't repeat the vibration and the sound. When the
  // prize is null, nothing happens.
  useEffect(() => {
    if (!prize) return;
    vibration.vibrate(200);
    sounds.play('jackpot');
  }, [prize]);

  // Closes the previous chest, so that its prize makes way for the shaking one. `isFree` is stored
  // before the waiting starts, because `open` reads it only when the timer ends.
  const press = () => {
    chests.close();
    vibration.vibrate(200);
    isFree.current = chests.isFree;
    setIsWaiting(true);
  };
  // Goes to the stamp history instead of the previous page. By React Native's convention, true
  // tells the caller that the back press has been handled.
  const leave = () => {
    navigation.navigate('StampHistory');
    return true;
  };
  // Covers the wait before the opening and the opening itself, so the picture, the text and the
  // loading button treat both as one step.
  const isShaking = isWaiting || isOpening;
  const logoUrl = stringAt('logoUrl', appData);
  // The button can be pressed only if `next` is an object; a text such as 'none' makes it
  // inactive. The coupon sheet opens for ticket prizes only. Closing it stores that very prize
  // object, so the sheet of a later prize can still open.
  return (
    <PrizePage
      navigation={navigation}
      title={name || 'Chest'}
      onBackPress={leave}
      right={terms.length > 0 && <Icon name="error-outline" color={THEME.text_white} />}
      rightLabel="Terms and Conditions"
      onRightPress={() => setIsReadingTerms(true)}
      isError={chests.isError}
      onRetry={retry}
      note={chests.note}
      footer={
        winnings !== undefined && (
          <VynButton
            text={isChecking ? 'We’re checking …' : buttonText(next, perWinCost)}
            onPress={press}
            type={
              isShaking
                ? VynButtonTypes.LOADING
                : typeof next === 'object'
                  ? chests.button
                  : VynButtonTypes.INACTIVE
            }
          />
        )
      }
    >
      <QueryContent
        what="your prize chests"
        hasFailed={hasFailed}
        onRetry={retry}
        placeholder={<VynLoader />}
      >
        {winnings && (
          <ScrollView contentContainerStyle={styles.page}>
            {logoUrl && !prize && (
              <VynStoreImage uri={logoUrl} contentFit="contain" containerStyle={styles.logo} />
            )}
            <ChestPicture isShaking={isShaking} isOpen={prize !== null} />
            {prize ? (
              <CouponComponent data={prize} />
            ) : (
              <AnnouncedText size="m" fontStyle="semiBold" style={styles.text}>
                {isShaking
                  ? 'Opening your prize chest …'
                  : isChecking
                    ? 'We’re checking if your prize chest was opened. Please wait.'
                    : stateText(winnings, game)}
              </AnnouncedText>
            )}
            {costsPoints(next, perWinCost) && points !== null && (
              <ChestPointsCard ptsAvailable={points} perwinCost={perWinCost} />
            )}
          </ScrollView>
        )}
      </QueryContent>
      <ChestCouponModal
        showCouponModal={prize !== null && kindOf(prize).isTicket && prize !== closedPrize}
        setShowCouponModal={() => setClosedPrize(prize)}
        data={prize}
      />
      <Drawer
        isVisible={isReadingTerms}
        closeModal={() => setIsReadingTerms(false)}
        label="Terms and Conditions"
      >
        <DrawerMarker />
        <SheetScroll>
          <Terms terms={terms} />
        </SheetScroll>
      </Drawer>
    </PrizePage>
  );
}

/**
 * An object stands for a chest that can be opened, and its `win` is set if the customer already
 * has that chest. A text tells why there is none to open. It's undefined if the next chest isn't
 * known.
 */
type Next = ReturnType<typeof nextChest> | undefined;

/** Returns true if the next chest costs points, even if the customer has too few points. */
const costsPoints = (next: Next, cost: number): boolean =>
  cost > 0 && (next === 'too few points' || (typeof next === 'object' && !next.win));

/**
 * Names the price only if the next chest costs points. With a cost of 50, a chest that the
 * customer already has still gives "Open prize chest".
 */
function buttonText(next: Next, cost: number): string {
  if (next === 'none') return 'No prize chests left';
  return costsPoints(next, cost)
    ? `Use ${getMoney(cost, true, true)} points to open a chest`
    : 'Open prize chest';
}

/**
 * Describes the chests that remain. With a maximum of 5 and 3 winnings, one of them unopened, the
 * text is "You have 1 prize chest to open."; once that one is opened, 5 - 3 = 2 gives "You can
 * open 2 more prize chests."
 */
function stateText({ winnings }: CampaignWinnings, { maximumWins }: Game): string {
  const waiting = winnings.filter(isUnopened).length;
  // Must come before the check of the maximum, because unopened chests count as winnings too.
  // Otherwise a customer with 5 of 5 winnings and one still closed would read that all are opened.
  if (waiting > 0)
    return waiting === 1 ? 'You have 1 prize chest to open.' : `You have ${waiting} prize chests to open.`;
  const left = maximumWins - winnings.length;
  // Also covers more winnings than the maximum, which would give a negative number.
  if (left <= 0) return 'You have opened all your prize chests.';
  return left === 1 ? 'You can open 1 more prize chest.' : `You can open ${left} more prize chests.`;
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  logo: { width: 56, height: 56 },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 24 },
});
