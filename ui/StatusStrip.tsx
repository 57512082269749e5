import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { useInsets } from './useInsets';

interface StatusStripProps {
  barStyle: StatusBarStyle;
  color: string;
  hidden: boolean;
  /** False if the page itself reaches under the status bar. */
  hasHeight?: boolean;
}

/** Pages reach under the status bar, so each draws its ground; what the bar shows follows the focused page. */
export function StatusStrip({ barStyle, color, hidden, hasHeight = true }: StatusStripProps) {
  const isFocused = useIsFocused();
  const { top } = useInsets();
  return (
    <View style={{ height: hasHeight ? top : 0, backgroundColor: color }}>
      {isFocused && <StatusBar animated barStyle={barStyle} hidden={hidden} />}
    </View>
  );
}
