import { useState } from 'react';
import type { ValidationResult } from '../../core/validators/ValidationResult';
import { useStableCallback } from './useStableCallback';

/** The values by field, and beside them what the checks said: `pinCode`, `pinCodeError`, `pinCodeErrorMsg`. */
export type FormState<Values> = Values & { [verdict: `${string}Error`]: boolean | undefined } & {
  [message: `${string}ErrorMsg`]: string | null | undefined;
};
export type Checks<Values> = { [Name in keyof Values]?: (form: FormState<Values>) => ValidationResult };

/** The form with what a check answered laid over it. */
function withVerdict<Form extends object>(form: Form, { errType, isError, errMsg }: ValidationResult): Form {
  return errType ? { ...form, [errType]: isError, [`${errType}Msg`]: errMsg } : form;
}

/**
 * Holds a form of kit fields. `setValue(value, type)` stores the value under `type`, in the shape that the
 * field's check gives it, and keeps the check's verdict. `showVerdict` is for what a submit finds out.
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
