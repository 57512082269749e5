import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

export type TextProps = PlatformTextProps;

/** Where a line ends, the sign stays with its amount. */
const keepSign = (text: TextProps['children']) =>
  typeof text === 'string' ? text.replaceAll('₹ ', '₹\u00a0') : text;

/**
 * The platform's text, the only place that uses it. Layouts are drawn for the theme's sizes, so the phone's
 * font scale doesn't apply; a text too large for its box shrinks until it fits.
 */
export function Text({ children, ...props }: TextProps) {
  return (
    <PlatformText allowFontScaling={false} adjustsFontSizeToFit {...props}>
      {Array.isArray(children) ? children.map(keepSign) : keepSign(children)}
    </PlatformText>
  );
}
