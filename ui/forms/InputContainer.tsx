import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';
import { useStableCallback } from './useStableCallback';

/**
 * Re-renders a field only if its own value or state has changed, because long forms re-render with every typed letter.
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

/** Shows a text field for a single line. */
export function InputContainer({ id = 0, setValue, ...rest }: InputContainerProps) {
  return <Field key={`InputContainer_${id}`} {...rest} setValue={useStableCallback(setValue)} />;
}
