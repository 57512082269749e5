import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Spinner } from '../Spinner';
import { Text } from '../Text';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../theme/THEME';
import { FloatingButton, type GradientColours } from './FloatingButton';
import { hitSlopFor, Touchable } from './Touchable';

export enum LoadingIndicatorPositions {
  LEFT = 'left',
  RIGHT = 'right',
}

const faces = {
  regular: THEME.text_font_family,
  semiBold: THEME.text_font_family_semibold,
  bold: THEME.text_font_family_bold,
};

export interface ButtonProps {
  text?: string;
  onPress?: () => void;
  /** Width of the button. "auto" makes the button as wide as its text. */
  width?: DimensionValue;
  minWidth?: number;
  fullWidth?: boolean;
  height?: number;
  color?: string;
  textColor?: string;
  font?: keyof typeof faces;
  fontSize?: number;
  /** Maximum number of lines. With more than 1, the button becomes higher if its text doesn't fit on one line. */
  numberOfLines?: number;
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: string;
  shadow?: boolean;
  disabled?: boolean;
  /**
   * True if nothing is lost when somebody presses the button by accident. The button then reacts as soon as it appears,
   * and only ignores the second tap of a double tap if the first tap made the button appear.
   */
  isHarmless?: boolean;
  /** True to show a spinner. The button can still be pressed unless `disabled` is set too. */
  loading?: boolean;
  loadingText?: string;
  loadingIndicatorPosition?: LoadingIndicatorPositions;
  activityIndicatorColor?: string;
  prepend?: ReactNode;
  append?: ReactNode;
  hide?: boolean;
  isFloating?: boolean;
  gradientColors?: GradientColours;
  floatingButtonStyles?: StyleProp<ViewStyle>;
  /** Label for screen readers, if `text` alone doesn't explain the action. */
  accessibilityLabel?: string;
  testID?: string;
}

/** Filled button. Most pages use `VynButton`, which has preset styles. */
export function Button({
  text = '',
  onPress,
  width = DIMENSIONS.CONTAINER_WIDTH,
  minWidth = 80,
  fullWidth = false,
  height = 48,
  color = THEME.bg_button,
  textColor = THEME.text_white,
  font = 'bold',
  fontSize = THEME.text_size_xs,
  numberOfLines = 1,
  borderRadius = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
  borderWidth,
  borderColor,
  shadow = true,
  disabled = false,
  isHarmless = false,
  loading = false,
  loadingText,
  loadingIndicatorPosition = LoadingIndicatorPositions.LEFT,
  activityIndicatorColor = textColor,
  prepend,
  append,
  hide = false,
  isFloating = false,
  gradientColors,
  floatingButtonStyles,
  accessibilityLabel,
  testID,
}: ButtonProps) {
  if (hide) return null;

  const isAuto = width === 'auto';
  const labelStyle = [
    styles.label,
    { color: textColor, fontFamily: faces[font], fontSize },
    isAuto && styles.sideSpace,
  ];
  const spinner = <Spinner size="small" color={activityIndicatorColor} />;
  const isLeft = loadingIndicatorPosition === LoadingIndicatorPositions.LEFT;

  const button = (
    <Touchable
      label={accessibilityLabel ?? (loading ? (loadingText ?? text) : text)}
      onPress={onPress}
      binds={isHarmless ? undefined : `${text} ${loading}`}
      disabled={disabled}
      state={{ busy: loading }}
      pressedOpacity={0.5}
      hitSlop={hitSlopFor(height)}
      testID={testID}
      style={[
        styles.box,
        {
          width: fullWidth && !isAuto ? SCREEN_WIDTH * 0.6 : width,
          minWidth,
          backgroundColor: color,
        },
        numberOfLines > 1 ? [styles.lines, { minHeight: height }] : { height },
        { borderRadius, borderWidth, borderColor },
        !isAuto && styles.edge,
        !loading && (prepend || append) ? (isAuto ? styles.iconsAuto : styles.icons) : undefined,
        shadow && SHADOW.level_1,
      ]}
    >
      {loading ? (
        <>
          {isLeft && spinner}
          {loadingText ? (
            <Text numberOfLines={1} style={[labelStyle, isLeft ? styles.afterSpinner : styles.beforeSpinner]}>
              {loadingText}
            </Text>
          ) : null}
          {!isLeft && spinner}
        </>
      ) : (
        <>
          {prepend}
          <Text numberOfLines={numberOfLines} style={labelStyle}>
            {text}
          </Text>
          {append}
        </>
      )}
    </Touchable>
  );

  if (!isFloating) return button;
  return (
    <FloatingButton gradientColors={gradientColors} floatingButtonStyles={floatingButtonStyles}>
      {button}
    </FloatingButton>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
  },
  lines: { paddingVertical: DIMENSIONS.SPACING.xs },
  edge: { paddingHorizontal: DIMENSIONS.SPACING.s },
  label: { flexShrink: 1, textAlign: 'center' },
  icons: { gap: DIMENSIONS.SPACING.s },
  // The text already has a margin beside the icon, so only the outer sides need padding.
  iconsAuto: { paddingHorizontal: DIMENSIONS.SPACING.s },
  sideSpace: { marginHorizontal: 10 },
  afterSpinner: { marginLeft: DIMENSIONS.SPACING.s },
  beforeSpinner: { marginRight: DIMENSIONS.SPACING.s },
});
