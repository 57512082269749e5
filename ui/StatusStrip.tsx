import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { useInsets } from './useInsets';

interface StatusStripProps {
  barStyle: StatusBarStyle;
  color: string;
  hidden: boolean;
}

/** Pages reach under the status bar, so each draws its ground; what the bar shows follows the focused page. */
export function StatusStrip({ barStyle, color, hidden }: StatusStripProps) {
  const isFocused = useIsFocused();
  return (
    <View style={{ height: useInsets().top, backgroundColor: color }}>
      {isFocused && <StatusBar animated barStyle={barStyle} hidden={hidden} />}
    </View>
  );
}
