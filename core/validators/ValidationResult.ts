export interface ValidationResult {
  isError: boolean;
  errMsg: string | null;
  /**
   * Name of the form's error flag for this field, such as "pinCodeError". The form stores the error message as
   * "pinCodeErrorMsg".
   */
  errType?: string;
  /** Formatted text for the field, if the validator also formats the text. */
  value?: string;
}

export type FieldResult = ValidationResult & { errType: string };

/** Creates a validation result. The field is valid if `errMsg` is empty or null. */
export const resultOf = (errType: string, errMsg: string | null): FieldResult => ({
  isError: Boolean(errMsg),
  errMsg,
  errType,
});

export function firstErrorOf(...checks: (() => FieldResult)[]): FieldResult {
  for (const check of checks) {
    const result = check();
    if (result.isError) return result;
  }
  return resultOf('', null);
}
