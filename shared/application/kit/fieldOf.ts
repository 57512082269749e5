import type { FormState } from '../../../ui/forms/useForm';

/** What a form of `useForm` holds of one text, as the props of its field. */
export const fieldOf = <Name extends string>(form: FormState<Record<NoInfer<Name>, string>>, type: Name) => ({
  type,
  value: form[type],
  isError: form[`${type}Error`],
  errMsg: form[`${type}ErrorMsg`],
});
