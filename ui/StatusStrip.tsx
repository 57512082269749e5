import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { useInsets } from './useInsets';

interface StatusStripProps {
  barStyle: StatusBarStyle;
  color: string;
  hidden: boolean;
  /** False if the page draws its own background behind the status bar. */
  hasHeight?: boolean;
}

/**
 * Draws the background of the status bar, because pages extend under the status bar. Only the focused page sets the
 * colour of the icons in the status bar.
 */
export function StatusStrip({ barStyle, color, hidden, hasHeight = true }: StatusStripProps) {
  const isFocused = useIsFocused();
  const { top } = useInsets();
  return (
    <View style={{ height: hasHeight ? top : 0, backgroundColor: color }}>
      {isFocused && <StatusBar animated barStyle={barStyle} hidden={hidden} />}
    </View>
  );
}
