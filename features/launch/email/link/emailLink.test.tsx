/*
 * Checks the timing of the resend countdown and the two outcomes of pressing "Resend", the latter
 * on the flow's state without rendering a sheet.
 */
import { act, render, screen } from '@testing-library/react-native';
import { EmailLinkStage, EmailSignInFlow } from '../EmailSignInFlow';
import { resendLink } from './emailLink';
import { EmailTimer } from './emailLinkSheets';

test('`EmailTimer` calls `onTimeEnd` only once, after its countdown has reached 0 seconds', () => {
  jest.useFakeTimers();
  const onTimeEnd = jest.fn();
  render(<EmailTimer duration={30} onTimeEnd={onTimeEnd} />);
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) act(() => void jest.advanceTimersByTime(1000));
  };
  screen.getByText(/30 seconds/);
  // Thirty ticks take the display from 30 to 0, but the callback is due one second later.
  pass(30);
  screen.getByText(/ 0 seconds/);
  expect(onTimeEnd).not.toHaveBeenCalled();
  // The first of these five seconds triggers the callback; the other four would reveal a repeated
  // call.
  pass(5);
  expect(onTimeEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('if the customer presses "Resend" for the login link a second time, a dialog offers customer support', async () => {
  const signIn = new EmailSignInFlow({ navigate() {}, whenFocused() {} }, '9876500003');
  signIn.change({ showEmailLinkSentModal: true });
  await resendLink(signIn);
  expect(signIn.state).toMatchObject({
    showEmailLinkSentModal: false,
    showEmailLinkAuthModal: true,
    stage: EmailLinkStage.SECOND_SEND,
  });

  // Puts the sheets back as they are after another link was sent. The stage stays at
  // `SECOND_SEND`, which makes the next press lead to support.
  signIn.change({ showEmailLinkAuthModal: false, showEmailLinkSentModal: true });
  await resendLink(signIn);
  expect(signIn.state).toMatchObject({
    showEmailLinkSentModal: false,
    showEmailLinkAuthModal: false,
    showEmailUs: true,
    emailUsHeading: 2,
  });
});
