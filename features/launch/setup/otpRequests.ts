/*
 * Requests a new OTP and checks the entered one with the backend. Both functions send the same
 * mobile number, app instance and device type, and turn every status or exception into a text for
 * the customer, so a failed request doesn't reject. Success is undefined in one and null in the
 * other, so a caller can simply test whether there is a message.
 */
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { os } from '../../../platform/os';
import { requestStep } from '../../../shared/launch/requestStep';
import { logNoAnswer, logRefusal } from '../stepLogs';

const bodyFor = (mobile: string) => ({
  mobile,
  instanceId: authSession.instanceId,
  deviceType: os.name,
});

/**
 * Apart from endpoint and log text, the two ways differ only in the messages for status 500 and
 * for a request that throws.
 */
const ways = {
  sms: {
    key: 'resendOtp',
    500: 'Internal server error',
    failed: 'Error in service',
    report: 'Request Resend OTP',
  },
  call: {
    key: 'otp_phone',
    500: 'Service Unavailable',
    failed: 'Error Occurred',
    report: 'Resend Otp Via Call',
  },
} as const;

/** Requests a new OTP by SMS or phone call. Returns an error message, or undefined if the request was successful. */
export async function requestCode(way: keyof typeof ways, mobile: string): Promise<string | undefined> {
  // After the named fields are taken out, messages holds just the entry 500.
  const { key, failed, report, ...messages } = ways[way];
  try {
    const { status } = await requestStep(API_URLS[key], { method: 'POST', body: bodyFor(mobile) });
    if (status === 200) return undefined;
    if (status === 429) return 'Too many requests made';
    return status === 500 ? messages[500] : 'Please try after some time';
  } catch (error) {
    sendErrorToFirebase(`${report}, ${error}`);
    return failed;
  }
}

/** Sends the OTP to the backend. Returns an error message, or null if the OTP is right. */
export async function verifyOtp(otp: string, mobile: string): Promise<string | null> {
  const step = { pageName: 'OTPScreen', methodName: 'verifyOtp' };
  try {
    const { status } = await requestStep(API_URLS.verifyOtp, {
      method: 'POST',
      body: { ...bodyFor(mobile), otp },
    });
    if (status === 200) return null;
    // Runs before the message is chosen, so a wrong code (401) is logged too. requestCode logs
    // exceptions only.
    logRefusal(step, { responseStatus: status });
    if (status === 401) return 'Wrong Code, Not able to verify';
    return status === 429 ? 'Too many requests made' : 'Please try after some time';
  } catch (error) {
    logNoAnswer(step, error);
    return 'Error in service';
  }
}
