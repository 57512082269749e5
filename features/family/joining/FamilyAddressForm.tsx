/*
 * Draws the page shared by AddNewFamilyAddress and FamilyAddressDetails: a header, optional
 * children, the address inputs and a Confirm button. It holds no address of its own; the parent
 * owns form and setValue, and decides in onConfirm what to check and post. While isSaving is true,
 * Back is held and the button has its loading type.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { TypedAddress } from '../../../shared/application/address/useAddressForm';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { FormHeader } from '../../../ui/forms/FormHeader';
import { FormScroll, type FormScrollHandle } from '../../../ui/forms/FormScroll';
import { InputContainer } from '../../../ui/forms/InputContainer';
import type { FormState, useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

/**
 * Spread into the three address lines, so that they share one limit of 40 characters.
 */
const line = { maxLength: 40, showMaxLength: true } as const;
/**
 * The inputs appear in this order. The type is also the field's name in the form state, because it
 * is passed to fieldOf, so it has to match a field of TypedAddress. The const assertion keeps
 * these names as literal types.
 */
const fields = [
  { type: 'pinCode', label: 'Pincode', keyboardType: 'number-pad', maxLength: 6 },
  { type: 'line1', label: 'Flat No./House/Building', ...line },
  { type: 'line2', label: 'Society/Street/Locality', ...line },
  { type: 'line3', label: 'Road/Area', ...line },
] as const;

interface FamilyAddressFormProps {
  form: FormState<TypedAddress>;
  setValue: ReturnType<typeof useForm>['setValue'];
  /** True if the fields show an address that the family member can't edit. */
  isFixed?: boolean;
  isSaving: boolean;
  onConfirm: () => void;
  /**
   * Shown between the header and the inputs; FamilyAddressDetails puts its switch here.
   */
  children?: ReactNode;
}

export function FamilyAddressForm({
  form,
  setValue,
  isFixed = false,
  isSaving,
  onConfirm,
  children,
}: FamilyAddressFormProps) {
  // Going back has two ways in, and both have to respect isSaving. The Screen's onBackPress
  // returns true to swallow the press during a save, while the button in the header checks the
  // flag itself before it calls goBack.
  const navigation = useNavigation();
  // Gives the Confirm button access to showFault. It is null until FormScroll is mounted, hence
  // the optional call.
  const page = useRef<FormScrollHandle>(null);
  const ground = THEME.bg_primary_background;
  return (
    <Screen
      navigation={navigation}
      statusBgColor={ground}
      screenBgColor={ground}
      onBackPress={() => isSaving}
      footer={
        <VynButton
          text="Confirm"
          type={isSaving ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={() => {
            onConfirm();
            // Comes after onConfirm, because that is where the parent can raise the errors that
            // showFault deals with.
            page.current?.showFault();
          }}
        />
      }
    >
      <FormScroll ref={page} contentContainerStyle={styles.page}>
        <FormHeader
          header="Delivery Address"
          subHeader="Please share your current residential address."
          logo={<RoundIcon name="location-on" size={56} />}
          onBackPress={() => !isSaving && navigation.goBack()}
        />
        {children}
        <View>
          {fields.map((field) => (
            <InputContainer
              key={field.type}
              {...field}
              {...fieldOf(form, field.type)}
              disabled={isFixed}
              setValue={setValue}
            />
          ))}
        </View>
      </FormScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
