/*
 * Checks how `toast.show` divides a text on Android, by recording the calls to a mocked
 * `ToastAndroid.show`.
 */
import { Platform, ToastAndroid } from 'react-native';
import { toast } from './toast';

// In the second case, the first two sentences would need 75 characters, over the limit of 70,
// while the last two fit with 65. A digit follows “Rs.”, so the text isn't split there.
test.each([
  [
    'a short text in one toast',
    'Nothing was paid. Please try again.',
    ['Nothing was paid. Please try again.'],
  ],
  [
    'a long text in several toasts, split between sentences',
    'If money was debited, it is safe. Your bank will refund Rs. 1.50 in 5 days. Please don’t pay again.',
    [
      'If money was debited, it is safe.',
      'Your bank will refund Rs. 1.50 in 5 days. Please don’t pay again.',
    ],
  ],
])('Android shows the whole text of a toast: %s', (_, text, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const show = jest
    .spyOn(ToastAndroid, 'show')
    .mockReset()
    .mockImplementation(() => {});
  toast.show(text);
  expect(show.mock.calls.map(([shown]) => shown)).toEqual(expected);
});
