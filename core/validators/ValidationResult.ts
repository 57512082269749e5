/** What every check of a form field answers. */
export interface ValidationResult {
  isError: boolean;
  errMsg: string | null;
  /** The key of the form's error flag; the message lies under the same key followed by "Msg". */
  errType?: string;
  /** The input as the field shows it, where the check also shapes it. */
  value?: string;
}

export type FieldResult = ValidationResult & { errType: string };

/** No message, no error. */
export const resultOf = (errType: string, errMsg: string | null): FieldResult => ({
  isError: Boolean(errMsg),
  errMsg,
  errType,
});

/** Runs the checks in order and answers the first error. */
export function firstErrorOf(...checks: (() => FieldResult)[]): FieldResult {
  for (const check of checks) {
    const result = check();
    if (result.isError) return result;
  }
  return resultOf('', null);
}
