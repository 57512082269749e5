import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { VynText, type VynTextProps } from '../VynText';

interface HeaderComponentProps {
  text: string;
  alignment?: VynTextProps['textAlign'];
}

/** The title of a section, with a coloured bar at the screen's edge. */
export const HeaderComponent = ({ text, alignment }: HeaderComponentProps) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <VynText size="m" fontStyle="bold" textAlign={alignment} accessibilityRole="header" style={styles.text}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 22, marginVertical: '5%' },
  text: { flexShrink: 1, marginRight: 22 },
  bar: {
    width: 6,
    alignSelf: 'stretch',
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: THEME.bg_button,
  },
});
