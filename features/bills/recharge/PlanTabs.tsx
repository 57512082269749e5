/*
 * Draws a horizontal strip of tabs and keeps no state of its own: the parent passes the selected
 * title in and gets the pressed title back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PlanTabsProps {
  /**
   * The titles are both the React keys and the identity of the tabs, so they must be unique. Two
   * equal titles would both appear selected.
   */
  planKeys: readonly string[];
  selectedPlanTab: string | undefined;
  setSelectedPlanTab: (title: string) => void;
}

export const PlanTabs = ({ planKeys, selectedPlanTab, setSelectedPlanTab }: PlanTabsProps) => (
  <ScrollView
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.tabs}
  >
    {planKeys.map((title) => {
      const isSelected = title === selectedPlanTab;
      return (
        <Touchable
          key={title}
          role="tab"
          state={{ selected: isSelected }}
          onPress={() => setSelectedPlanTab(title)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <VynText fontStyle="bold" color={isSelected ? 'primary' : THEME.text_gray}>
            {title}
          </VynText>
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * Each tab reserves a transparent border of 2, and selection changes only its color, so the text
 * doesn't move. `flexGrow: 0` keeps the strip from taking up free height on the page.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: {
    gap: DIMENSIONS.SPACING.l,
    paddingHorizontal: (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
  },
  tab: {
    height: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: THEME.bg_blue_pacific },
});
