/*
 * Shows a card with the earned points over falling confetti, in a modal layer that the parent
 * opens and closes. The component holds no visibility state: closing only reports to the parent,
 * which must then pass `showRewardsModal` as false. The reward comes in separately from the
 * visibility.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Confetti } from '../../../ui/Confetti';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { DealReward } from './TickingDeal';

interface RewardReceivedProps {
  /**
   * Also mounts the confetti, so the confetti disappears at once when this turns false and starts
   * anew the next time.
   */
  showRewardsModal: boolean;
  /** Called with false when the customer closes the message by pressing outside it. */
  setShowRewardsModal: (isShown: false) => void;
  /**
   * Must hold a reward by the time `showRewardsModal` turns true, because the text inserts the
   * points without a fallback.
   */
  completionData: DealReward | null;
  /** Called when the customer presses the message. If undefined, the message can't be pressed. */
  onPressAction?: () => void;
  /**
   * Page name for the event that is logged on closing.
   */
  pageName?: string;
}

/** Tells the customer how many reward points a purchase has earned. */
export function RewardReceived({
  showRewardsModal,
  setShowRewardsModal,
  completionData,
  onPressAction,
  pageName = 'AroundYou',
}: RewardReceivedProps) {
  // The prop can turn null while this component stays mounted, so the card reads the reward
  // through this hook instead.
  const reward = useLastNonNull(completionData);
  // Runs when the layer is closed, not when the card is pressed. `onPressAction` has to hide the
  // message itself if it should disappear.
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
      {showRewardsModal && <Confetti height={SKY} style={styles.sky} />}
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
 * `SKY` and `CARD` must stay above `styles`, which reads them as soon as the module loads.
 */
const SKY = SCREEN_HEIGHT * 0.8;
const CARD = SCREEN_WIDTH * 0.75;
/**
 * On a screen 400 wide, the card is 300 wide and `left` is -50. This lines the confetti up with
 * the screen's edge if its container is as wide as the card.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  sky: {
    position: 'absolute',
    left: (CARD - SCREEN_WIDTH) / 2,
    top: -SKY / 3,
  },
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
