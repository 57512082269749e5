/*
 * Draws one step of closing the card as a panel: a heading with a round icon and a title, and
 * below it whatever the caller passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ClosureStepProps {
  title: string;
  icon: IconName;
  isDone: boolean;
  children?: ReactNode;
}

/**
 * A finished step swaps its own icon for a green check. The children are shown either way, so the
 * caller decides what a finished step still displays.
 */
export const ClosureStep = ({ title, icon, isDone, children }: ClosureStepProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <RoundIcon
        name={isDone ? 'check' : icon}
        color={isDone ? palette.green : palette.blue}
        backgroundColor={isDone ? palette.greenTint : palette.blueTint}
      />
      <VynText size="m" fontStyle="bold" textAlign="left" style={styles.title}>
        {title}
      </VynText>
    </View>
    {children}
  </View>
);

/**
 * `flex: 1` gives the title the rest of the row, so a long title wraps beside the icon.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  title: { flex: 1 },
});
