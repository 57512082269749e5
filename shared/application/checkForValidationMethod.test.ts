/*
 * Checks which page opens for each kind of response. The rows also fix the order of the checks:
 * `alternateMobile` wins over `kba`, and an empty list of questions doesn't count as a question by
 * itself.
 */
import { APPLICATION_FORM_DATA } from './APPLICATION_FORM_DATA';
import { checkForValidationMethod } from './checkForValidationMethod';

test.each([
  [{ alternateMobile: true, kba: true }, 'CibilAltMobile'],
  [{ questionKey: 'Q1', mobile: '9876543210', email: 'a@b.co' }, 'CibilOtp'],
  [{ questions: [{ id: 1 }] }, 'CibilMobExists'],
  [{ questions: [], kba: true }, 'CibilMobExists'],
  [{ questions: [], kba: false, questionKey: '' }, 'ApplicationStatus'],
])('if the credit bureau’s response is %p, the page %s opens', (data, route) => {
  const navigation = {
    navigate: jest.fn(),
    replace: jest.fn(),
    goBack: jest.fn(),
    currentRouteName: undefined,
  };
  checkForValidationMethod(data, navigation);
  // Comparing the whole list of calls also proves that only one page was opened.
  expect(navigation.navigate.mock.calls.map(([name]) => name)).toEqual([route]);
  // The OTP page gets its data through `APPLICATION_FORM_DATA`, not through route parameters.
  if (route === 'CibilOtp') expect(APPLICATION_FORM_DATA.otpData).toBe(data);
  if (route === 'CibilMobExists') expect(APPLICATION_FORM_DATA.kbaData).toBe(data);
});
