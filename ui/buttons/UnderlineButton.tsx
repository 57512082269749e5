/*
 * Shows underlined text that can be pressed, with the text itself as the consequence that
 * `Touchable` guards against accidental taps, unless the button is harmless.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type FontSize, type FontStyle, fontSizeObj, VynText } from '../VynText';
import { hitSlopFor, Touchable } from './Touchable';

interface UnderlineButtonProps {
  text: string;
  onPress?: () => void;
  color?: string;
  fontSize?: FontSize;
  fontStyle?: FontStyle;
  btnStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Like `isHarmless` of `Button`. */
  isHarmless?: boolean;
  hide?: boolean;
}

/** Button that looks like a link. */
export function UnderlineButton({
  text,
  onPress,
  color = 'primary',
  fontSize = 'xs',
  fontStyle,
  btnStyle,
  disabled,
  isHarmless = false,
  hide,
}: UnderlineButtonProps) {
  if (hide) return null;
  // The font size stands in for the height of the control: a size of 12 would add (44 - 12) / 2 =
  // 16 points on each side.
  return (
    <Touchable
      onPress={onPress}
      binds={isHarmless ? undefined : text}
      disabled={disabled}
      hitSlop={hitSlopFor(fontSizeObj[fontSize])}
      style={btnStyle}
    >
      <VynText underline color={color} size={fontSize} fontStyle={fontStyle}>
        {text}
      </VynText>
    </Touchable>
  );
}
