import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { Chip } from '../../../ui/forms/Chip';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const ownThemes = [
  { title: 'Others', text: '' },
  { title: 'Happy Anniversary', text: 'Happy Anniversary' },
  { title: 'Happy Birthday', text: 'Happy Birthday' },
  { title: 'Congratulations', text: 'Congratulations' },
];

interface ThemeChooserProps {
  /** Text of the selected greeting. */
  selected: string;
  onThemeChoose: (text: string) => void;
}

/** Lets the customer choose the greeting that the recipient of a gift card sees. */
export function ThemeChooser({ selected, onThemeChoose }: ThemeChooserProps) {
  // Reads the greetings only once, because remote config could change them while the customer is choosing.
  const [themes] = useState(() => remoteConfigValues.store.shareThemeData ?? ownThemes);
  return (
    <View style={styles.column}>
      <VynText fontStyle="medium" textAlign="left">
        Choose Theme
      </VynText>
      <View accessibilityRole="radiogroup" style={styles.row}>
        {themes.map(({ title, text }) => (
          <Chip
            key={title}
            role="radio"
            title={title}
            isSelected={text === selected}
            onPress={() => onThemeChoose(text)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.s, paddingHorizontal: '5%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
});
