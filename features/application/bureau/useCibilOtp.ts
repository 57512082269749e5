/*
 * Sends OTP submissions and resend requests to the same endpoint, told apart by `isResend`. A
 * submission goes through `useBureau`, which updates the stored question and remembers lost
 * responses. A resend calls `askBureau` directly, so its result affects neither.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { askBureau } from './askBureau';
import { useBureau } from './useBureau';

const failure = { errMsg: 'Something went wrong!', funcName: 'submitDetails', fileName: 'cibilHelpers' };

const bodyOf = (otp: string, isResend: boolean) => ({
  otp,
  isResend,
  ...APPLICATION_FORM_DATA.otpData,
});

/** Submits the OTP that the applicant has typed, or requests a new OTP from the credit bureau. */
export function useCibilOtp() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const ask = useBureau();

  const submitOtp = (otp: string) =>
    run(async () => {
      const reply = await ask('cibilOtpSubmit', bodyOf(otp, false), failure);
      const openStatus = () => navigation.navigate('ApplicationStatus');
      if (reply.is !== 'answered') return reply.isSettled ? openStatus : undefined;
      // A response without this field counts as a correct OTP; an explicit `false` means a wrong
      // one.
      const { correctReportGenerated = true } = reply.data;
      if (correctReportGenerated) analytics.event('Conv_ApplicationConfirm');
      // After an earlier lost response, even a wrong OTP opens the status, but without the
      // conversion event above.
      if (correctReportGenerated || reply.isSettled) return openStatus;
      toast.show('Wrong OTP!', 'long');
    });

  const resendOtp = () => void askBureau('cibilOtpSubmit', bodyOf('', true), failure);
  return { isBtnLoading: isBusy, submitOtp, resendOtp };
}
