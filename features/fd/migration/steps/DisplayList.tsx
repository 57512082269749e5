/*
 * Renders one line of explanatory text for the steps of the migration, with an optional bullet in
 * front.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface DisplayListProps {
  text: string;
  showDott?: boolean;
  /**
   * Space between the bullet and the text. It has no effect when `showDott` is false, because it
   * belongs to the bullet.
   */
  dotMargin?: number;
}

/** Shows one item of a list: a bullet point and a text. */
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

/**
 * `flex: 1` makes wrapped lines start below the text and not below the bullet.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { flex: 1, lineHeight: 18 },
});
