import { os } from '../../platform/os';
import { autofillOf } from './autofill';

test.each(['line1', 'line2'])('Android never offers the state or the city for %s of an address', (type) => {
  os.name = 'android';
  // On Android, React Native turns these two names into the state and the city.
  expect(['address-line1', 'address-line2']).not.toContain(autofillOf(type));
});
