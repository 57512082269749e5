import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { THEME } from './theme/THEME';

/** Parts one thing from the next on a page. */
export const DashedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  // A browser draws nothing for a dashed border on one side of an element without height.
  line: { height: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: THEME.divider_grey },
});
