/*
 * Shows a form for adding or editing a delivery address, with fields that the backend describes.
 * The text of a field is the customer's input if there is any, and otherwise the saved address, so
 * the same derived text serves the inputs, the validation and the request. A complete postal code
 * also starts a lookup that fills in the city. Saving leaves the page on success and keeps the
 * input on failure.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { idAt } from '../../../core/helpers/lookups';
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { askPincode } from '../../../shared/application/address/askPincode';
import { addNewAddress, updateAddress } from '../../../shared/store/goods/addresses';
import { storeError } from '../../../shared/store/storeError';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { type AddressFieldMetadata, addressFields, isWrong } from './addressFields';

/** Removes the country code and spaces from a mobile number. Other texts stay unchanged. */
const cleanedText = (key: string, text: string): string =>
  (key === 'mobileNo' && parseMobileNumber(text)) || text;

export default function AddressForm() {
  const params = useParams('AddressForm');
  // Undefined means that the form adds a new address, which is also the case if the page is opened
  // without parameters.
  const edited = params?.flowType === 'UPDATE' ? params.address : undefined;
  const navigation = useNavigation();
  const { data: fields, hasFailed } = addressFields.useData();
  const { isBusy, run } = useTask();
  // Holds just the fields that were changed in this form, by the customer or by the city lookup.
  const [typed, setTyped] = useState<Readonly<Record<string, string>>>({});
  // The postal code whose city may still be filled in. It is a ref, because pending lookups must
  // read the current value and not the one from the render in which they started.
  const newestPinCode = useRef('');
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'AddressForm' });
    void addressFields.fetchIfNeeded();
  }, []);

  // `??` and not `||`, so that a field which the customer has emptied stays empty instead of
  // returning to the saved text.
  const textOf = ({ key }: AddressFieldMetadata) => typed[key] ?? cleanedText(key, idAt(key, edited) ?? '');
  // False until the fields are loaded, which keeps the button disabled.
  const isFormValid = fields?.every((field) => !isWrong(field, textOf(field))) ?? false;

  const change = (field: AddressFieldMetadata, text: string) => {
    setTyped((before) => ({ ...before, [field.key]: text }));
    // The city that belongs to the postal code must not replace a city that the customer has just typed.
    if (field.key === 'city') newestPinCode.current = '';
    if (!field.isPinCode) return;
    newestPinCode.current = text;
    // `isWrong` accepts any text in an optional field. Setting `mandatory` makes it check the code
    // anyway, so that an incomplete one such as "4110" doesn't start a lookup.
    if (isWrong({ ...field, mandatory: true }, text)) return;
    askPincode(text).then(
      ({ city }) => {
        // Drops a late answer: if the code was changed after the request, or the city was typed
        // and the ref is '', the texts differ and the city stays as it is.
        if (city && newestPinCode.current === text) setTyped((before) => ({ ...before, city }));
      },
      // Ignores the error if no city is found for the postal code, because the customer can type the city.
      () => {},
    );
  };

  const save = () =>
    run(async () => {
      // Contains just the properties that the backend lists as fields. Other properties of a saved
      // address, such as `shippingAddress`, aren't sent from the form's possibly outdated copy.
      const address = Object.fromEntries((fields ?? []).map((field) => [field.key, textOf(field).trim()]));
      try {
        const isSaved = edited ? updateAddress({ id: edited.id, ...address }) : addNewAddress(address);
        // Hands the function over to `run` without calling it here.
        if (await isSaved) return navigation.leave;
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });

  return (
    <ScreenWithHeader
      navigation={navigation}
      title={edited ? 'Edit Address' : 'Add New Address'}
      isLoading={!fields && !hasFailed}
      isError={!fields && hasFailed}
      errorConfig={storeError(addressFields.fetchIfNeeded)}
      footer={
        <VynButton
          text="Continue"
          type={isFormValid ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          loading={isBusy}
          disabled={isBusy || !isFormValid}
          onPress={save}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {fields?.map((field) => (
          <AddressField
            key={field.key}
            field={field}
            value={textOf(field)}
            disabled={isBusy}
            onChangeText={(text) => change(field, text)}
          />
        ))}
      </ScrollView>
    </ScreenWithHeader>
  );
}

interface AddressFieldProps {
  field: AddressFieldMetadata;
  value: string;
  disabled: boolean;
  onChangeText: (text: string) => void;
}

function AddressField({ field, value, disabled, onChangeText }: AddressFieldProps) {
  const { key, title, placeholder, isPinCode } = field;
  const isMobile = key === 'mobileNo';
  // State and not a derived value, because an emptied field keeps its last result: after "123" in
  // the mobile field, the message remains while the customer deletes the digits and types again.
  const [hasError, setHasError] = useState(false);
  useEffect(() => {
    // Doesn't check an empty field, because the customer is probably about to type.
    if (value !== '') setHasError(isWrong(field, value));
  }, [field, value]);
  // The text is cleaned before it reaches the form, so a pasted "+91 98765 43210" appears without
  // the country code and spaces.
  return (
    <InputContainer
      id={key}
      type={key}
      label={title}
      placeholder={placeholder}
      value={value}
      setValue={(typed) => onChangeText(cleanedText(key, typed))}
      keyboardType={isPinCode || isMobile ? 'number-pad' : 'default'}
      maxLength={isPinCode ? 6 : undefined}
      disabled={disabled}
      isError={hasError}
      errMsg={`* Please enter a valid ${title}`}
      noMargin
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
