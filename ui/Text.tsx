import type { Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';

export interface TextProps extends PlatformTextProps {
  ref?: Ref<PlatformText>;
}

/** Where a line ends, the sign stays with its amount. */
const keepSign = (text: TextProps['children']) =>
  typeof text === 'string' ? text.replaceAll('₹ ', '₹\u00a0') : text;

/**
 * The platform's text, the only place that uses it. Layouts are drawn for the theme's sizes, so the phone's font scale
 * doesn't apply. A long line ends in "…"; only an amount or a title that asks for it shrinks instead.
 */
export function Text({ children, style, ...props }: TextProps) {
  return (
    <PlatformText allowFontScaling={false} style={[styles.text, style]} {...props}>
      {Array.isArray(children) ? children.map(keepSign) : keepSign(children)}
    </PlatformText>
  );
}

// Android's lines are higher otherwise than an iPhone's.
const styles = StyleSheet.create({ text: { includeFontPadding: false } });
