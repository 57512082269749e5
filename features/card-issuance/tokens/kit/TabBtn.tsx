/*
 * Renders one tab with its title and an optional count in a round badge. It holds no selection
 * state: `TokenTabs` passes `isSelected`, which changes the font, the colours and the state
 * reported to accessibility services.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface TabBtnProps {
  title: string;
  isSelected: boolean;
  /**
   * Undefined hides the badge, but 0 is shown, because the check compares with undefined instead
   * of testing for a truthy value.
   */
  count?: number;
  onPress: () => void;
}

/** Tab of `TokenTabs`. It has no background, because `TokenTabs` renders the background of the selected tab. */
export const TabBtn = ({ title, isSelected, count, onPress }: TabBtnProps) => (
  <Touchable role="tab" state={{ selected: isSelected }} onPress={onPress} style={styles.tab}>
    <VynText fontStyle={isSelected ? 'bold' : 'normal'} color={isSelected ? 'black' : palette.slate}>
      {title}
    </VynText>
    {count !== undefined && (
      <View style={[styles.badge, isSelected && styles.selectedBadge]}>
        <VynText size="xxxs" fontStyle="semiBold" color="white">
          {String(count)}
        </VynText>
      </View>
    )}
  </Touchable>
);

/**
 * `flex: 1` gives the tabs equal widths, which the sliding background in `TokenTabs` relies on.
 * The badge is a circle for short numbers and widens to a pill for longer ones.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    borderRadius: 5,
  },
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 4,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_button_gray,
  },
  selectedBadge: { backgroundColor: THEME.bg_black },
});
