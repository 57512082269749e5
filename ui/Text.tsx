import type { Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';

export interface TextProps extends PlatformTextProps {
  ref?: Ref<PlatformText>;
}

/** Replaces the space after "₹" by a non-breaking space, so that the sign and the amount stay on one line. */
const keepSign = (text: TextProps['children']) =>
  typeof text === 'string' ? text.replaceAll('₹ ', '₹\u00a0') : text;

/**
 * Renders React Native's `Text`. All texts of the app use this component. It ignores the phone's font size setting,
 * because the layouts are designed for the theme's font sizes.
 */
export function Text({ children, style, ...props }: TextProps) {
  return (
    <PlatformText allowFontScaling={false} style={[styles.text, style]} {...props}>
      {Array.isArray(children) ? children.map(keepSign) : keepSign(children)}
    </PlatformText>
  );
}

// Removes extra padding on Android, so that lines are as high as on iPhones.
const styles = StyleSheet.create({ text: { includeFontPadding: false } });
