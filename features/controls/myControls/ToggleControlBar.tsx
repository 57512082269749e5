import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ToggleControlBarProps {
  header: string;
  icon?: ReactNode;
  /** Under the header. */
  centerComp?: ReactNode;
  /** At the end of the row: what changes the control. */
  leftComp?: ReactNode;
}

/** A control or a limit: what it is, how it stands, and the way to change it. */
export const ToggleControlBar = ({ header, icon, centerComp, leftComp }: ToggleControlBarProps) => (
  <View style={styles.row}>
    {icon && <View style={styles.icon}>{icon}</View>}
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {header}
      </VynText>
      {typeof centerComp === 'string' ? (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
          {centerComp}
        </VynText>
      ) : (
        centerComp
      )}
    </View>
    {leftComp}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 76,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  icon: { width: 40, alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 17 },
});
