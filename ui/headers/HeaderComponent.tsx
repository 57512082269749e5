import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { VynText, type VynTextProps } from '../VynText';
import { PageTitle } from './PageTitle';

interface HeaderComponentProps {
  text: string;
  alignment?: VynTextProps['textAlign'];
  /** True if the page has no other header, so that this title counts as the title of the page. */
  isPageTitle?: boolean;
}

/** Shows the title of a section, with a coloured bar at the left edge of the screen. */
export function HeaderComponent({ text, alignment, isPageTitle = false }: HeaderComponentProps) {
  const Title = isPageTitle ? PageTitle : VynText;
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <Title size="m" fontStyle="bold" textAlign={alignment} accessibilityRole="header" style={styles.text}>
        {text}
      </Title>
    </View>
  );
}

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
