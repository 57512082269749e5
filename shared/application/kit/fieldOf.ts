import type { FormState } from '../../../ui/forms/useForm';

/** Returns the props for a text field from the state of `useForm`. */
export const fieldOf = <Name extends string>(form: FormState<Record<NoInfer<Name>, string>>, type: Name) => ({
  type,
  value: form[type],
  isError: form[`${type}Error`],
  errMsg: form[`${type}ErrorMsg`],
});
