import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE } from '../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface KycHeaderProps {
  Header?: string;
  SubHeader?: string;
  /** Renders the left end of the header, although `RHS` stands for the right-hand side. */
  RHS?: () => ReactNode;
  /** Renders the right end of the header, although `LHS` stands for the left-hand side. */
  LHS?: () => ReactNode;
}

export const KycHeaderComponent = ({ Header, SubHeader, RHS, LHS }: KycHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.row}>
      <View style={[styles.end, styles.left]}>{RHS?.()}</View>
      <VynText size="r" fontStyle="semiBold" accessibilityRole="header" style={styles.title}>
        {Header}
      </VynText>
      <View style={[styles.end, styles.right]}>{LHS?.()}</View>
    </View>
    {SubHeader && (
      <VynText size="xxs" color={THEME.text_inactive}>
        {SubHeader}
      </VynText>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    width: '90%',
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.m,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: MIN_TOUCH_SIZE },
  end: { minWidth: MIN_TOUCH_SIZE + 8 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
});
