import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { THEME } from './theme/THEME';

/** Parts one thing from the next on a page. */
export const DashedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  // Browsers draw no dashed border on one side of an element without height. iPhones draw a solid line if the element is
  // only as high as the border, so it is twice as high, and the margins take the rest back.
  line: {
    height: 2,
    marginVertical: -0.5,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.divider_grey,
  },
});
