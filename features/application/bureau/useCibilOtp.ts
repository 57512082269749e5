import { useRef } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { APPLICATION_FORM_DATA } from '../../../core/records/APPLICATION_FORM_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useTask } from '../../launch/useTask';
import { askBureau } from './askBureau';

const failure = { errMsg: 'Something went wrong!', funcName: 'submitDetails', fileName: 'cibilHelpers' };

const submitDetails = (otp: string, isResend: boolean) =>
  askBureau('cibilOtpSubmit', { otp, isResend, ...APPLICATION_FORM_DATA.otpData }, failure);

/** Proves by the bureau's code who applies. */
export function useCibilOtp() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const mayBeTaken = useRef(false);

  const submitOtp = (otp: string) =>
    run(async () => {
      const reply = await submitDetails(otp, false);
      const isRepeated = mayBeTaken.current;
      if (reply.is === 'unknown') mayBeTaken.current = true;
      if (reply.is !== 'answered') return;
      const { correctReportGenerated = true } = reply.data;
      if (correctReportGenerated) analytics.event('Conv_ApplicationConfirm');
      // A code counts once: whose answer was lost before may be through, and the status tells.
      if (correctReportGenerated || isRepeated) return () => navigation.navigate('ApplicationStatus');
      toast.show('Wrong OTP!', 'long');
    });

  return { isBtnLoading: isBusy, submitOtp, resendOtp: () => void submitDetails('', true) };
}
