import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';

/** Shows a text field for several lines, which grows with its text. */
export const MultilineInputContainer = memo(function MultilineInputContainer({
  id = 0,
  ...rest
}: Omit<InputContainerProps, 'paddingTop' | 'letterSpacing'>) {
  return <InputField key={`InputContainer_${id}`} {...rest} multiline />;
});
