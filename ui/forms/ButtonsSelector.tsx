import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface ButtonsSelectorProps {
  options: readonly number[];
  selectedValue: number;
  /** Returns the text of an option, such as "6 months". */
  nameOf: (value: number) => string;
  onSelectValue?: (value: number, index: number) => void;
}

/** Maximum number of buttons that have a radio mark. If there are more buttons, there is only room for their texts. */
const MOST_MARKED = 3;

/** Shows a row of buttons for choosing one of a few numbers, such as the months of an EMI. */
export const ButtonsSelector = ({
  options,
  selectedValue,
  nameOf,
  onSelectValue = () => {},
}: ButtonsSelectorProps) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {options.map((value, index) => (
      <TenureChip
        key={value}
        text={nameOf(value)}
        isSelected={value === selectedValue}
        hasMark={options.length <= MOST_MARKED}
        onSelect={() => onSelectValue(value, index)}
      />
    ))}
  </View>
);

interface TenureChipProps {
  text: string;
  isSelected: boolean;
  hasMark: boolean;
  onSelect: () => void;
}

function TenureChip({ text, isSelected, hasMark, onSelect }: TenureChipProps) {
  const color = isSelected ? THEME.color_spends : THEME.text_inactive;
  return (
    <Touchable
      role="radio"
      state={{ checked: isSelected }}
      onPress={onSelect}
      style={[styles.chip, { borderColor: color }, isSelected && styles.selected]}
    >
      {hasMark && (
        <View style={[styles.circle, { borderColor: color }]}>
          {isSelected && <Icon name="check" size={12} color={color} strokeWidth={3} />}
        </View>
      )}
      <VynText fontStyle="semiBold" color={color}>
        {text}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: DIMENSIONS.SPACING.s },
  chip: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    gap: DIMENSIONS.SPACING.s,
    borderWidth: 1.5,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  selected: { backgroundColor: THEME.emi_slider_light_blue },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 9,
  },
});
