import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/**
 * Checks that buttons in a sheet react to the first tap while the keypad is open. By default, the first tap inside a
 * scroll view only closes the keypad, so the scroll view needs `keyboardShouldPersistTaps="handled"`.
 */
function expectPressesToArrive(field: ReactTestInstance): void {
  let isSheet = false;
  for (let above = field.parent; above; above = above.parent) {
    isSheet ||= above.props.testID === 'layer';
    if (isSheet && above.type === ScrollView) expect(above.props.keyboardShouldPersistTaps).toBe('handled');
  }
}

/**
 * Clears a text field and types a text one character at a time, so that the field can format its value after each
 * character.
 */
export function typeKeys(label: string | RegExp, text: string): void {
  expectPressesToArrive(screen.getByLabelText(label));
  fireEvent.changeText(screen.getByLabelText(label), '');
  for (const key of text) {
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, `${field.props.value}${key}`);
  }
}
