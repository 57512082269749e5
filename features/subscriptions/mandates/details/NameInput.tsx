/*
 * Switches between a nickname that can be pressed and a text field for editing it. Pressing the
 * nickname opens the field and focuses it; leaving the field closes it again and passes a changed,
 * valid name to the parent. The typed text lives in local state, which both views read.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkNickName } from '../../../../core/validators/basics';
import { toast } from '../../../../platform/toast';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { TextInput, type TextInputHandle } from '../../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface NameInputProps {
  value: string;
  /** Saves the new name. Only called with valid names. */
  updateNickName: (name: string) => void;
}

/** Lets the customer give a subscription a nickname. If the nickname can't be saved, the typed text stays. */
export function NameInput({ value, updateNickName }: NameInputProps) {
  // `value` only sets the initial text. Later changes of the prop don't replace what the customer
  // has typed.
  const [name, setName] = useState(value);
  // Without a nickname there is nothing to press, so the field is open from the start.
  const [isEditing, setIsEditing] = useState(value === '');
  const field = useRef<TextInputHandle>(null);
  // Tells a field opened by a press from one that is open on mount. Without it, the keyboard would
  // open as soon as a subscription without a nickname is shown.
  const wasPressed = useRef(false);
  // The field only exists after the render that follows the press, so focusing has to wait for
  // this effect.
  useEffect(() => {
    if (isEditing && wasPressed.current) field.current?.focus();
  }, [isEditing]);

  // Also shows the validator's message in a toast, so each call with a faulty text is visible to
  // the customer.
  const isAllowed = (text: string): boolean => {
    const { isError, errMsg } = checkNickName(text);
    if (errMsg) toast.show(errMsg, 'long');
    return !isError;
  };
  if (!isEditing)
    return (
      <Touchable
        label={`Change the nickname ${name}`}
        onPress={() => {
          wasPressed.current = true;
          setIsEditing(true);
        }}
        style={styles.line}
      >
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.name}>
          {`#${name}`}
        </VynText>
        <Icon name="edit" size={16} color={THEME.waitlist_blue} />
      </Touchable>
    );
  return (
    <View style={styles.line}>
      <TextInput
        ref={field}
        accessibilityLabel="Nickname"
        placeholder="#Add Name"
        placeholderTextColor={THEME.text_inactive}
        maxLength={10}
        returnKeyType="done"
        value={name}
        onChangeText={(text) => {
          // Stores the text even if it isn't allowed, so the field keeps what was typed while the
          // toast explains the problem.
          setName(text);
          isAllowed(text);
        }}
        // Saves on blur, which also happens when the customer presses "done" on the keyboard.
        onBlur={() => {
          // An empty name, or one of spaces only, keeps the field open and saves nothing, because
          // the other view would have no name to show.
          if (!name.trim()) return;
          setIsEditing(false);
          // Compares first, so leaving the field with an unchanged name neither validates it nor
          // sends a request.
          if (name !== value && isAllowed(name)) updateNickName(name);
        }}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.text_inactive,
  },
  name: { flexShrink: 1 },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: THEME.text_black,
    fontSize: THEME.text_size_xs,
  },
});
