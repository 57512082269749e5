import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface EntryCardProps {
  text: string;
  /** What stands in the badge at its end. */
  children: ReactNode;
  badgeColor?: string;
  backgroundColor?: string;
  color?: string;
  onPress: () => void;
}

/** One line that leads on. */
export const EntryCard = ({
  text,
  children,
  badgeColor = THEME.bg_white,
  backgroundColor = THEME.bg_white,
  color = THEME.text_black,
  onPress,
}: EntryCardProps) => (
  <Touchable onPress={onPress} style={[styles.card, { backgroundColor }]}>
    <VynText fontStyle="medium" color={color} textAlign="left" style={styles.text}>
      {text}
    </VynText>
    <View style={[styles.badge, { backgroundColor: badgeColor }]}>{children}</View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 52,
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    ...SHADOW.level_1,
  },
  text: { flex: 1 },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
