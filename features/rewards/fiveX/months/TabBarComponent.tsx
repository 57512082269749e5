/*
 * Draws the two month tabs and reports the index of the pressed one. The selection belongs to the
 * parent, so the highlight moves only when `selectedTab` changes.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../../ui/buttons/Touchable';
import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * The order matters: the index of a label is the tab number, and 0 has to stay last month for the
 * parent's content to match.
 */
const tabs = ['Last Month', 'Current Month'];

interface TabBarComponentProps {
  /** Selected month: 0 for last month, 1 for this month. */
  selectedTab: number;
  setSelectedTab: (tab: number) => void;
}

export const TabBarComponent = ({ selectedTab, setSelectedTab }: TabBarComponentProps) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map((text, tab) => {
      const isSelected = tab === selectedTab;
      return (
        <Touchable
          key={text}
          role="tab"
          state={{ selected: isSelected }}
          onPress={() => setSelectedTab(tab)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <VynText fontStyle={isSelected ? 'bold' : 'medium'} color={isSelected ? 'black' : THEME.text_gray}>
            {text}
          </VynText>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Both tabs have a bottom border of the same width, and `selected` changes only its colour. The
 * labels therefore don't shift when the selection moves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: THEME.divider_grey,
  },
  selected: { borderBottomColor: THEME.text_black },
});
