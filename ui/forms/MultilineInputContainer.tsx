import { memo } from 'react';
import { type InputContainerProps, InputField } from './InputField';

/** Text field for several lines, which grows with its text. See `InputField` for its props. */
export const MultilineInputContainer = memo(function MultilineInputContainer({
  id = 0,
  ...rest
}: Omit<InputContainerProps, 'paddingTop' | 'letterSpacing'>) {
  return <InputField key={`InputContainer_${id}`} {...rest} multiline />;
});
