import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface DisplayListProps {
  text: string;
  showDott?: boolean;
  dotMargin?: number;
}

/** Shows a line of text after a bullet point. Set `showDott` to false to hide the bullet point. */
export const DisplayList = ({ text, showDott = true, dotMargin = SCREEN_WIDTH * 0.03 }: DisplayListProps) => (
  <View style={styles.row}>
    {showDott && (
      <VynText size="xxs" style={{ marginRight: dotMargin }}>
        •
      </VynText>
    )}
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { flex: 1, lineHeight: 18 },
});
