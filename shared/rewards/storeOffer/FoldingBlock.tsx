/*
 * Draws a section with a pressable header, and its content only while `isOpen` is true. A press
 * just calls `onPress`; nothing changes until the parent passes a new `isOpen`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { TurningArrow } from '../../../ui/icons/TurningArrow';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Block } from './Block';

interface FoldingBlockProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Unmounted while the section is closed, so state inside the children is lost when it closes.
   */
  children: ReactNode;
}

/**
 * Section that the customer can open and close. The parent stores the state. If the parent doesn't need the state, use
 * `CollapsibleBlock`.
 */
export const FoldingBlock = ({ title, isOpen, onPress, children }: FoldingBlockProps) => (
  <Block>
    <Touchable state={{ expanded: isOpen }} onPress={onPress} style={styles.header}>
      <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
        {title}
      </VynText>
      <TurningArrow isOpen={isOpen} />
    </Touchable>
    {isOpen && <View style={styles.content}>{children}</View>}
  </Block>
);

/**
 * `flex: 1` gives the title the free width, which keeps the arrow at the end of the row.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  title: { flex: 1 },
  content: { gap: DIMENSIONS.SPACING.s },
});
