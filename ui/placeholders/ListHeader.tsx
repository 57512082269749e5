/*
 * Draws the heading of a list, left-aligned in a centred column that takes 85% of the screen's
 * width.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { SCREEN_WIDTH } from '../theme/THEME';
import { VynText } from '../VynText';

interface ListHeaderProps {
  header?: string;
  headerStyle?: StyleProp<TextStyle>;
}

export function ListHeader({ header = '', headerStyle }: ListHeaderProps) {
  // The header role lets screen readers announce the text as a heading.
  return (
    <View style={{ width: SCREEN_WIDTH * 0.85, alignSelf: 'center' }}>
      <VynText accessibilityRole="header" fontStyle="bold" size="s" textAlign="left" style={headerStyle}>
        {header}
      </VynText>
    </View>
  );
}
