import { os } from '../../platform/os';
import { autofillOf } from './autofill';

test.each(['line1', 'line2'])(
  'Android doesn’t suggest the state or the city for %s of an address',
  (type) => {
    os.name = 'android';
    // On Android, React Native treats these two names as the state and the city.
    expect(['address-line1', 'address-line2']).not.toContain(autofillOf(type));
  },
);
