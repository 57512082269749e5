import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { signUpPhone } from '../../../sandbox/sessions';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SetAppPin from './SetAppPin';
import { SIGN_UP } from './SIGN_UP';

const params = { otpPhoneNumber: '9876500005', resetFlow: true };
const submit = () => screen.getByRole('button', { name: 'Set PIN' });
const type = (label: string, digits: string) => fireEvent.changeText(screen.getByLabelText(label), digits);

async function open() {
  SIGN_UP.authToken = signUpPhone(personNamed('meera'));
  renderScreen(SetAppPin, params);
  await screen.findByRole('switch');
  for (const cells of screen.getAllByTestId('codeCells'))
    fireEvent(cells, 'layout', { nativeEvent: { layout: { width: 300 } } });
}

test('two different entries are both forgotten; two equal ones can be sent, and once only', async () => {
  const show = jest.spyOn(toast, 'show');
  await open();
  // Android refuses the focus to a disabled field, so the second one only ignores what is typed too early.
  expect(screen.getByLabelText('Enter it again').props.editable).toBe(true);
  type('Enter it again', '7');
  expect(screen.getByLabelText('Enter it again').props.value).toBe('');
  type('New PIN', '7391');
  type('Enter it again', '7');
  expect(screen.getByLabelText('Enter it again').props.value).toBe('7');
  type('Enter it again', '7319');
  expect(show).toHaveBeenCalledWith('Ensure your Passwords match', 'long');
  expect(screen.getByLabelText('New PIN').props.value).toBe('');
  expect(submit()).toBeDisabled();

  type('New PIN', '7391');
  type('Enter it again', '7391');
  expect(submit()).toBeEnabled();
  // A changed code has to be confirmed anew.
  type('New PIN', '739');
  expect(submit()).toBeDisabled();

  type('New PIN', '7391');
  type('Enter it again', '7391');
  fireEvent.press(screen.getByRole('switch'));
  mockNextResponse({ key: 'set_app_pin', status: 500 });
  const button = submit();
  act(() => {
    button.props.onClick();
    button.props.onClick();
  });
  await waitFor(() => expect(show).toHaveBeenCalledWith('Service Unavailable', 'long'));
  expect(requests('set_app_pin')).toHaveLength(1);

  fireEvent.press(submit());
  await waitFor(async () => expect(await SecuredStore.get('APP_PIN_SET')).toBe('1'));
  expect(requests('set_app_fingerprint')).toHaveLength(0);
});

test.each([
  ['ios', true],
  // There it would disable the field itself.
  ['android', undefined],
] as const)('on %s a screen reader hears that the second PIN comes later: %s', async (name, isDimmed) => {
  os.name = name;
  await open();
  const isDisabled = () => screen.getByLabelText('Enter it again').props['aria-disabled'];
  expect(isDisabled()).toBe(isDimmed);
  type('New PIN', '7391');
  expect(isDisabled()).toBeUndefined();
});

test('a phone without the token of a sign-up starts with the number', async () => {
  phone.biometricSensor = 'notSupported';
  renderScreen(SetAppPin, params, ['MobileNumber']);
  expect(await screen.findByText('MobileNumber')).toBeTruthy();
});
