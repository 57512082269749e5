import { os } from '../../platform/os';
import { autofillOf } from './autofill';

test.each(['line1', 'line2'])(
  'Android’s autofill doesn’t suggest a state or a city for the address field `%s`',
  (type) => {
    os.name = 'android';
    // On Android, React Native treats these two names as the state and the city.
    expect(['address-line1', 'address-line2']).not.toContain(autofillOf(type));
  },
);
