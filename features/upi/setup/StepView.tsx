/*
 * Lays out a step of a UPI flow: picture and texts in the middle, buttons below. Loader and
 * StepFailed build on it and supply the picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

export interface StepTexts {
  /**
   * An undefined or empty text leaves out its whole element, so no blank line or gap remains.
   */
  title?: string;
  subTitle?: string;
}

interface StepViewProps extends StepTexts {
  /**
   * Drawn at its own size, so the caller must give it fitting dimensions. Without children, the
   * column adds padding at the bottom in place of the buttons.
   */
  picture: ReactNode;
  /** Buttons at the bottom of the page or the sheet. */
  children?: ReactNode;
}

/** Shows a step of a UPI flow with a picture, texts and buttons. Fills the available space. */
export const StepView = ({ picture, title, subTitle, children }: StepViewProps) => (
  <View style={[styles.column, !children && { paddingBottom: DIMENSIONS.SPACING.l }]}>
    <View style={styles.middle}>
      {picture}
      {title ? (
        <AnnouncedText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </AnnouncedText>
      ) : null}
      {subTitle ? (
        <AnnouncedText color="inactive" style={styles.text}>
          {subTitle}
        </AnnouncedText>
      ) : null}
    </View>
    {children}
  </View>
);

/**
 * Both column and middle grow: the column takes the free height, and the middle part then pushes
 * the buttons to the bottom.
 */
const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
  title: { marginTop: DIMENSIONS.SPACING.s, color: THEME.text_black },
  text: { lineHeight: 20 },
});
