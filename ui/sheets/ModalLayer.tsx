import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRepeated } from '../buttons/taps';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { AboveKeyboard } from './AboveKeyboard';
import { LayerName } from './LayerName';
import { LayerWindow } from './LayerWindow';
import { useCovered } from './useCovered';
import { type Reach, useIsInFront } from './useIsInFront';
import { useLayerMotion } from './useLayerMotion';
import { type SwipeDirection, useSwipeAway } from './useSwipeAway';

export interface ModalLayerProps {
  /** The layer never closes itself: its caller answers `onClose`. */
  isVisible: boolean;
  /** Its own page unless it says otherwise: another page that opens is never covered by this one's question. */
  covers?: Reach;
  /** A press beside the content, the back key and a swipe ask for it. Without it they do nothing. */
  onClose?: () => void;
  /** The back key, where it does something else than ask to close. */
  onBack?: () => void;
  /** A swipe, where it does something else than ask to close. */
  onSwipe?: () => void;
  /** The layer has left the screen, by whatever way; while `isVisible` is true it comes back. */
  onHidden?: () => void;
  /** Something else has come to the front while it is visible: another layer above, or another page. */
  onCovered?: () => void;
  /** What a screen reader calls the layer. */
  label?: string;
  entrance?: 'slide' | 'fade' | 'fromRight';
  duration?: number;
  swipe?: SwipeDirection;
  /** False: a press beside the content does nothing, only the back key asks to close. */
  closesBeside?: boolean;
  /** Lists inside get swipes first. */
  propagateSwipe?: boolean;
  backdropColor?: string;
  /** The content takes the whole window, which some phones make higher than the screen. */
  fills?: boolean;
  /** Where the content stands; at the bottom edge unless it says otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The one layer under all sheets and dialogs. */
export function ModalLayer({
  isVisible,
  covers = 'page',
  onClose,
  onBack,
  onSwipe = onClose,
  onHidden,
  onCovered,
  label,
  entrance = 'slide',
  duration,
  swipe,
  closesBeside = true,
  propagateSwipe = false,
  backdropColor = `${THEME.bg_black}99`,
  fills = false,
  style,
  children,
}: ModalLayerProps) {
  const isInFront = useIsInFront(covers);
  const isShown = isInFront && isVisible;
  useCovered(isVisible, isInFront, onCovered);
  const { progress, isMounted } = useLayerMotion(isShown, onHidden, duration);
  const { offset, handlers } = useSwipeAway({
    direction: onSwipe && swipe,
    propagates: propagateSwipe,
    onSwipedAway: onSwipe,
  });
  /** How far the content lies from below the bottom edge. */
  const [travel, setTravel] = useState(SCREEN_HEIGHT);

  if (!isMounted) return null;

  // On its way out a layer takes no second press.
  const close = () => {
    if (isShown) onClose?.();
  };
  const away = Animated.subtract(1, progress);
  const entering = Animated.multiply(away, entrance === 'slide' ? travel : 0);

  return (
    // On its way out it says nothing more.
    <LayerWindow label={isShown ? label : undefined} onBack={onBack ?? close}>
      {/* No button, or it would take the focus that belongs to the content. */}
      <Animated.View
        testID="backdrop"
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => closesBeside && !isRepeated() && close()}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: progress }]}
      />
      <AboveKeyboard style={[styles.column, style]}>
        <Animated.View
          testID="layer"
          {...handlers}
          onLayout={({ nativeEvent: { layout } }) =>
            setTravel(fills ? layout.height : SCREEN_HEIGHT - layout.y)
          }
          pointerEvents={isShown ? 'box-none' : 'none'}
          style={{
            flex: fills ? 1 : undefined,
            opacity: entrance === 'fade' ? progress : 1,
            transform: [
              { translateX: Animated.multiply(away, entrance === 'fromRight' ? SCREEN_WIDTH : 0) },
              { translateY: Animated.add(entering, offset) },
            ],
          }}
        >
          <View accessibilityViewIsModal onAccessibilityEscape={close} style={fills && styles.fill}>
            <LayerName value={label}>{children}</LayerName>
          </View>
        </Animated.View>
      </AboveKeyboard>
    </LayerWindow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flex: 1, width: SCREEN_WIDTH, alignSelf: 'center', justifyContent: 'flex-end' },
});
