import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { THEME } from './theme/THEME';

export const DashedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  // Makes the line look the same on all platforms: browsers draw no dashed border on an element without height, and
  // iPhones draw a solid line if the element is only as high as its border. The element is therefore twice as high as
  // the border, and negative margins compensate for that.
  line: {
    height: 2,
    marginVertical: -0.5,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.divider_grey,
  },
});
