import { required } from '../../../core/errors/basicValidators';
import { booleanAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { pinCodeValidator } from '../../../core/validators/address';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';

/** Field of the address form, as the backend describes it. */
export interface AddressFieldMetadata {
  /** Name of the address property that the field edits, such as "city". */
  key: string;
  title: string;
  placeholder?: string;
  mandatory: boolean;
  isPinCode: boolean;
}

function fieldOf(record: object): AddressFieldMetadata[] {
  const key = stringAt('key', record);
  if (!key) return [];
  const isPinCode = key === 'pincode' || stringAt('type', record) === 'PINCODE';
  return [
    {
      key,
      title: stringAt('title', record) ?? key,
      placeholder: stringAt('placeholder', record),
      mandatory: booleanAt('mandatory', record) ?? false,
      isPinCode,
    },
  ];
}

export const addressFields = createQuery({
  request: () =>
    new APIService(API_URLS.getAddressFields, {
      validator: (answer) =>
        required(objectsAt('fieldsMetadataList', answer), 'fieldsMetadataList').flatMap(fieldOf),
    }).sendRequest(),
});

/** Returns true if a mandatory field has an invalid text. Optional fields are always valid. */
export function isWrong({ key, mandatory, isPinCode }: AddressFieldMetadata, text: string): boolean {
  if (!mandatory) return false;
  if (isPinCode) return pinCodeValidator(text).isError;
  if (key === 'mobileNo') return checkMobileNumber({ mobileNumber: text }).isError;
  return text.trim() === '';
}
