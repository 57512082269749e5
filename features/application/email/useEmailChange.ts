import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { requestStep } from '../../../shared/launch/requestStep';
import { useSignUpNumber } from '../../../shared/launch/setup/useSignUpNumber';

/** Steps of changing the email ID: the backend request of each step, and its name in error reports. */
const steps = {
  checkAddress: ['updateEmailAddressVerifyEmailAddress', 'getOTP in UpdateEmailAddress'],
  sendCode: ['updateEmailAddressSendOtpToEmail', 'Send OTP on Email in UpdateEmailAddress'],
  sendAgain: ['updateEmailAddressSendOtpToEmail', 'ResendOTP in EmailOTPScreen'],
  verifyCode: ['updateEmailAddressVerifyOTPOfEmail', 'verify OTP in EmailOTPScreen'],
  matchPan: ['updateEmailAddressVerifyPanMatch', 'Confirm Pan in ConfirmPanNumbber'],
  replaceAddress: ['updateEmailAddressUpdateEmailAddress', 'Update Email address in ConfirmPanNumber'],
} as const;

/** Shows the default error message if the backend refuses a request. */
export const showRefusal = (status: number): void =>
  toast.show(status === 500 ? 'Service Unavailable' : 'Error Occurred', 'long');

/** Sends the requests with which customers change their registered email address before they log in. */
export function useEmailChange(route: 'UpdateEmailAddress' | 'EmailOTPScreen' | 'ConfirmPanNumber') {
  const navigation = useNavigation();
  const otpPhoneNumber = useSignUpNumber(route);
  const { isBusy, run } = useTask();
  const customerNo = GLOBAL_DATA.customerNo[0];

  /**
   * Sends the request of one step and returns true if the backend accepts it. If the backend refuses the request,
   * `refuse` shows an error message.
   */
  async function send(step: keyof typeof steps, body: object, refuse = showRefusal): Promise<boolean> {
    const [key, name] = steps[step];
    const method = step === 'replaceAddress' ? 'PUT' : 'POST';
    try {
      const { status } = await requestStep(API_URLS[key], { method, body });
      if (status === 200) return true;
      if (status === 401) showSessionExpired();
      else if (navigation.isFocused()) refuse(status);
    } catch (error) {
      sendErrorToFirebase(`Error in ${name}, ${error}`);
      // Shows a toast instead of the error page, because the error page would restart the sign-up from the SIM
      // verification.
      if (navigation.isFocused()) toast.show('Error in Service', 'long');
    }
    return false;
  }

  return {
    otpPhoneNumber,
    customerNo,
    /** Returns the request body that changes the email ID. */
    changeTo: (email: string) => ({ email, customerNo, mobile: otpPhoneNumber }),
    isBusy,
    run,
    send,
  };
}
