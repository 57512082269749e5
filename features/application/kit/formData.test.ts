import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { assignDirectDataToState, assignStateToDirectData } from './formData';

test('a step keeps its own fields, trimmed, and nothing else', () => {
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
