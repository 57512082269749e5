import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InputInfoBlockProps extends Omit<ComponentProps<typeof TextInput>, 'style' | 'accessibilityLabel'> {
  label: string;
  showLimit?: boolean;
}

/** Text field for a part of the address. The text isn't validated. */
export const InputInfoBlock = ({ label, showLimit, ...input }: InputInfoBlockProps) => (
  <FormCard style={styles.card}>
    <VynText size="xs" textAlign="left" color={THEME.waitlist_blue}>
      {label}
    </VynText>
    <TextInput {...input} autoCorrect={false} accessibilityLabel={label} style={styles.field} />
    {showLimit && (
      <VynText size="xxs" textAlign="right" color={THEME.text_gray}>
        Maximum {input.maxLength} characters
      </VynText>
    )}
  </FormCard>
);

const styles = StyleSheet.create({
  card: { marginVertical: '2%', gap: DIMENSIONS.SPACING.s },
  field: {
    ...fieldGround,
    height: 50,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 10,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
    color: THEME.text_black,
  },
});
