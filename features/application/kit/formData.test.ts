/*
 * Checks that form data is stored as trimmed text and read back by key.
 */
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { assignDirectDataToState, assignStateToDirectData } from './formData';

test('a page of the application form stores only its own fields, without spaces around the values', () => {
  // Must survive the call below, whose keys leave out `lName` although its state contains "typed
  // elsewhere".
  APPLICATION_FORM_DATA.lName = 'Nair';
  assignStateToDirectData(['fName', 'pinCode', 'line3'], {
    fName: ' Meera ',
    lName: 'typed elsewhere',
    pinCode: 411001,
    line3: null,
  });
  expect(assignDirectDataToState(['fName', 'lName', 'pinCode', 'line3'])).toEqual({
    fName: 'Meera',
    lName: 'Nair',
    pinCode: '411001',
    line3: '',
  });
});
