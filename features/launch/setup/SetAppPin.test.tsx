/*
 * Checks the page for a new app PIN: comparing the two entries, sending them once, and keeping the
 * second field usable on both platforms. The helper open prepares a sign-up token and renders the
 * page, and type fills a field by its label. Results are read from the fields, the toast, the
 * recorded requests and the secured storage.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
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
  // The token must be in place before the render, because the page reads it only once, in its
  // first render.
  SIGN_UP.authToken = signUpPhone(personNamed('meera'));
  renderScreen(SetAppPin, params);
  // The switch appears only when the page knows the phone's sensor, so waiting for it lets that
  // lookup finish first.
  await screen.findByRole('switch');
  for (const cells of screen.getAllByTestId('codeCells'))
    fireEvent(cells, 'layout', { nativeEvent: { layout: { width: 300 } } });
}

test('if the customer repeats the new app PIN incorrectly, both PIN fields are cleared', async () => {
  const show = jest.spyOn(toast, 'show');
  await open();
  // Android can't focus a disabled field, so the second field stays enabled and ignores input until the first PIN is
  // complete.
  expect(screen.getByLabelText('Enter the PIN again').props.editable).toBe(true);
  // The first PIN is still empty here, so this digit has to be dropped.
  type('Enter the PIN again', '7');
  expect(screen.getByLabelText('Enter the PIN again').props.value).toBe('');
  type('New PIN', '7391');
  type('Enter the PIN again', '7');
  expect(screen.getByLabelText('Enter the PIN again').props.value).toBe('7');
  // The last two digits are swapped, 7319 instead of 7391, so the entry is complete but doesn't
  // match.
  type('Enter the PIN again', '7319');
  expect(show).toHaveBeenCalledWith('Ensure your PINs match', 'long');
  expect(screen.getByLabelText('New PIN').props.value).toBe('');
  expect(submit()).toBeDisabled();

  type('New PIN', '7391');
  type('Enter the PIN again', '7391');
  expect(submit()).toBeEnabled();
  // After a change of the first PIN, the customer must enter the second PIN again.
  type('New PIN', '739');
  expect(submit()).toBeDisabled();

  type('New PIN', '7391');
  type('Enter the PIN again', '7391');
  // Biometrics are on by default. Turning them off here is what the check for zero fingerprint
  // requests at the end relies on.
  fireEvent.press(screen.getByRole('switch'));
  mockNextResponse({ key: 'set_app_pin', status: 500 });
  const button = submit();
  // Both presses use the same button props within one act, before a new render could change them,
  // so the page itself has to stop the second request.
  act(() => {
    button.props.onClick();
    button.props.onClick();
  });
  await waitFor(() => expect(show).toHaveBeenCalledWith('Service Unavailable', 'long'));
  expect(requests('set_app_pin')).toHaveLength(1);

  // A failed request leaves both PINs in place, so a single press is enough to try again.
  fireEvent.press(submit());
  await waitFor(async () => expect(await SecuredStore.get('APP_PIN_SET')).toBe('1'));
  expect(requests('set_app_fingerprint')).toHaveLength(0);
});

test.each([
  ['ios', true],
  // On Android, `aria-disabled` would disable the field itself.
  ['android', undefined],
] as const)(
  'on %s, the field that repeats the new app PIN has aria-disabled %s until the first PIN is complete',
  async (name, isDimmed) => {
    os.name = name;
    await open();
    const isDisabled = () => screen.getByLabelText('Enter the PIN again').props['aria-disabled'];
    expect(isDisabled()).toBe(isDimmed);
    type('New PIN', '7391');
    // Once the first PIN is complete, the attribute is absent on both platforms rather than false.
    expect(isDisabled()).toBeUndefined();
  },
);

test('on Android, the field that repeats the new app PIN keeps the focus when the first PIN is complete', async () => {
  await open();
  // React Native adds the children of a collapsed view to the next view above it. If a view around the field collapses
  // or expands, the field moves to another parent view, and loses the focus on Android.
  const isCollapsed = ({ props }: ReactTestInstance) => {
    // A view counts as collapsed if nothing in its props forces a native view. A changed opacity
    // or pointerEvents does force one, so toggling either of them would alter the result.
    const { opacity = 1 } = StyleSheet.flatten(props.style) ?? {};
    return props.collapsable !== false && props.pointerEvents !== 'none' && opacity === 1;
  };
  // Walks from the field up to the root and notes the state of each host view. Those have a string
  // as type, while components are skipped as they have no native view.
  const parents = () => {
    const views = [];
    for (let view = screen.getByLabelText('Enter the PIN again').parent; view; view = view.parent)
      if (typeof view.type === 'string') views.push(isCollapsed(view));
    return views;
  };
  const before = parents();
  type('New PIN', '7391');
  expect(parents()).toEqual(before);
});

// The page is rendered without open, which would set a token, so the token of an earlier test must
// be gone by now.
test('if the sign-up token is missing, the page for choosing an app PIN redirects to the mobile number page', async () => {
  phone.biometricSensor = 'notSupported';
  renderScreen(SetAppPin, params, ['MobileNumber']);
  expect(await screen.findByText('MobileNumber')).toBeTruthy();
});
