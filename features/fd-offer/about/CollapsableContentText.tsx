/*
 * Sets the look of one paragraph in a collapsible section: justified, in the body colour and with
 * space below it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CollapsableContentTextProps {
  textContainerStyles?: StyleProp<TextStyle>;
  children: ReactNode;
}

/**
 * `textContainerStyles` comes last in the array, so it overrides the margin and line height set
 * here.
 */
export const CollapsableContentText = ({ textContainerStyles, children }: CollapsableContentTextProps) => (
  <VynText textAlign="justify" color={THEME.text_body_main} style={[styles.text, textContainerStyles]}>
    {children}
  </VynText>
);

const styles = StyleSheet.create({ text: { marginBottom: DIMENSIONS.SPACING.s, lineHeight: 21 } });
