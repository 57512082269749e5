import { required } from '../../../core/errors/basicValidators';
import { booleanAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { pinCodeValidator } from '../../../core/validators/address';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';

/** One thing that the form asks of an address. */
export interface AddressFieldMetadata {
  /** Of the address. */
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

/** What the form asks of an address, field by field. */
export const addressFields = createQuery({
  request: () =>
    new APIService(API_URLS.getAddressFields, {
      validator: (answer) =>
        required(objectsAt('fieldsMetadataList', answer), 'fieldsMetadataList').flatMap(fieldOf),
    }).sendRequest(),
});

/** Whether nothing can be delivered with that text. What may be left out is never wrong. */
export function isWrong({ key, mandatory, isPinCode }: AddressFieldMetadata, text: string): boolean {
  if (!mandatory) return false;
  if (isPinCode) return pinCodeValidator(text).isError;
  if (key === 'mobileNo') return checkMobileNumber({ mobileNumber: text }).isError;
  return text.trim() === '';
}
