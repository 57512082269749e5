/*
 * Lays out each step as a row with a narrow side column and the step's text. The side column holds
 * the picture for that position or, if the list has none there, a badge with the number counted
 * from 1. A line below it leads to the next row, and the last row has no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface HowDoesThisWorkProps {
  titleText: string;
  /**
   * The texts are also the React keys of the rows, so they must differ from each other.
   */
  bulletPointsList: readonly string[];
  /** True on pages with a light background. */
  lightMode?: boolean;
  /** Pictures that replace the step numbers. */
  animationList?: readonly ReactNode[];
}

/** Numbered list that explains how to use an offer. */
export const HowDoesThisWork = ({
  titleText,
  bulletPointsList,
  lightMode = false,
  animationList,
}: HowDoesThisWorkProps) => (
  <View style={styles.column}>
    <VynText fontStyle="semiBold" color={lightMode ? 'black' : 'white'} accessibilityRole="header">
      {titleText}
    </VynText>
    <View style={[styles.box, lightMode && styles.light]}>
      {bulletPointsList.map((step, place) => (
        <View key={step} style={styles.row}>
          <View style={styles.side}>
            {animationList?.[place] ?? (
              <View style={[styles.badge, lightMode && styles.lightBadge]}>
                <VynText size="xxs" fontStyle="bold" color="white">
                  {place + 1}
                </VynText>
              </View>
            )}
            {place < bulletPointsList.length - 1 && <View style={styles.connector} />}
          </View>
          <VynText size="xxs" fontStyle="medium" textAlign="left" style={styles.step}>
            {step}
          </VynText>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s, alignSelf: 'center' },
  box: {
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: THEME.around_you_green_border,
    backgroundColor: THEME.bg_white,
  },
  light: { borderColor: THEME.bg_blue_tint, backgroundColor: THEME.bg_blue_tint },
  row: { flexDirection: 'row' },
  side: { width: '18%', alignItems: 'center' },
  badge: {
    width: 25,
    height: 25,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_black,
  },
  lightBadge: { backgroundColor: THEME.text_blue },
  connector: { width: 1, flexGrow: 1, minHeight: 16, backgroundColor: THEME.text_gray },
  step: { flex: 1, paddingTop: 4, paddingBottom: DIMENSIONS.SPACING.sm },
});
