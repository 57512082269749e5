/*
 * Tests the limit and the countdown for new OTPs with simulated time, so that waiting takes no
 * real seconds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests } from '../../../sandbox/testing';
import { useOtpResend } from './useOtpResend';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start() {
  const { result } = renderHook(() => useOtpResend('9876500005'));
  return {
    // Reads the result anew each time, because every render replaces the hook's values and its
    // resend function.
    now: () => result.current,
    resend: (way: 'sms' | 'call') => act(() => result.current.resend(way)),
    wait: (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000)),
  };
}

test('the customer can request a new OTP at most twice, and must wait 40 seconds each time', async () => {
  const show = jest.spyOn(toast, 'show');
  const { now, resend, wait } = start();
  await wait(38);
  expect(now()).toMatchObject({ timer: 2, enableOtpButton: false });
  // The countdown ends at 1, after 39 seconds, and stays there however long the customer waits.
  await wait(30);
  expect(now()).toMatchObject({ timer: 1, enableOtpButton: true });

  mockNextResponse({ key: 'resendOtp', status: 429 });
  await resend('sms');
  expect(show).toHaveBeenCalledWith('Too many requests made', 'long');
  // The refused request still restarts the countdown, since that happens before the answer
  // arrives.
  expect(now()).toMatchObject({ timer: 40, enableOtpButton: false });
  await wait(39);
  await resend('call');
  expect(requests('otp_phone')[0].body).toMatchObject({ mobile: '9876500005', deviceType: 'android' });
  await wait(39);
  // The third press meets the limit of two before anything is sent.
  await resend('call');
  expect(show).toHaveBeenLastCalledWith('Please try after some time', 'long');
  expect([requests('resendOtp').length, requests('otp_phone').length]).toEqual([1, 1]);
});

test('requesting a new OTP before the countdown has ended sends no OTP, but uses up one of the two attempts', async () => {
  const { resend, wait } = start();
  // This early press is attempt 1 and leaves the countdown running. The press after 39 seconds is
  // attempt 2 and sends the only OTP; the last one is over the limit.
  await resend('sms');
  await wait(39);
  await resend('sms');
  await wait(39);
  await resend('sms');
  expect(requests('resendOtp')).toHaveLength(1);
});
