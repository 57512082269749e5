import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from './buttons/Touchable';
import { DIMENSIONS } from './theme/THEME';
import { VynText } from './VynText';

export interface SectionTitleProps {
  title: string;
  /** The control at its end; `label` is for a screen reader, which doesn't see what the text is about. */
  more?: { text: string; label?: string; onPress: () => void };
  /** In the place of `more`: another control. */
  children?: ReactNode;
}

/** What the cards below are. */
export const SectionTitle = ({ title, more, children }: SectionTitleProps) => (
  <View style={styles.row}>
    {title !== '' && (
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        {title}
      </VynText>
    )}
    {more && (
      <Touchable label={more.label} hitSlop={hitSlopFor(LINE)} onPress={more.onPress}>
        <VynText size="xxs" fontStyle="semiBold" color="primary">
          {more.text}
        </VynText>
      </Touchable>
    )}
    {children}
  </View>
);

const LINE = 16;
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  title: { flex: 1 },
});
