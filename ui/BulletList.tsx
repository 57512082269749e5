import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynText, type VynTextProps } from './VynText';

interface BulletListProps extends Pick<VynTextProps, 'size'> {
  /** Items of the list. An item can contain bold words. */
  texts: readonly ReactNode[];
}

export const BulletList = ({ texts, size }: BulletListProps) => (
  <View style={styles.list}>
    {texts.map((text, place) => (
      // The index can be part of the React key, because the order of the items never changes.
      <View key={`${place} ${text}`} style={styles.point}>
        <View style={styles.dot} />
        <VynText size={size} textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

const LINE = 21;
const DOT = 6;
const styles = StyleSheet.create({
  list: { width: '100%', gap: DIMENSIONS.SPACING.s },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: (LINE - DOT) / 2,
    borderRadius: DOT / 2,
    backgroundColor: THEME.waitlist_blue,
  },
  text: { flex: 1, lineHeight: LINE },
});
