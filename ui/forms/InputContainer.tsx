import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';
import { useStableCallback } from './useStableCallback';

/**
 * Renders a field again only if its own value or state has changed. Otherwise, each typed letter would render all
 * fields of a long form.
 */
const Field = memo(
  InputField,
  (before, now) =>
    before.value === now.value &&
    before.errMsg === now.errMsg &&
    before.isError === now.isError &&
    before.disabled === now.disabled &&
    before.loading === now.loading,
);

/** Text field for a single line. See `InputField` for its props. */
export function InputContainer({ id = 0, setValue, ...rest }: InputContainerProps) {
  return <Field key={`InputContainer_${id}`} {...rest} setValue={useStableCallback(setValue)} />;
}
