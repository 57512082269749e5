import { Children, isValidElement, memo, type ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText, type VynTextProps } from '../VynText';
import { SquareCheckBox } from './SquareCheckBox';

const CHECK_POSITIONS = { LEFT: 'left', RIGHT: 'right' } as const;

interface CheckBoxCompProps {
  /** Called with the new state when the customer taps the checkbox. The parent component must update `isChecked`. */
  onChecked?: (isChecked: boolean) => void;
  isChecked?: boolean;
  disabled?: boolean;
  boxType?: 'square' | 'circle';
  label?: string;
}

function CheckBoxComp({ onChecked, boxType = 'square', ...rest }: CheckBoxCompProps) {
  return (
    <SquareCheckBox
      {...rest}
      size={20}
      fillColor={THEME.bg_button}
      onChange={onChecked}
      CheckBoxStyle={[styles.box, boxType === 'circle' && styles.round]}
    />
  );
}

interface CheckBoxContainerProps extends Omit<CheckBoxCompProps, 'label' | 'boxType'> {
  text?: ReactNode;
  /** Side on which the checkbox is shown. Any other value hides the checkbox, so that only the texts are visible. */
  position?: 'left' | 'right' | (string & {});
  width?: DimensionValue;
  textProps?: VynTextProps;
  subText?: ReactNode;
  subTextProps?: VynTextProps;
}

/** Returns the text of an element and its children. Consent texts can contain links, which are elements themselves. */
const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : part))
    .join('');

export const CheckBoxContainer = memo(function CheckBoxContainer({
  text = '',
  position = CHECK_POSITIONS.LEFT,
  width = SCREEN_WIDTH * 0.85,
  textProps,
  subText = '',
  subTextProps,
  ...box
}: CheckBoxContainerProps) {
  const checkBox = <CheckBoxComp {...box} label={wordsOf(text)} />;
  return (
    <View style={[styles.row, { width }]}>
      {position === CHECK_POSITIONS.LEFT && checkBox}
      <View style={styles.texts}>
        <VynText size="xxs" textAlign="left" {...textProps}>
          {text}
        </VynText>
        {subText ? (
          <VynText size="xxs" textAlign="left" {...subTextProps}>
            {subText}
          </VynText>
        ) : null}
      </View>
      {position === CHECK_POSITIONS.RIGHT && checkBox}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { marginRight: 0 },
  round: { borderRadius: 10 },
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', justifyContent: 'space-between' },
  texts: { width: '90%' },
});
