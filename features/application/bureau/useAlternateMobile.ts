import { useState } from 'react';
import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { checkForValidationMethod } from '../../../shared/application/checkForValidationMethod';
import { questionIds } from './askBureau';
import { useBureau } from './useBureau';

/**
 * "OTP": the applicant has typed another number and wants an OTP. "MORE_OPTIONS": the applicant has no other number and
 * continues without one.
 */
type OtpAction = 'OTP' | 'MORE_OPTIONS';

interface Start {
  mobileNumber: string;
  type: OtpAction;
}

const failure = {
  errMsg: 'Something went wrong! Please try again after some time.',
  funcName: 'generateCibilOtp',
  fileName: 'AlternateCibil',
};

/**
 * Sends the applicant's other mobile number to the credit bureau, or continues without one. Then opens the page for the
 * credit bureau's next question. `data` is the current question.
 */
export function useAlternateMobile(data: Record<string, unknown>) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const ask = useBureau();
  const [running, setRunning] = useState<OtpAction>();

  const startAuth = ({ mobileNumber, type }: Start) =>
    run(async () => {
      setRunning(type);
      const ids = getDefinedKeysFromData(data, ['questionKey', ...questionIds]);
      const reply = await ask('cibilAltenateMobile', { altMobile: mobileNumber, ...ids }, failure);
      if (reply.is === 'answered')
        return () => checkForValidationMethod(reply.data, navigation, 'ALT_MOBILE');
      if (reply.isSettled) return () => navigation.navigate('ApplicationStatus');
    });

  return {
    isLoading: isBusy,
    isOtpLoading: isBusy && running === 'OTP',
    isMoreLoading: isBusy && running === 'MORE_OPTIONS',
    startAuth,
  };
}
