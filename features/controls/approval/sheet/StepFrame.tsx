import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * Layout for a step of the approval sheet. All steps have about the same height, so that the sheet doesn't jump between
 * them.
 */
export function StepFrame({ heading, children }: { heading?: string; children: ReactNode }) {
  return (
    <View style={styles.column}>
      {heading && (
        <VynText fontStyle="semiBold" color={THEME.text_gray} accessibilityRole="header">
          {heading}
        </VynText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 260,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.m,
  },
});
