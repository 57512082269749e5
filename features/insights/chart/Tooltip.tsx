import { StyleSheet, View } from 'react-native';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface TooltipProps {
  /** Position of the marker in the chart. */
  x: number;
  y: number;
  text: string;
  chartWidth: number;
}

const LETTER_WIDTH = 5.5;

/** Small box with the amount of a chart marker. The box grows with its text and always stays inside the chart. */
export function Tooltip({ x, y, text, chartWidth }: TooltipProps) {
  const letters = text.replace(' ', '').length;
  const width = Math.max(letters > 5 ? 50 : 44, text.length * LETTER_WIDTH + 8);
  const left = Math.min(Math.max(x - width / 2, 0), chartWidth - width);
  return (
    <View aria-hidden pointerEvents="none" style={[styles.box, { width, left, top: y - 27 }]}>
      <VynText numberOfLines={1} color={THEME.text_blue} style={styles.text}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    height: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.bg_button,
    borderRadius: 4,
    backgroundColor: THEME.bg_white,
  },
  text: { fontSize: 9 },
});
