/*
 * Draws a city as a rounded tab that screen readers announce as selected or not. The parent owns
 * the selection and changes it in `handleClickCity`.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface SearchedCityTabProps {
  /**
   * Adds a margin before the first tab. The other tabs don't need one, because each tab has a
   * margin on its right.
   */
  isFirst: boolean;
  isSelected: boolean;
  cityName: string;
  handleClickCity: () => void;
}

export const SearchedCityTab = ({ isFirst, isSelected, cityName, handleClickCity }: SearchedCityTabProps) => (
  <Touchable
    role="tab"
    state={{ selected: isSelected }}
    onPress={handleClickCity}
    style={[styles.chip, isFirst && styles.first, isSelected && styles.selected]}
  >
    <VynText
      size="xxs"
      fontStyle={isSelected ? 'bold' : 'normal'}
      color={isSelected ? THEME.text_black : THEME.text_gray}
    >
      {cityName}
    </VynText>
  </Touchable>
);

/**
 * `first` and `selected` set different properties, so both can apply to the same tab.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    marginRight: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.text_gray,
    borderRadius: 22,
  },
  first: { marginLeft: DIMENSIONS.SPACING.l },
  selected: { backgroundColor: THEME.bg_grey },
});
