import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

export type TextProps = PlatformTextProps;

/**
 * The platform's text, the only place that uses it. Layouts are drawn for the theme's sizes, so the phone's
 * font scale doesn't apply; a text too large for its box shrinks until it fits.
 */
export function Text(props: TextProps) {
  return <PlatformText allowFontScaling={false} adjustsFontSizeToFit {...props} />;
}
