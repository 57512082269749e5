import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle, useWindowDimensions, View } from 'react-native';
import { SCREEN_WIDTH } from './theme/THEME';
import { useInsets } from './useInsets';

interface StatusStripProps {
  barStyle: StatusBarStyle;
  color: string;
  hidden: boolean;
  /** False if the page draws its own background behind the status bar. */
  hasHeight?: boolean;
}

/** Approximate width of the clock and of the battery icon in the status bar, in points. */
const ICON_WIDTH = 40;

/**
 * Draws the background of the status bar, because pages extend under the status bar. Only the focused page sets the
 * colour of the icons in the status bar.
 */
export function StatusStrip({ barStyle, color, hidden, hasHeight = true }: StatusStripProps) {
  const isFocused = useIsFocused();
  const { top } = useInsets();
  // In wide windows, the icons are beside the app's column, where the background is always white.
  const isBeside = (useWindowDimensions().width - SCREEN_WIDTH) / 2 > ICON_WIDTH;
  return (
    <View style={{ height: hasHeight ? top : 0, backgroundColor: color }}>
      {isFocused && <StatusBar animated barStyle={isBeside ? 'dark-content' : barStyle} hidden={hidden} />}
    </View>
  );
}
