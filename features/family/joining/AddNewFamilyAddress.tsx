/*
 * Collects a typed address and posts it once it passes the address check. The typed values live in
 * the state of useForm; confirm reads them from there and either shows the verdict or hands the
 * four address fields to useDelivery, whose isSaving flag goes back into the form.
 */
import { checkAddressValidation } from '../../../core/validators/address';
import { addressChecks, emptyAddress } from '../../../shared/application/address/useAddressForm';
import { useForm } from '../../../ui/forms/useForm';
import { FamilyAddressForm } from './FamilyAddressForm';
import { communicationAddress } from './familyAddresses';
import { useDelivery } from './useDelivery';

/** Address form for a family member whose card isn't delivered to the main card holder's address. */
export default function AddNewFamilyAddress() {
  const { form, setValue, showVerdict } = useForm(emptyAddress, addressChecks);
  const { isSaving, postFamilyAddress } = useDelivery();

  const confirm = () => {
    const verdict = checkAddressValidation(form);
    // Returning here keeps an address with an error from being posted.
    if (verdict.isError) return showVerdict(verdict);
    const { line1, line2, line3, pinCode } = form;
    // False, because this address was typed here and not taken from the main card holder.
    // FamilyAddressDetails passes the state of its switch in this place.
    postFamilyAddress(communicationAddress({ line1, line2, line3, pinCode }, false));
  };
  return <FamilyAddressForm form={form} setValue={setValue} isSaving={isSaving} onConfirm={confirm} />;
}
