import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { THEME } from './theme/THEME';

export const DashedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  // Browsers don't draw a dashed border on a single side of an element without height. iPhones draw a solid line if the
  // element is only as high as its border. The element is therefore twice as high, and negative margins compensate for
  // that.
  line: {
    height: 2,
    marginVertical: -0.5,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.divider_grey,
  },
});
