/*
 * Turns named fonts, sizes and colours of the theme into a text style and renders it with `Text`.
 * The caller's `style` comes last and overrides what the props have chosen. The header, bold and
 * animated variants all build on the same component.
 */
import { memo } from 'react';
import { Animated } from 'react-native';
import { GLOBAL_DATA } from '../core/session/GLOBAL_DATA';
import { Text, type TextProps } from './Text';
import { THEME } from './theme/THEME';

export const fontSizeObj = {
  smallest: THEME.font_size_smallest,
  xxxs: THEME.text_size_xxxs,
  xxs: THEME.text_size_xxs,
  xs: THEME.text_size_xs,
  s: THEME.text_size_s,
  m: THEME.text_size_m,
  r: THEME.text_size_regular,
  l: THEME.text_size_l,
  xl: THEME.text_size_xl,
  xxl: THEME.text_size_xxl,
  t36: THEME.text_size_36,
};
export type FontSize = keyof typeof fontSizeObj;

/** Returns the letter spacing for a font size. From size 20, the letters are closer together. */
export const trackingOf = (fontSize: number): number => (fontSize < 20 ? 0 : fontSize * -0.02);

const faces = {
  normal: THEME.text_font_family,
  medium: THEME.text_font_family_medium,
  semiBold: THEME.text_font_family_semibold,
  bold: THEME.text_font_family_bold,
};
export type FontStyle = keyof typeof faces;

const namedColours = {
  primary: THEME.waitlist_blue,
  inactive: THEME.text_inactive,
  white: THEME.text_white,
  black: THEME.text_black,
  error: THEME.text_error,
  success: THEME.state_success,
  pending: THEME.pl_text_status_pending,
  pl_text_green: THEME.pl_text_green,
  dark_blue_text: THEME.dark_blue_text,
};
type NamedColour = keyof typeof namedColours;

/**
 * Checks own keys only, so names that every object inherits, such as "toString", don't count as
 * colours. The type guard allows the lookup in `namedColours`.
 */
const isNamed = (color: string): color is NamedColour => Object.hasOwn(namedColours, color);

export interface VynTextProps extends TextProps {
  fontStyle?: FontStyle;
  size?: FontSize;
  /** Name of a colour in `namedColours`, or any colour value. */
  color?: NamedColour | (string & {});
  underline?: boolean;
  textAlign?: 'auto' | 'left' | 'right' | 'center' | 'justify';
}

/**
 * Letter spacing follows `size`, not `style`: a font size set in `style` keeps the spacing that
 * belongs to `size`. Memoization compares props shallowly, so a new style object or new child
 * elements render the text again.
 */
export const VynText = memo(function VynText({
  fontStyle = 'normal',
  size = 'xs',
  color = 'black',
  underline = false,
  textAlign = 'center',
  style,
  ...rest
}: VynTextProps) {
  // Names win over colour values: "black" gives the theme's black, while "#333" is used as it is.
  const colour = isNamed(color) ? namedColours[color] : color;
  return (
    <Text
      {...rest}
      style={[
        {
          fontFamily: faces[fontStyle],
          fontSize: fontSizeObj[size],
          letterSpacing: trackingOf(fontSizeObj[size]),
          textAlign,
          color: colour,
          textDecorationLine: underline ? 'underline' : 'none',
          textDecorationColor: colour,
        },
        // Without a font weight, Android 13 shows the text in another font.
        Number(GLOBAL_DATA.apiLevel) === 13 && { fontWeight: 'normal' },
        style,
      ]}
    />
  );
});

/**
 * `fontStyle` is set after the other props and left out of the type, so headers stay bold.
 */
export function HeaderText({ size = 's', ...rest }: Omit<VynTextProps, 'fontStyle'>) {
  return <VynText {...rest} size={size} fontStyle="bold" />;
}

export const Strong = ({ children }: { children: string }) => <VynText fontStyle="bold">{children}</VynText>;

/**
 * Created once at module level. Creating it during a render would give a new component type each
 * time and remount the text.
 */
export const AnimatedVynText = Animated.createAnimatedComponent(VynText);
