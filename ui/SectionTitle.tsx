import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from './buttons/Touchable';
import { DIMENSIONS } from './theme/THEME';
import { VynText } from './VynText';

export interface SectionTitleProps {
  title: string;
  /**
   * Button at the end of the row, such as "View all". Add a `label` for screen readers if the text alone doesn't say
   * what the button opens.
   */
  more?: { text: string; label?: string; onPress: () => void };
  /** Element at the end of the row, instead of `more`. */
  children?: ReactNode;
}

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
