import { fireEvent, screen } from '@testing-library/react-native';

/** Empties a field and types as a person does: each key meets what the field has made of those before. */
export function typeKeys(label: string | RegExp, text: string): void {
  fireEvent.changeText(screen.getByLabelText(label), '');
  for (const key of text) {
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, `${field.props.value}${key}`);
  }
}
