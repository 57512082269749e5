/*
 * Asks for the landlord's address and saves it for the landlord whose `id` the wrapper
 * `ForLandlord` passes in. One table, `fields`, drives the validation, the state of the button and
 * the inputs on the page. After a successful save, the page with the landlord's details takes the
 * place of this one.
 */
import { useEffect } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import {
  cityValidator,
  line1Validator,
  line2Validator,
  line3Validator,
  pinCodeValidator,
  stateValidator,
} from '../../../core/validators/address';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { useForm } from '../../../ui/forms/useForm';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { logRentAction, logRentPage } from '../logRent';
import { RentPage } from '../RentPage';
import { StepButton } from '../StepButton';
import { saveAddress } from './addresses';

const pageName = 'LandlordAddress';

/**
 * The order here is the order on the page. Each `type` must also be a key of `empty`, because it
 * is used to read the value as well as the error, such as `line1Error` and `line1ErrorMsg`.
 */
const fields = [
  { type: 'line1', label: 'Flat No./House/Building', maxLength: 40, check: line1Validator },
  { type: 'line2', label: 'Society/Street/Locality', maxLength: 40, check: line2Validator },
  { type: 'line3', label: 'Road/Area', maxLength: 40, check: line3Validator },
  { type: 'city', label: 'City', maxLength: 50, check: cityValidator },
  { type: 'state', label: 'State', maxLength: 50, check: stateValidator },
  { type: 'pinCode', label: 'Pincode', maxLength: 6, check: pinCodeValidator, keyboardType: 'number-pad' },
] as const;

const empty = { line1: '', line2: '', line3: '', city: '', state: '', pinCode: '' };
/**
 * Wraps each validator so that it receives the whole form but checks only its own field.
 */
const checks = Object.fromEntries(
  fields.map(({ type, check }) => [type, (form: typeof empty) => check(form[type])]),
);

export default function LandlordAddress() {
  return <ForLandlord page={AddressForm} />;
}

function AddressForm({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { form, setValue } = useForm(empty, checks);
  useEffect(() => logRentPage(pageName), []);

  // Runs the validators on the current values instead of reading the form's error flags, so one
  // wrong field is enough to keep the button from being ready.
  const isWhole = fields.every(({ type, check }) => !check(form[type]).isError);
  const confirm = () => {
    logRentAction(pageName, 'SaveAddressCalled');
    run(async () => {
      // `form` also holds the error flags and messages, so the six address values are picked out
      // before they are sent.
      const { line1, line2, line3, city, state, pinCode } = form;
      try {
        await saveAddress(id, { line1, line2, line3, city, state, pinCode });
        // Reached only if the save succeeded. After an error the form stays open with the typed
        // values.
        return () => navigation.replace('LandlordDetails', { id });
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });
  };

  return (
    <RentPage
      title="Add Address"
      footer={<StepButton text="Confirm" isBusy={isBusy} isReady={isWhole} onPress={confirm} />}
    >
      {fields.map(({ check: _, ...field }, index) => (
        <InputContainer
          key={field.type}
          id={index}
          {...field}
          showLabel={false}
          value={form[field.type]}
          setValue={setValue}
          isError={form[`${field.type}Error`]}
          errMsg={form[`${field.type}ErrorMsg`]}
        />
      ))}
    </RentPage>
  );
}
