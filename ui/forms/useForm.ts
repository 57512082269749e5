import { useState } from 'react';
import type { ValidationResult } from '../../core/validators/ValidationResult';
import { useStableCallback } from './useStableCallback';

/**
 * Values of a form by field name, together with their validation results: `pinCode`, `pinCodeError`, `pinCodeErrorMsg`.
 */
export type FormState<Values> = Values & { [verdict: `${string}Error`]: boolean | undefined } & {
  [message: `${string}ErrorMsg`]: string | null | undefined;
};
export type Checks<Values> = { [Name in keyof Values]?: (form: FormState<Values>) => ValidationResult };

function withVerdict<Form extends object>(form: Form, { errType, isError, errMsg }: ValidationResult): Form {
  return errType ? { ...form, [errType]: isError, [`${errType}Msg`]: errMsg } : form;
}

/**
 * Stores the values and validation results of a form. `setValue(value, 'pinCode')` validates and formats the value with
 * the function in `checks.pinCode`. `showVerdict` adds an error that is only found when the form is submitted, for
 * example by the backend.
 */
export function useForm<Values extends object>(initial: Values, checks: Checks<Values> = {}) {
  const [form, setForm] = useState(initial as FormState<Values>);

  const setValue = useStableCallback((value: unknown, type: string) =>
    setForm((previous) => {
      const next: FormState<Values> = { ...previous, [type]: value };
      const verdict = checks[type as keyof Values]?.(next);
      if (!verdict) return next;
      const shaped: FormState<Values> =
        verdict.value === undefined ? next : { ...next, [type]: verdict.value };
      return withVerdict(shaped, verdict);
    }),
  );
  const showVerdict = useStableCallback((verdict: ValidationResult) =>
    setForm((previous) => withVerdict(previous, verdict)),
  );

  return { form, setValue, showVerdict };
}
