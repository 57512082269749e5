import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/**
 * While the keypad is up a list takes each press first, and only closes the keypad, unless it says otherwise. That goes
 * for a sheet, too, which stands within the list in the code: its button would do nothing.
 */
function expectPressesToArrive(field: ReactTestInstance): void {
  let isSheet = false;
  for (let above = field.parent; above; above = above.parent) {
    isSheet ||= above.props.testID === 'layer';
    if (isSheet && above.type === ScrollView) expect(above.props.keyboardShouldPersistTaps).toBe('handled');
  }
}

/** Empties a field and types as a person does: each key meets what the field has made of those before. */
export function typeKeys(label: string | RegExp, text: string): void {
  expectPressesToArrive(screen.getByLabelText(label));
  fireEvent.changeText(screen.getByLabelText(label), '');
  for (const key of text) {
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, `${field.props.value}${key}`);
  }
}
