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
  /**
   * True to show the layer. The layer never hides itself, so the parent component must set `isVisible` to false in
   * `onClose`.
   */
  isVisible: boolean;
  /** Pages on which the layer is visible. By default, the layer is only visible on the page that renders it. */
  covers?: Reach;
  /**
   * Called when the customer taps beside the layer, presses the back key or swipes the layer away. Without this
   * function, the customer can't close the layer in these ways.
   */
  onClose?: () => void;
  /** Called instead of `onClose` when the customer presses the back key. */
  onBack?: () => void;
  /** Called instead of `onClose` when the customer swipes the layer away. */
  onSwipe?: () => void;
  /**
   * Called when the layer has disappeared. If `isVisible` is still true, another page covers the layer, and the layer
   * appears again when the customer returns.
   */
  onHidden?: () => void;
  /** Called when another layer or page covers the visible layer. */
  onCovered?: () => void;
  /** Accessibility label of the layer. */
  label?: string;
  entrance?: 'slide' | 'fade' | 'fromRight';
  duration?: number;
  swipe?: SwipeDirection;
  /**
   * False if a tap beside the layer must not close it. The back key still calls `onClose`. The default is false if
   * `fills` is true, because unfolded phones and tablets have free space beside a full-screen page.
   */
  closesBeside?: boolean;
  /** True if the layer contains a list that scrolls. Swipes then scroll the list instead of moving the layer. */
  propagateSwipe?: boolean;
  backdropColor?: string;
  /**
   * True if the content fills the whole window. Set this prop instead of the height `SCREEN_HEIGHT`, because the window
   * is higher on some phones.
   */
  fills?: boolean;
  /** Style that positions the content. By default, the content is at the bottom edge. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shows its children in a layer above the page. All sheets and dialogs are based on this component. */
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
  fills = false,
  closesBeside = !fills,
  propagateSwipe = false,
  backdropColor = `${THEME.bg_black}99`,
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
  /** Distance over which the content slides in from the bottom edge, in points. */
  const [travel, setTravel] = useState(SCREEN_HEIGHT);

  if (!isMounted) return null;

  // Ignores presses during the closing animation.
  const close = () => {
    if (isShown) onClose?.();
  };
  const away = Animated.subtract(1, progress);
  const entering = Animated.multiply(away, entrance === 'slide' ? travel : 0);

  return (
    // Removes the label during the closing animation, so that screen readers don't announce it again.
    <LayerWindow label={isShown ? label : undefined} onBack={onBack ?? close}>
      {/* The backdrop has no button role, so that screen readers focus the content instead of the backdrop. */}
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
