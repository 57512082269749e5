import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';

interface RadioMarkProps {
  isChosen: boolean;
  size?: number;
  /** Colour of the mark. By default, the mark is blue if it is selected, and otherwise grey. */
  color?: string;
}

export function RadioMark({ isChosen, size = 22, color }: RadioMarkProps) {
  const borderColor = color ?? (isChosen ? THEME.waitlist_blue : THEME.text_gray);
  const dot = size - 10;
  return (
    <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2, borderColor }]}>
      {isChosen && (
        <View style={{ width: dot, height: dot, borderRadius: dot / 2, backgroundColor: borderColor }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
