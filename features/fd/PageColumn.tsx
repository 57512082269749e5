import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { DIMENSIONS } from '../../ui/theme/THEME';

interface PageColumnProps extends Omit<ScrollViewProps, 'contentContainerStyle'> {
  /** True to centre the children horizontally instead of stretching them. */
  isCentred?: boolean;
  /** True to centre the children vertically, for a page with little content. */
  isInMiddle?: boolean;
}

export const PageColumn = ({ isCentred = false, isInMiddle = false, ...rest }: PageColumnProps) => (
  <ScrollView
    {...rest}
    contentContainerStyle={[styles.column, isCentred && styles.centred, isInMiddle && styles.middle]}
  />
);

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  centred: { alignItems: 'center' },
  middle: { flexGrow: 1, justifyContent: 'center' },
});
