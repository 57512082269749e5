/*
 * Renders a group of radio buttons whose selection lives inside the component. `RadioSelector`
 * passes a stable `setValue` to the memoized `Group`, which renders again for its own selection or
 * a changed error, but not for other props. A press marks the pressed position and reports an
 * `enum` to the parent.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { DIMENSIONS } from '../theme/THEME';
import { VynText } from '../VynText';
import type { ChoiceItem, SetValue } from './FieldRecord';
import { ErrorLine, FormCard } from './FormCard';
import { RadioMark } from './RadioMark';
import { useStableCallback } from './useStableCallback';

interface RadioSelectorProps {
  id: string | number;
  label: string;
  selectorData?: readonly ChoiceItem[];
  /** Called with the `enum` of the selected item. */
  setValue: SetValue<string | undefined>;
  type: string;
  isError?: boolean;
  errMsg?: string | null;
  labelTextStyle?: StyleProp<TextStyle>;
}

/**
 * Shows radio buttons in a form. Nothing is selected at first. The component stores the selection itself, so the parent
 * component can't change it.
 */
export function RadioSelector({ id, setValue, ...rest }: RadioSelectorProps) {
  // A different `id` changes the key, which mounts a new `Group` and so clears the selection.
  return <Group key={`RadioSelector_${id}`} {...rest} setValue={useStableCallback(setValue)} />;
}

/**
 * The comparison at the end ignores `label`, `selectorData` and `setValue`. New items alone
 * therefore don't show until something else renders the group, and `setValue` has to be stable
 * because a replaced function wouldn't arrive.
 */
const Group = memo(
  function Group({
    label,
    selectorData = [],
    setValue,
    type,
    isError,
    errMsg,
    labelTextStyle,
  }: Omit<RadioSelectorProps, 'id'>) {
    const [chosen, setChosen] = useState<number>();
    return (
      <FormCard style={[styles.card, isError && styles.endsWithLine]}>
        <VynText size="xs" textAlign="left" style={labelTextStyle}>
          {label}
        </VynText>
        <View accessibilityRole="radiogroup" accessibilityLabel={label}>
          {selectorData.map((item, position) => (
            <Touchable
              key={item.label}
              role="radio"
              label={item.label}
              state={{ checked: chosen === position }}
              onPress={() => {
                setChosen(position);
                // `value`, if set, is an index into `selectorData` and takes precedence over the
                // position. An item at position 0 with `value` 2 reports the `enum` of the third
                // item, while the mark stays on the first.
                setValue(selectorData[item.value ?? position]?.enum, type);
              }}
              style={styles.option}
            >
              <RadioMark isChosen={chosen === position} />
              <VynText size="xs" textAlign="left" style={styles.text}>
                {item.label}
              </VynText>
            </Touchable>
          ))}
        </View>
        {isError ? <ErrorLine text={errMsg ?? ''} /> : null}
      </FormCard>
    );
  },
  (before, now) => before.isError === now.isError && before.errMsg === now.errMsg,
);

const styles = StyleSheet.create({
  card: { marginVertical: '2%' },
  endsWithLine: { paddingBottom: DIMENSIONS.SPACING.xs },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: MIN_TOUCH_SIZE,
  },
  text: { flex: 1 },
});
