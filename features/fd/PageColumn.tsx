import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { DIMENSIONS } from '../../ui/theme/THEME';

interface PageColumnProps extends Omit<ScrollViewProps, 'contentContainerStyle'> {
  /** Its parts are as wide as they need to be. */
  isCentred?: boolean;
  /** Little on a page stands in its middle. */
  isInMiddle?: boolean;
}

/** What a page about deposits is made of, one below the other. */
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
