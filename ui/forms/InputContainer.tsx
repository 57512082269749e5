import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';
import { useStableCallback } from './useStableCallback';

/** Long forms redraw on every key; a field draws again only for what its own check or value changes. */
const Field = memo(
  InputField,
  (before, now) =>
    before.value === now.value &&
    before.errMsg === now.errMsg &&
    before.isError === now.isError &&
    before.disabled === now.disabled &&
    before.loading === now.loading,
);

/** The kit's single-line text field. */
export function InputContainer({ id = 0, setValue, ...rest }: InputContainerProps) {
  return <Field key={`InputContainer_${id}`} {...rest} setValue={useStableCallback(setValue)} />;
}
