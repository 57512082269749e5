/*
 * Draws a checkbox and, once it's ticked, the form for the recipient and the greeting. It keeps no
 * state of its own: values, errors and choices come from `gift`, and edits go back through its
 * setters, so the page that owns the form can validate it when the customer buys. The choice
 * between WhatsApp and Email decides which inputs appear, because the email ID and the note are
 * shown only for Email.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { MultilineInputContainer } from '../../../ui/forms/MultilineInputContainer';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ThemeChooser } from './ThemeChooser';
import type { GiftField, GiftForm, ShareMode } from './useGiftCard';

/**
 * `as const` keeps the titles as literal types, so `setSharedVia(title)` needs no cast, and
 * `satisfies` rejects a title that isn't a `ShareMode`. A mode added to `ShareMode` gets no button
 * until it's listed here.
 */
const shareModes = [
  { title: 'WhatsApp', icon: 'chat' },
  { title: 'Email', icon: 'email' },
] as const satisfies readonly { title: ShareMode; icon: string }[];

/**
 * Used in the label and as the input's `maxLength`, so that both state the same limit.
 */
const MOST_LETTERS = 140;

/** Form to send the gift card as a gift, with the recipient's name, phone number and email ID. */
export function GiftCardDetails({ gift, disabled }: { gift: GiftForm; disabled: boolean }) {
  // Hidden inputs keep their values: an email ID typed before switching to WhatsApp stays in
  // `values` and is there again after switching back. Validation and the order leave it out while
  // WhatsApp is selected.
  const { values, errors, sharedVia } = gift;
  // Props that the text inputs share. `type` is the input's ID and also the key of its value and
  // its error, so `field('name')` shows `values.name` and `errors.name` and writes back to `name`.
  // A missing message means that the field has no error.
  const field = (type: GiftField) => ({
    id: type,
    type,
    value: values[type],
    // `gift.setValue` also removes the field's error message, so a message shown after a failed
    // validation disappears with the first edit.
    setValue: (value: string) => gift.setValue(value, type),
    isError: Boolean(errors[type]),
    errMsg: errors[type],
    disabled,
    noShadow: true,
    noMargin: true,
  });
  return (
    <StoreCard>
      <CheckBoxContainer
        text="Send as a gift"
        textProps={{ size: 's', fontStyle: 'semiBold' }}
        width="100%"
        isChecked={gift.isGift}
        disabled={disabled}
        onChecked={gift.setIsGift}
      />
      {gift.isGift && (
        <View style={styles.form}>
          <View
            accessibilityRole="radiogroup"
            accessibilityLabel="Send the gift card by"
            style={styles.modes}
          >
            {shareModes.map(({ title, icon }) => (
              <Touchable
                key={title}
                role="radio"
                state={{ checked: title === sharedVia }}
                disabled={disabled}
                onPress={() => gift.setSharedVia(title)}
                style={[styles.mode, title === sharedVia && styles.chosen]}
              >
                <Icon name={icon} size={22} />
                <VynText fontStyle="semiBold">{title}</VynText>
              </Touchable>
            ))}
          </View>
          <MobileInputContainer
            {...field('mobileNumber')}
            label="Recipient Phone No"
            canPickFromContacts
            onContactSelect={gift.pick}
          />
          <InputContainer {...field('name')} label="Recipient Name" autoCapitalize="words" />
          {sharedVia === 'Email' && (
            <InputContainer
              {...field('email')}
              label="Recipient Email ID"
              keyboardType="email-address"
              autoCapitalize="none"
            />
          )}
          {sharedVia === 'Email' && remoteConfigValues.store.personalNoteEnabled === true && (
            <MultilineInputContainer
              {...field('note')}
              label={`Personal Note (max ${MOST_LETTERS} characters)`}
              autoCapitalize="none"
              maxLength={MOST_LETTERS}
            />
          )}
          <ThemeChooser selected={gift.theme} onThemeChoose={gift.setTheme} />
        </View>
      )}
    </StoreCard>
  );
}

/**
 * `flex: 1` gives both share buttons the same width. `chosen` follows `mode` in the style array,
 * so its colours replace those of `mode`.
 */
const styles = StyleSheet.create({
  // The negative margin cancels the page's margin, because the fields have a margin of their own.
  form: { gap: DIMENSIONS.SPACING.sm, marginHorizontal: -DIMENSIONS.SPACING.r },
  modes: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm, paddingHorizontal: '5%' },
  mode: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    height: 48,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
});
