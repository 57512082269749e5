/*
 * Combines a tappable field with a sheet that lists the options. Only the open state of the sheet
 * is kept here; the selection belongs to the parent, which receives the tapped item through
 * `setValue` and passes it back as `value`. The field's text, its color and the check mark in the
 * list are all derived from that prop.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { Drawer } from '../sheets/Drawer';
import { DrawerMarker } from '../sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../theme/THEME';
import { HeaderText, VynText } from '../VynText';
import type { ChoiceItem, SetValue } from './FieldRecord';
import { ErrorLine, FormCard, fieldGround } from './FormCard';

interface DropSelectorProps {
  type: string;
  label: string;
  placeholder?: string;
  /** Selected item. Undefined, null or an empty object if nothing is selected. */
  value?: Partial<ChoiceItem> | null;
  /**
   * Items need different `enum` codes, or different labels where there is no code, because the
   * list uses these as keys.
   */
  selectorData?: readonly ChoiceItem[];
  /**
   * Receives the whole item instead of its label or code, together with `type`.
   */
  setValue: SetValue<ChoiceItem>;
  isError?: boolean;
  /**
   * Shown only while `isError` is true. Null or undefined then gives an error line without text.
   */
  errMsg?: string | null;
  disabled?: boolean;
}

/** Shows a field that opens a sheet with options, like a dropdown. */
export function DropSelector({
  type,
  label,
  placeholder = 'Select',
  value,
  selectorData = [],
  setValue,
  isError = false,
  errMsg,
  disabled,
}: DropSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The drawer uses this too when it is dismissed. `setValue` isn't called in that case, so the
  // earlier selection stays.
  const close = () => setIsOpen(false);
  // Empty for undefined, null and `{}`, which makes the field show the placeholder in gray.
  const chosen = value?.label ?? '';

  return (
    <FormCard style={[styles.card, isError && styles.endsWithLine]}>
      <VynText fontStyle="medium" size="xs" textAlign="left" style={styles.label}>
        {label}
      </VynText>
      <Touchable
        label={`${label}, ${chosen || placeholder}`}
        state={{ expanded: isOpen }}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <VynText
          fontStyle="medium"
          size="s"
          textAlign="left"
          numberOfLines={1}
          color={chosen ? 'black' : THEME.text_gray}
          style={styles.text}
        >
          {chosen || placeholder}
        </VynText>
        <Icon name="keyboard-arrow-down" size={20} color={THEME.text_gray} />
      </Touchable>
      {isError ? <ErrorLine text={errMsg ?? ''} /> : null}
      <Drawer isVisible={isOpen} closeModal={close} label={label} propagateSwipe>
        <DrawerMarker />
        <HeaderText style={styles.label}>{label}</HeaderText>
        <FlatList
          data={selectorData}
          keyExtractor={(item) => item.enum ?? item.label}
          style={styles.list}
          renderItem={({ item }) => {
            // Compares labels, so `value` can be a different object than the item in the list, for
            // example one restored from saved data. Items that share a label would be checked
            // together. If nothing is selected, `value?.label` is undefined and no item matches.
            const isChosen = item.label === value?.label;
            return (
              <Touchable
                role="radio"
                label={item.label}
                state={{ checked: isChosen }}
                style={styles.option}
                onPress={() => {
                  // Tapping the checked item also closes the sheet and reports the item again,
                  // because there is no comparison with the current value.
                  close();
                  setValue(item, type);
                }}
              >
                <VynText
                  fontStyle={isChosen ? 'bold' : 'normal'}
                  color={isChosen ? 'primary' : 'black'}
                  textAlign="left"
                  style={styles.text}
                >
                  {item.label}
                </VynText>
                {isChosen && <Icon name="check" size={20} color={THEME.waitlist_blue} />}
              </Touchable>
            );
          }}
        />
      </Drawer>
    </FormCard>
  );
}

/**
 * `FormCard` applies the passed style after its own, so `endsWithLine` replaces the card's bottom
 * padding while an error line, which has vertical padding itself, is at the end. The list takes up
 * at most half of the screen height and scrolls beyond that.
 */
const styles = StyleSheet.create({
  card: { marginVertical: '2%' },
  endsWithLine: { paddingBottom: DIMENSIONS.SPACING.xs },
  label: { marginBottom: DIMENSIONS.SPACING.s },
  field: {
    ...fieldGround,
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: '3%',
    borderRadius: 10,
  },
  text: { flex: 1 },
  list: { maxHeight: SCREEN_HEIGHT * 0.5, alignSelf: 'stretch' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TOUCH_SIZE + 4,
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
});
