import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';

/** The kit's text field for several lines; it grows with its text. */
export const MultilineInputContainer = memo(function MultilineInputContainer({
  id = 0,
  ...rest
}: Omit<InputContainerProps, 'paddingTop' | 'letterSpacing'>) {
  return <InputField key={`InputContainer_${id}`} {...rest} multiline />;
});
