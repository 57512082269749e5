/*
 * Shows a modal card with the points earned at a merchant, while confetti falls once behind it.
 * The parent owns the visibility: a press beside the card is reported through
 * `setShowRewardsModal`, and a press on the card through `onPressAction`. One animated value
 * drives all the confetti, and each piece derives its own position from it with its own delay.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { graphics } from '../../../platform/graphics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLast } from '../../../ui/sheets/useLast';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { DealReward } from './TickingDeal';

interface RewardReceivedProps {
  /**
   * Also mounts and unmounts the confetti, so it falls anew each time the message opens.
   */
  showRewardsModal: boolean;
  /** Called with false for a press beside it. */
  setShowRewardsModal: (isShown: false) => void;
  /**
   * Null while there is no reward to show.
   */
  completionData: DealReward | null;
  /** A press on it; without it that does nothing. */
  onPressAction?: () => void;
  pageName?: string;
}

/** Congratulates on the points of a purchase. */
export function RewardReceived({
  showRewardsModal,
  setShowRewardsModal,
  completionData,
  onPressAction,
  pageName = 'AroundYou',
}: RewardReceivedProps) {
  const reward = useLast(completionData);
  // Runs only for closing the modal. A press on the card doesn't come through here, so
  // `onPressAction` has to hide the message itself if it should go away.
  const close = () => {
    EventLogger.actionEvent({ pageName, action: 'RewardReceivedBackdrop' });
    setShowRewardsModal(false);
    EventLogger.handleRating(false, 'AroundYou');
  };
  return (
    <ModalLayer
      isVisible={showRewardsModal}
      onClose={close}
      entrance="fromRight"
      label="Congratulations!"
      style={styles.middle}
    >
      {showRewardsModal && <Confetti />}
      <Touchable
        role={onPressAction ? 'button' : 'none'}
        disabled={!onPressAction}
        onPress={onPressAction}
        style={styles.card}
      >
        <VynText size="m" fontStyle="bold" color="white" accessibilityRole="header">
          Congratulations!
        </VynText>
        <LinearGradient colors={['#F7D27E', palette.gold]} style={styles.badge}>
          <MoneyComp amount={reward?.rewardPoints} size="xs" hideCurrencySymbol hideSuperScript />
          <VynText size="xxs" fontStyle="bold">
            POINTS
          </VynText>
        </LinearGradient>
        <VynText size="xxs" color="white">
          {`You have earned ${reward?.rewardPoints} Reward Points for transacting at`}
        </VynText>
        <VynText size="s" fontStyle="semiBold" color="white" numberOfLines={2}>
          {reward?.merchantName}
        </VynText>
      </Touchable>
    </ModalLayer>
  );
}

/**
 * Pieces take these in turn: piece 5 gets 5 % 4 = 1, which is white. With 28 pieces, each colour
 * appears seven times.
 */
const COLOURS = [palette.gold, palette.white, palette.blue, '#5FD3A0'];
/** Where each piece starts, how far it drifts, and how late it falls: spread, but the same each time. */
const PIECES = Array.from({ length: 28 }, (_, piece) => ({
  colour: COLOURS[piece % COLOURS.length],
  left: (piece * 0.618) % 1,
  drift: ((piece * 37) % 80) - 40,
  delay: ((piece * 13) % 10) / 20,
}));

/** Falls once. */
function Confetti() {
  // Created once and kept in state, so that a new render doesn't put the confetti back at the top.
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The value then stays at 0, which leaves every piece 20 above the top of the sky, where
    // `overflow: 'hidden'` hides it.
    if (graphics.reducesMotion()) return;
    // Ends at 1.5 because a piece needs 1 for its fall and starts up to 0.45 late. One unit lasts
    // 3600 / 1.5 = 2400 ms, so the latest piece starts after 1080 ms and lands after 3480 ms.
    const timing = {
      toValue: 1.5,
      duration: 3600,
      easing: Easing.linear,
      useNativeDriver: graphics.nativeDriver,
    };
    const falling = Animated.timing(fall, timing);
    falling.start();
    // Stops the animation if the message closes before the last piece has landed.
    return () => falling.stop();
  }, [fall]);
  // Lets presses through to what lies beneath, since the sky covers more than the card.
  return (
    <View pointerEvents="none" style={styles.sky}>
      {PIECES.map(({ colour, left, drift, delay }) => {
        // Maps the piece's own stretch of the animation to a distance. With a delay of 0.45, a
        // value of 0.95 is halfway. Clamping holds the piece at its start before its turn and at
        // its end afterwards.
        const along = (from: number, to: number) =>
          fall.interpolate({ inputRange: [delay, delay + 1], outputRange: [from, to], extrapolate: 'clamp' });
        const turn = fall.interpolate({ inputRange: [0, 1.5], outputRange: ['0deg', '540deg'] });
        // The rotation comes last, so that each piece spins around itself. Placed first, it would
        // turn the directions of the two movements as well.
        const transform = [
          { translateY: along(-20, SKY + 20) },
          { translateX: along(0, drift) },
          { rotate: turn },
        ];
        return (
          <Animated.View
            key={left}
            style={[styles.piece, { left: left * SCREEN_WIDTH, backgroundColor: colour, transform }]}
          />
        );
      })}
    </View>
  );
}

const SKY = SCREEN_HEIGHT * 0.8;
/**
 * The card's width is fixed because the position of the sky is worked out from it.
 */
const CARD = SCREEN_WIDTH * 0.75;
/**
 * The sky is centred on a parent as wide as the card: on a screen of 400, the card is 300 and
 * `left` is -50, so the sky reaches 50 beyond both sides.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  sky: {
    position: 'absolute',
    left: (CARD - SCREEN_WIDTH) / 2,
    top: -SKY / 3,
    width: SCREEN_WIDTH,
    height: SKY,
    overflow: 'hidden',
  },
  piece: { position: 'absolute', top: 0, width: 7, height: 12, borderRadius: 2 },
  card: {
    width: CARD,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: 16,
    backgroundColor: THEME.tabs_top_primary,
    ...SHADOW.level_2,
  },
  badge: {
    width: 104,
    height: 104,
    borderRadius: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: palette.amberTint,
  },
});
