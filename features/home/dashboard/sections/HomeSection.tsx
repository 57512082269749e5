/*
 * Lays out a heading with an optional control above a white card, and puts the caller's children
 * into this card. The heading is announced as a header, so screen readers can jump between
 * sections.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * Text and press handler come together in `more`, so a control can't be passed without its action.
 * Leaving it out removes the control.
 */
interface HomeSectionProps {
  title: string;
  /** The control at the end of the title. */
  more?: { text: string; onPress: () => void };
  children: ReactNode;
}

/** A titled white card of the home tab. */
export const HomeSection = ({ title, more, children }: HomeSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <VynText size="s" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        {title}
      </VynText>
      {more && (
        <Touchable hitSlop={12} onPress={more.onPress}>
          <VynText size="xxs" fontStyle="semiBold" color="primary">
            {more.text}
          </VynText>
        </Touchable>
      )}
    </View>
    <View style={styles.card}>{children}</View>
  </View>
);

/**
 * The title takes the free width, which pushes the control to the end of the row. The card adds no
 * padding, so the children must bring their own.
 */
const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  card: { borderRadius: DIMENSIONS.BORDER_RADIUS_3, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
});
